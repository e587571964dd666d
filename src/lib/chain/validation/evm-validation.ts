import {isEvmAddress} from '@/lib/chain/evm/evm-address';
import {linkValues} from '@/lib/chain/validation/link-values';
import type {Validator} from '@/lib/chain/validation/validator';

const isWhole = (text: string): boolean => /^\d+$/.test(text);

class EvmValidation implements Validator {
  constructor(private readonly scheme: string) {}

  /** An address is the same on all networks. */
  validateAddress(_network: string, address: string): boolean {
    return isEvmAddress(address);
  }

  /**
   * An address with an optional query. Links that name another chain or a contract's function
   * are refused: whoever reads only the address would pay the wrong one. So are numbers other
   * than whole ones in digits: whoever reads 2e18 up to the "e" would pay next to nothing.
   */
  validateUri(uri: string): boolean {
    const [, scheme = '', address = '', query = ''] =
      /^([a-z]+):([^?]*)(?:\?(.*))?$/i.exec(uri) ?? [];
    return (
      scheme.toLowerCase() === this.scheme &&
      isEvmAddress(address) &&
      linkValues(query, 'value').every(isWhole) &&
      linkValues(query, 'gasprice').every(isWhole)
    );
  }
}

export class EthValidation extends EvmValidation {
  constructor() {
    super('ethereum');
  }
}

export class MaticValidation extends EvmValidation {
  constructor() {
    super('matic');
  }
}

export class ArbValidation extends EvmValidation {
  constructor() {
    super('arb');
  }
}

export class BaseValidation extends EvmValidation {
  constructor() {
    super('base');
  }
}

export class OpValidation extends EvmValidation {
  constructor() {
    super('op');
  }
}
