/*
 * Picks the validator for a chain code and passes the question on to it. The validators are built
 * once with the proxy and serve all its calls. A false answer thus means that a known chain
 * refused the text, while an unknown chain throws.
 */
import {
  BchValidation,
  BtcValidation,
  DogeValidation,
  LtcValidation,
} from '@/lib/chain/validation/bitcoin-validation';
import {
  ArbValidation,
  BaseValidation,
  EthValidation,
  MaticValidation,
  OpValidation,
} from '@/lib/chain/validation/evm-validation';
import type {Validator} from '@/lib/chain/validation/validator';
import {XrpValidation} from '@/lib/chain/validation/xrp-validation';

/** Recognises the addresses and payment URIs of every chain, by its code in any case. */
export class ValidationProxy {
  /**
   * Keys must be in upper case, because the lookup converts the code it is given: "btc" finds BTC.
   */
  private readonly validators = new Map<string, Validator>([
    ['BTC', new BtcValidation()],
    ['BCH', new BchValidation()],
    ['ETH', new EthValidation()],
    ['XRP', new XrpValidation()],
    ['DOGE', new DogeValidation()],
    ['LTC', new LtcValidation()],
    ['MATIC', new MaticValidation()],
    ['ARB', new ArbValidation()],
    ['BASE', new BaseValidation()],
    ['OP', new OpValidation()],
  ]);

  get(chain: string): Validator {
    const validator = this.validators.get(chain.toUpperCase());
    if (!validator) throw new Error(`Nothing is known of the chain "${chain}"`);
    return validator;
  }

  validateAddress(chain: string, network: string, address: string): boolean {
    return this.get(chain).validateAddress(network, address);
  }

  validateUri(chain: string, uri: string): boolean {
    return this.get(chain).validateUri(uri);
  }
}
