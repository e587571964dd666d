import {isEvmAddress} from '@/lib/chain/evm/evm-address';
import type {Validator} from '@/lib/chain/validation/validator';

class EvmValidation implements Validator {
  constructor(private readonly scheme: string) {}

  /** An address is the same on all networks. */
  validateAddress(_network: string, address: string): boolean {
    return isEvmAddress(address);
  }

  /**
   * An address with an optional query. Links that name another chain or a contract's function
   * are refused: whoever reads only the address would pay the wrong one.
   */
  validateUri(uri: string): boolean {
    const [, scheme, address] = /^([a-z]+):([^?]*)(?:\?.*)?$/i.exec(uri) ?? [];
    return scheme?.toLowerCase() === this.scheme && isEvmAddress(address ?? '');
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
