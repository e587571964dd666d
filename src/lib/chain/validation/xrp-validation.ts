import {isValidClassicAddress} from 'ripple-address-codec';
import {linkValues} from '@/lib/chain/validation/link-values';
import type {Validator} from '@/lib/chain/validation/validator';

const isNumber = (text: string): boolean => /^\d+([.,]\d+)?$/.test(text);
const isTag = (text: string): boolean => /^\d+$/.test(text) && Number(text) < 2 ** 32;

export class XrpValidation implements Validator {
  /** An account has the same address on every network. */
  validateAddress(_network: string, address: string): boolean {
    return isValidClassicAddress(address);
  }

  /**
   * "ripple:", an address and perhaps a query with an amount in XRP and a destination tag. The
   * tag says whose money it is at an exchange, so a link with a broken one must not pass as a
   * link without one.
   */
  validateUri(uri: string): boolean {
    const [, address = '', query = ''] = /^ripple:([^?]*)(?:\?(.*))?$/i.exec(uri) ?? [];
    return (
      isValidClassicAddress(address) &&
      linkValues(query, 'amount').every(isNumber) &&
      linkValues(query, 'dt').every(isTag)
    );
  }
}
