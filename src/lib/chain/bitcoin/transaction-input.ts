import {concatBytes} from '@noble/hashes/utils.js';
import type {PublicKeyBytes} from '@/lib/chain/bitcoin/address';
import type {Coin} from '@/lib/chain/bitcoin/coins';
import {
  type HashedKey,
  hashedKey,
  type Lock,
  lockOf,
  type PlacedSignature,
} from '@/lib/chain/bitcoin/output-lock';
import type {Script, ScriptClass} from '@/lib/chain/bitcoin/script';
import type {Sighash} from '@/lib/chain/bitcoin/sighash';
import {defaultSighash, type Signature} from '@/lib/chain/bitcoin/signature';
import type {SigningMethods} from '@/lib/chain/bitcoin/signing-methods';
import type {InputFields, Outpoint} from '@/lib/chain/bitcoin/transaction-codec';
import type {Output} from '@/lib/chain/bitcoin/transaction-output';

/** One key's signature of one input, as the members of a shared wallet exchange them. */
export interface InputSignature {
  inputIndex: number;
  signature: Signature;
  sigtype: number;
  publicKey: PublicKeyBytes;
}

/** The transaction that an input stands in. */
interface SignedTransaction {
  readonly inputs: readonly unknown[];
  readonly hashes: Sighash;
}

/** Only signatures of all inputs and outputs are made or taken here. */
export const checkSigtype = (coin: Coin, sigtype: number): void => {
  const expected = defaultSighash(coin);
  if (sigtype !== expected) {
    throw new Error(`Expected the signature hash type ${expected}, got ${sigtype}`);
  }
};

/** The longest that a signature gets, and a usual public key. */
const expectedSignature: PlacedSignature = {
  bytes: new Uint8Array(72),
  publicKey: new Uint8Array(33),
  method: 'ecdsa',
};

interface InputSource extends Outpoint {
  sequenceNumber: number;
  script: Script | Uint8Array | string;
  witness: readonly Uint8Array[];
}

export type InputClass = ReturnType<typeof inputClass>;
export type Input = InstanceType<InputClass>;

export const inputClass = (
  coin: Coin,
  Script: ScriptClass,
  signingMethods: SigningMethods,
) =>
  class Input implements InputFields {
    readonly prevTxId: string;
    readonly outputIndex: number;
    sequenceNumber: number;
    /** What unlocks the output. Both stay empty until the last signature is there. */
    script: Script;
    witness: readonly Uint8Array[];
    /** The output that is spent: the bytes of a transaction name it, but don't hold it. */
    spent?: Output;
    private lock?: Lock;
    private signatures: (PlacedSignature | undefined)[] = [];

    constructor({prevTxId, outputIndex, sequenceNumber, script, witness}: InputSource) {
      this.prevTxId = prevTxId;
      this.outputIndex = outputIndex;
      this.sequenceNumber = sequenceNumber;
      this.script = new Script(script);
      this.witness = witness;
    }

    copy(): Input {
      return Object.assign(new Input(this), this, {signatures: [...this.signatures]});
    }

    /** Takes note of what is spent. Scripts with several keys can't be signed without them. */
    spend(output: Output, publicKeys?: readonly Uint8Array[], required?: number): void {
      this.lock = lockOf(output.script.toBuffer(), publicKeys, required);
      this.spent = output;
    }

    get isSigned(): boolean {
      return this.script.length > 0 || this.witness.length > 0;
    }

    clearSignatures(): void {
      if (!this.isSigned && this.signatures.length === 0) return;
      this.script = new Script('');
      this.witness = [];
      this.signatures = [];
    }

    /** The input as it is once it's signed, to tell its length before. */
    finished(): InputFields {
      if (!this.lock) {
        throw new Error(
          `The fee depends on how the output ${this.outputIndex} of ${this.prevTxId} is spent, which isn't known`,
        );
      }
      const {required} = this.lock;
      const {script, witness} = this.lock.unlock(
        new Array<PlacedSignature>(required).fill(expectedSignature),
      );
      return {...this, script: new Script(script), witness};
    }

    canBeSignedWith(key: HashedKey): boolean {
      return (this.lock?.placeOf(key) ?? -1) >= 0;
    }

    /** What its signatures sign. */
    hash({inputs, hashes}: SignedTransaction): Uint8Array {
      const {lock, spent} = this;
      const inputIndex = inputs.indexOf(this);
      if (!lock || !spent) {
        throw new Error(
          `Input ${inputIndex} can't be signed: it isn't known what it spends`,
        );
      }
      const sigtype = defaultSighash(coin);
      return lock.isWitness || coin.hasForkId
        ? hashes.withAmount(inputIndex, lock.signedScript, spent.satoshis, sigtype)
        : hashes.legacy(inputIndex, lock.signedScript, sigtype);
    }

    /** Adds a signature that was made right here. Those of others go to `addSignature`. */
    place({signature, publicKey}: InputSignature, signingMethod: string): void {
      const {lock, signatures} = this;
      const key = hashedKey(publicKey);
      const place = lock?.placeOf(key) ?? -1;
      if (!lock || place < 0) throw new Error("The public key can't sign the input");
      if (this.isSigned && !signatures[place]) {
        throw new Error('The input has all the signatures that it needs');
      }
      if (signatures.some(other => other && other.method !== signingMethod)) {
        throw new Error('All signatures of an input must be made by the same method');
      }
      signatures[place] = {
        publicKey: key.bytes,
        bytes: concatBytes(
          signingMethods(signingMethod).encode(signature),
          Uint8Array.of(defaultSighash(coin)),
        ),
        method: signingMethod,
      };
      if (signatures.filter(Boolean).length < lock.required) return;
      const {script, witness} = lock.unlock(signatures);
      this.script = new Script(script);
      this.witness = witness;
    }

    /** Adds a signature that came from elsewhere, if it is good for this input and key. */
    addSignature(
      transaction: SignedTransaction,
      record: InputSignature,
      signingMethod = 'ecdsa',
    ): void {
      const {inputIndex, signature, sigtype, publicKey} = record;
      if (transaction.inputs[inputIndex] !== this) {
        throw new Error(`The signature is for input ${inputIndex}, not for this one`);
      }
      checkSigtype(coin, sigtype);
      const hash = this.hash(transaction);
      if (!signingMethods(signingMethod).verify(hash, signature, publicKey)) {
        throw new Error(
          `The signature doesn't fit input ${inputIndex} and its public key`,
        );
      }
      this.place(record, signingMethod);
    }
  };
