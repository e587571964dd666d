/*
 * Checks addresses and payment URIs of the Bitcoin-like chains by handing them to a coin library.
 * The base class holds both checks, and each subclass only picks the library.
 */
import type {CoinLibrary} from '@/lib/chain/bitcoin/coin-library';
import {
  QuendraLib,
  QuendraLibCash,
  QuendraLibDoge,
  QuendraLibLtc,
} from '@/lib/chain/bitcoin/libraries';
import type {Validator} from '@/lib/chain/validation/validator';

abstract class QuendraLibValidation implements Validator {
  /**
   * Subclasses set this after the base constructor has run, so read it in methods, not in a
   * constructor here.
   */
  abstract readonly quendraLib: CoinLibrary;

  validateAddress(network: string, address: string): boolean {
    return this.quendraLib.Address.isValid(address, network);
  }

  validateUri(uri: string): boolean {
    return this.quendraLib.URI.isValid(uri);
  }
}

export class BtcValidation extends QuendraLibValidation {
  readonly quendraLib = QuendraLib;
}

export class BchValidation extends QuendraLibValidation {
  readonly quendraLib = QuendraLibCash;
}

export class DogeValidation extends QuendraLibValidation {
  readonly quendraLib = QuendraLibDoge;
}

export class LtcValidation extends QuendraLibValidation {
  readonly quendraLib = QuendraLibLtc;
}
