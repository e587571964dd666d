/*
 * Builds the class of outputs around a given script class, turning the amount into a `bigint` that
 * fits the codec's 64-bit field.
 */
import {type AtomicAmount, atomicAmount} from '@/lib/chain/atomic-amount';
import type {Script, ScriptClass} from '@/lib/chain/bitcoin/script';

const LARGEST_AMOUNT = 2n ** 64n - 1n;

export interface OutputRecord {
  script: Script | Uint8Array | string;
  satoshis: AtomicAmount;
}

export type OutputClass = ReturnType<typeof outputClass>;
export type Output = InstanceType<OutputClass>;

export const outputClass = (Script: ScriptClass) =>
  class Output {
    readonly script: Script;
    readonly satoshis: bigint;

    constructor({script, satoshis}: OutputRecord) {
      this.script = new Script(script);
      this.satoshis = atomicAmount(satoshis);
      // The bound itself still passes: 2^64 - 1 is accepted, and 2^64 is the first amount refused.
      if (this.satoshis > LARGEST_AMOUNT) {
        throw new Error(`An output can't hold as much as ${satoshis} atomic units`);
      }
    }
  };
