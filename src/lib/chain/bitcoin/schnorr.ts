import {bytesToNumberBE, createHmacDrbg, numberToBytesBE} from '@noble/curves/utils.js';
import {hmac} from '@noble/hashes/hmac.js';
import {sha256} from '@noble/hashes/sha2.js';
import {concatBytes, utf8ToBytes} from '@noble/hashes/utils.js';
import type {PublicKeyBytes} from '@/lib/chain/bitcoin/address';
import type {PrivateKey} from '@/lib/chain/bitcoin/private-key';
import {Point} from '@/lib/chain/bitcoin/public-key';
import type {Signature, SignatureClass} from '@/lib/chain/bitcoin/signature';

const {Fn, Fp} = Point;

/** Keeps the nonces apart from those of ordinary signatures of the same hash. */
const ALGORITHM = utf8ToBytes('Schnorr+SHA256  ');

const generateNonce = createHmacDrbg<bigint>(32, 32, (key, data) =>
  hmac(sha256, key, data),
);

const isSquare = (y: bigint): boolean => Fp.eql(Fp.pow(y, (Fp.ORDER - 1n) / 2n), Fp.ONE);

const challenge = (r: bigint, publicKey: Uint8Array, hash: Uint8Array): bigint =>
  Fn.create(
    bytesToNumberBE(sha256(concatBytes(numberToBytesBE(r, 32), publicKey, hash))),
  );

export type Schnorr = ReturnType<typeof createSchnorr>;

/** The Schnorr signatures of Bitcoin Cash, which differ from those of Bitcoin's taproot. */
export const createSchnorr = (Signature: SignatureClass) => ({
  /**
   * Two signatures with one nonce give the private key away. So the nonce hangs on every byte
   * of the hash, and the public key is the one that the private key has worked out itself.
   */
  sign(hash: Uint8Array, privateKey: PrivateKey): Signature {
    const keyBytes = privateKey.toBuffer();
    const nonce = generateNonce(concatBytes(keyBytes, hash, ALGORITHM), bytes => {
      const number = bytesToNumberBE(bytes);
      return number > 0n && number < Fn.ORDER ? number : undefined;
    });
    const {x: r, y} = Point.BASE.multiply(nonce).toAffine();
    const k = isSquare(y) ? nonce : Fn.neg(nonce);
    const e = challenge(r, privateKey.publicKey.curvePoint.toBytes(), hash);
    return new Signature(r, Fn.add(k, Fn.mul(e, bytesToNumberBE(keyBytes))));
  },

  verify(hash: Uint8Array, {r, s}: Signature, publicKey: PublicKeyBytes): boolean {
    try {
      const point = Point.fromBytes(publicKey.toBuffer());
      const e = challenge(r, point.toBytes(), hash);
      const R = Point.BASE.mulAddUnsafe(s, point, Fn.neg(e));
      if (R.is0()) return false;
      const {x, y} = R.toAffine();
      return x === r && isSquare(y);
    } catch {
      // Numbers that no signature can have, or no key.
      return false;
    }
  },
});
