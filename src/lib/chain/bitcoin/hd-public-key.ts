/*
 * Makes the class of extended public keys for one coin, from which addresses can be derived
 * without a private key. Texts and records go through a reader that insists on the network asked
 * for; parts, such as a derived child or another extended key, go straight to the constructor. A
 * path is walked level by level, and each step adds a point to the parent's public key. The hash
 * in that step takes the same input as for a private key's unhardened child, so both classes must
 * change together.
 */
import {bytesToNumberBE} from '@noble/curves/utils.js';
import {bytesToHex, concatBytes} from '@noble/hashes/utils.js';
import type {PublicKeyBytes} from '@/lib/chain/bitcoin/address';
import {type Coin, networkOf} from '@/lib/chain/bitcoin/coins';
import {HARDENED} from '@/lib/chain/bitcoin/derivation-path';
import {
  type ExtendedKey,
  ExtendedKeyBase,
  type ExtendedKeyRecord,
  indexBytes,
  isRecord,
  keyAt,
  MAX_DEPTH,
  partsOfRecord,
  readExtendedKey,
  recordOf,
  splitDigest,
  writeExtendedKey,
} from '@/lib/chain/bitcoin/extended-key';
import {hmacSha512} from '@/lib/chain/bitcoin/hash';
import {Point, type PublicKey, type PublicKeyClass} from '@/lib/chain/bitcoin/public-key';

export interface HDPublicKeyRecord extends ExtendedKeyRecord {
  publicKey: string;
}

export type HDPublicKeyClass = ReturnType<typeof hdPublicKeyClass>;
export type HDPublicKey = InstanceType<HDPublicKeyClass>;

/**
 * The public key may come as bytes, from a text or record, or as the point that child has just
 * computed. An HDPrivateKey fits too, by way of its publicKey.
 */
interface Parts extends ExtendedKey {
  readonly publicKey: PublicKeyBytes | Point;
}

const read = (
  coin: Coin,
  source: string | HDPublicKeyRecord,
  networkName?: string,
): Parts => {
  // The network name is handed on because one prefix may belong to several networks, as tpub does
  // to testnet and regtest.
  const {key, ...parts} =
    typeof source === 'string'
      ? readExtendedKey(coin, 'xpubkey', source, networkName)
      : partsOfRecord(coin, source, source.publicKey);
  // Compares network objects, not names, so networkOf has to return the same object each time.
  // Without a name the key keeps the network it was read with.
  if (networkName !== undefined && parts.network !== networkOf(coin, networkName)) {
    throw new Error(
      `The extended public key is for ${parts.network.name}, not for ${networkName}`,
    );
  }
  return {...parts, publicKey: {toBuffer: () => key}};
};

/** The extended public keys of one coin (BIP32). */
export const hdPublicKeyClass = (coin: Coin, PublicKey: PublicKeyClass) =>
  class HDPublicKey extends ExtendedKeyBase {
    override readonly publicKey: PublicKey;
    /**
     * Belongs to this one object. A key built again from the same text starts with an empty map,
     * which is why hdKeyCache hands out the same object.
     */
    readonly branches = new Map<number, HDPublicKey>();

    /**
     * From its text, its record or its parts. The network of a text or record must be the one
     * asked for; another extended key is taken over to it.
     */
    constructor(source: string | HDPublicKeyRecord | Parts, networkName?: string) {
      // Only a text or record is checked against networkName. Parts pass as they are, and the base
      // class takes them over to that network.
      const parts: Parts =
        typeof source === 'string' || isRecord(source)
          ? read(coin, source, networkName)
          : source;
      super(coin, parts, networkName);
      this.publicKey = new PublicKey(parts.publicKey, this.network.name);
    }

    static fromString(text: string, networkName?: string): HDPublicKey {
      return new HDPublicKey(text, networkName);
    }

    /** The key at the end of the path below this one. */
    deriveChild(path: string): HDPublicKey {
      return keyAt<HDPublicKey>(this, path);
    }

    derive(path: string): HDPublicKey {
      return this.deriveChild(path);
    }

    override toString(): string {
      return writeExtendedKey('xpubkey', this, this.publicKey.toBuffer());
    }

    toObject(): HDPublicKeyRecord & {
      fingerPrint: string;
      xpubkey: string;
      checksum: string;
    } {
      const xpubkey = this.toString();
      return {
        ...recordOf(this, xpubkey),
        fingerPrint: bytesToHex(this.fingerPrint),
        publicKey: this.publicKey.toString(),
        xpubkey,
      };
    }

    /**
     * If the parent's private key is k and its public key k·G, the private side computes change +
     * k. Here change·G is added to k·G, which gives the public key of the same child.
     */
    child(index: number): HDPublicKey {
      // A hardened child is hashed from the private key, which this class doesn't have.
      if (index >= HARDENED) {
        throw new Error('Only an extended private key leads to hardened keys');
      }
      if (this.depth === MAX_DEPTH) throw new Error('No key can be derived this deep');
      const publicKey = this.publicKey.toBuffer();
      const [change, chainCode] = splitDigest(
        hmacSha512(this.chainCode, concatBytes(publicKey, indexBytes(index))),
      );
      // Nothing here is secret, so the quick multiplication will do.
      const point = Point.BASE.multiplyUnsafe(bytesToNumberBE(change)).add(
        this.publicKey.curvePoint,
      );
      // The sum is the zero point if the new point is the exact opposite of the parent's. This is
      // the case in which the private side gets a sum of 0.
      if (point.is0()) throw new Error(`There is no key with the index ${index}`);
      return new HDPublicKey({
        network: this.network,
        depth: this.depth + 1,
        parentFingerPrint: this.fingerPrint,
        childIndex: index,
        chainCode,
        publicKey: point,
      });
    }
  };
