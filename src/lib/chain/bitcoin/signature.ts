import {secp256k1} from '@noble/curves/secp256k1.js';
import {bytesToHex} from '@noble/hashes/utils.js';
import type {Coin} from '@/lib/chain/bitcoin/coins';

export const SIGHASH_ALL = 0x01;
export const SIGHASH_FORKID = 0x40;

/** What a signature signs of a transaction when nobody asks for anything else. */
export const defaultSighash = (coin: Coin): number =>
  SIGHASH_ALL | (coin.hasForkId ? SIGHASH_FORKID : 0);

export type SignatureClass = ReturnType<typeof signatureClass>;
export type Signature = InstanceType<SignatureClass>;

/** The two numbers of a signature. Schnorr signatures travel in the same form. */
export const signatureClass = (coin: Coin) =>
  class Signature {
    static readonly SIGHASH_ALL = SIGHASH_ALL;
    static readonly SIGHASH_FORKID = coin.hasForkId ? SIGHASH_FORKID : 0;

    constructor(
      public r = 0n,
      public s = 0n,
    ) {}

    /** Reads the hex text of the DER form. */
    static fromString(text: string): Signature {
      try {
        const {r, s} = secp256k1.Signature.fromHex(text, 'der');
        return new Signature(r, s);
      } catch (error) {
        throw new Error(`"${text}" is no signature`, {cause: error});
      }
    }

    toDER(): Uint8Array {
      return new secp256k1.Signature(this.r, this.s).toBytes('der');
    }

    toString(): string {
      return bytesToHex(this.toDER());
    }
  };
