import {numberToBytesBE} from '@noble/curves/utils.js';
import {concatBytes} from '@noble/hashes/utils.js';
import type {PublicKeyBytes} from '@/lib/chain/bitcoin/address';
import type {Ecdsa} from '@/lib/chain/bitcoin/ecdsa';
import type {PrivateKey} from '@/lib/chain/bitcoin/private-key';
import {Point} from '@/lib/chain/bitcoin/public-key';
import type {Schnorr} from '@/lib/chain/bitcoin/schnorr';
import type {Signature} from '@/lib/chain/bitcoin/signature';

interface SigningMethod {
  sign(hash: Uint8Array, privateKey: PrivateKey): Signature;
  verify(hash: Uint8Array, signature: Signature, publicKey: PublicKeyBytes): boolean;
  /** The signature as it stands in a transaction. */
  encode(signature: Signature): Uint8Array;
}

const LARGEST_S = Point.Fn.ORDER / 2n;

export type SigningMethods = ReturnType<typeof signingMethods>;

/** The ways to sign a transaction of one coin, by name. */
export const signingMethods = (ECDSA: Ecdsa, Schnorr: Schnorr | undefined) => {
  const methods = new Map<string, SigningMethod>([
    [
      'ecdsa',
      {
        sign: (hash, privateKey) => ECDSA.sign(hash, privateKey),
        // With the larger s the signature is as good, but nodes don't pass it on.
        verify: (hash, signature, publicKey) =>
          signature.s <= LARGEST_S && ECDSA.verify(hash, signature, publicKey),
        encode: signature => signature.toDER(),
      },
    ],
  ]);
  if (Schnorr) {
    methods.set('schnorr', {
      ...Schnorr,
      encode: ({r, s}) => concatBytes(numberToBytesBE(r, 32), numberToBytesBE(s, 32)),
    });
  }
  return (name: string): SigningMethod => {
    const method = methods.get(name);
    if (!method) {
      const known = [...methods.keys()].join(' or ');
      throw new Error(`Expected the signing method ${known}, got "${name}"`);
    }
    return method;
  };
};
