import {secp256k1} from '@noble/curves/secp256k1.js';
import type {PublicKeyBytes} from '@/lib/chain/bitcoin/address';
import type {Signature, SignatureClass} from '@/lib/chain/bitcoin/signature';

/** Anything that gives the 32 bytes of a private key. */
export interface PrivateKeyBytes {
  toBuffer(): Uint8Array;
}

/** The order in which the bytes of a hash stand; "little" turns them round first. */
export type Endian = 'big' | 'little';

const inOrder = (hash: Uint8Array, endian: Endian): Uint8Array => {
  // Of anything longer only the beginning would be signed.
  if (hash.length !== 32) throw new Error(`A hash has 32 bytes, not ${hash.length}`);
  return endian === 'little' ? Uint8Array.from(hash).reverse() : hash;
};

export type Ecdsa = ReturnType<typeof createEcdsa>;

export const createEcdsa = (Signature: SignatureClass) => ({
  /** The same hash and key always give the same signature, with the smaller s. */
  sign(hash: Uint8Array, privateKey: PrivateKeyBytes, endian: Endian = 'big'): Signature {
    const bytes = secp256k1.sign(inOrder(hash, endian), privateKey.toBuffer(), {
      prehash: false,
    });
    const {r, s} = secp256k1.Signature.fromBytes(bytes);
    return new Signature(r, s);
  },

  /** Takes either s: not every signer picks the smaller one. */
  verify(
    hash: Uint8Array,
    signature: Signature,
    publicKey: PublicKeyBytes,
    endian: Endian = 'big',
  ): boolean {
    try {
      return secp256k1.verify(
        new secp256k1.Signature(signature.r, signature.s).toBytes(),
        inOrder(hash, endian),
        publicKey.toBuffer(),
        {prehash: false, lowS: false},
      );
    } catch {
      // Numbers that no signature can have, or no hash.
      return false;
    }
  },
});
