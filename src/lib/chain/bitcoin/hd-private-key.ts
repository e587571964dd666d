/*
 * Makes the class of extended private keys for one coin, which derives child keys and turns them
 * into texts and records. A text or record first passes through a common reader, while a seed, a
 * derived child or another key arrives at the constructor as ready parts. Derivation walks a path
 * level by level and ends in the child method, which hashes the parent with the index and adds the
 * result to the parent's private key. The public counterpart is built from the key itself, and its
 * own derivation yields matching keys for levels that aren't hardened.
 */
import {bytesToNumberBE, numberToBytesBE} from '@noble/curves/utils.js';
import {bytesToHex, concatBytes, utf8ToBytes} from '@noble/hashes/utils.js';
import {type Coin, networkOf} from '@/lib/chain/bitcoin/coins';
import {HARDENED, pathLevels} from '@/lib/chain/bitcoin/derivation-path';
import type {PrivateKeyBytes} from '@/lib/chain/bitcoin/ecdsa';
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
import type {HDPublicKey, HDPublicKeyClass} from '@/lib/chain/bitcoin/hd-public-key';
import type {PrivateKey, PrivateKeyClass} from '@/lib/chain/bitcoin/private-key';
import {Point, type PublicKey} from '@/lib/chain/bitcoin/public-key';

export interface HDPrivateKeyRecord extends ExtendedKeyRecord {
  privateKey: string;
}

export type HDPrivateKeyClass = ReturnType<typeof hdPrivateKeyClass>;
export type HDPrivateKey = InstanceType<HDPrivateKeyClass>;

/**
 * What the constructor needs once a text or record has been read. A finished HDPrivateKey has
 * these fields as well, which is how a key is taken over to another coin or network.
 */
interface Parts extends ExtendedKey {
  readonly privateKey: PrivateKeyBytes;
}

/**
 * Which bytes of the parent's private key go into the hash of a hardened child.
 */
type HashedForm = (privateKey: Uint8Array) => Uint8Array;

const ZERO = Uint8Array.of(0);

const unchanged: HashedForm = bytes => bytes;
/**
 * A key 00 00 1f … is cut to 1f …, so all leading zeros go, not just one. It needs a byte other
 * than zero: without one, findIndex gives -1 and slice keeps the last byte.
 */
const withoutLeadingZeros: HashedForm = bytes =>
  bytes.slice(bytes.findIndex(byte => byte !== 0));

/**
 * Both sources yield 33 bytes of key. A record holds the 32 bytes of the private key alone, so 00
 * is put in front to let it pass the same check as a text.
 */
const read = (coin: Coin, source: string | HDPrivateKeyRecord): Parts => {
  const {key, ...parts} =
    typeof source === 'string'
      ? readExtendedKey(coin, 'xprivkey', source)
      : partsOfRecord(coin, source, `00${source.privateKey}`);
  // In this place a public key has 02 or 03 as its first byte, a private key 00.
  if (key[0] !== 0) throw new Error('The text is no extended private key');
  return {...parts, privateKey: {toBuffer: () => key.slice(1)}};
};

/** The extended private keys of one coin (BIP32). */
export const hdPrivateKeyClass = (
  coin: Coin,
  PrivateKey: PrivateKeyClass,
  HDPublicKey: HDPublicKeyClass,
) =>
  class HDPrivateKey extends ExtendedKeyBase {
    readonly privateKey: PrivateKey;
    readonly branches = new Map<number, HDPrivateKey>();

    /**
     * From its text, its record or its parts. Whatever network it was written for, it becomes a
     * key of the one asked for: the keys of all networks stem from one master key.
     */
    constructor(source: string | HDPrivateKeyRecord | Parts, networkName?: string) {
      const parts: Parts =
        typeof source === 'string' || isRecord(source) ? read(coin, source) : source;
      super(coin, parts, networkName);
      // Uses the network that the base class settled on, since networkName may be undefined.
      this.privateKey = new PrivateKey(parts.privateKey, this.network.name);
    }

    static fromString(text: string, networkName?: string): HDPrivateKey {
      return new HDPrivateKey(text, networkName);
    }

    /** The master key of a seed of 16 to 64 bytes. */
    static fromSeed(seed: Uint8Array, networkName = 'livenet'): HDPrivateKey {
      if (seed.length < 16 || seed.length > 64) {
        throw new Error(`A seed has 16 to 64 bytes, not ${seed.length}`);
      }
      // BIP32 fixes this word as the HMAC key for each coin, so one seed has one master key
      // everywhere. Half of the digest becomes the private key, the other half the chain code.
      const [key, chainCode] = splitDigest(hmacSha512(utf8ToBytes('Bitcoin seed'), seed));
      return new HDPrivateKey({
        network: networkOf(coin, networkName),
        depth: 0,
        parentFingerPrint: new Uint8Array(4),
        childIndex: 0,
        chainCode,
        privateKey: {toBuffer: () => key},
      });
    }

    override get publicKey(): PublicKey {
      return this.privateKey.publicKey;
    }

    /**
     * Each access builds a new object whose branches are empty. Whoever derives many addresses
     * should hold on to the result.
     */
    get hdPublicKey(): HDPublicKey {
      return new HDPublicKey(this);
    }

    /** The key at the end of the path below this one. */
    deriveChild(path: string): HDPrivateKey {
      return keyAt<HDPrivateKey>(this, path);
    }

    derive(path: string): HDPrivateKey {
      return this.deriveChild(path);
    }

    /**
     * The same for keys from before the standard was kept: a parent key that begins with a
     * zero byte was hashed without it. One hardened child in 256 is another one here, and
     * coins may still lie on it.
     */
    deriveNonCompliantChild(path: string): HDPrivateKey {
      let key: HDPrivateKey = this;
      // Calls child directly, and child stores nothing in branches. One index can stand for two
      // different keys here, so a key of this kind must not be kept where deriveChild might find
      // it.
      for (const level of pathLevels(path)) key = key.child(level, withoutLeadingZeros);
      return key;
    }

    override toString(): string {
      // The zero byte brings the key to 33 bytes, the length of a compressed public key, so both
      // kinds of text have the same layout.
      const key = concatBytes(ZERO, this.privateKey.toBuffer());
      return writeExtendedKey('xprivkey', this, key);
    }

    /**
     * Can be given back to the constructor. It shows the private key twice, in hex and within
     * xprivkey, so it needs the same care as the key.
     */
    toObject(): HDPrivateKeyRecord & {
      fingerPrint: string;
      xprivkey: string;
      checksum: string;
    } {
      const xprivkey = this.toString();
      return {
        ...recordOf(this, xprivkey),
        fingerPrint: bytesToHex(this.fingerPrint),
        privateKey: this.privateKey.toString(),
        xprivkey,
      };
    }

    /**
     * One step of BIP32. The digest of parent and index gives a number to add to the parent's
     * private key, and the chain code for the next step.
     */
    child(index: number, hashedForm = unchanged): HDPrivateKey {
      if (this.depth === MAX_DEPTH) throw new Error('No key can be derived this deep');
      const own = this.privateKey.toBuffer();
      // A hardened child hashes the private key and so can't be derived from the public one. Other
      // children hash the public key, just as HDPublicKey.child does, and that is why both sides
      // arrive at the same keys.
      const parent =
        index >= HARDENED
          ? concatBytes(ZERO, hashedForm(own))
          : this.publicKey.toBuffer();
      const [change, chainCode] = splitDigest(
        hmacSha512(this.chainCode, concatBytes(parent, indexBytes(index))),
      );
      const {Fn} = Point;
      const summand = bytesToNumberBE(change);
      const sum = Fn.add(summand, bytesToNumberBE(own));
      // Fn.add reduces modulo the order, so the sum can't show that the summand was too large;
      // that has to be compared by itself. The standard has no key for such an index, nor for a
      // sum of zero.
      if (summand >= Fn.ORDER || sum === 0n) {
        throw new Error(`There is no key with the index ${index}`);
      }
      // The sum is written with all 32 bytes, leading zeros included, because the next hardened
      // step hashes it in that length.
      return new HDPrivateKey({
        network: this.network,
        depth: this.depth + 1,
        parentFingerPrint: this.fingerPrint,
        childIndex: index,
        chainCode,
        privateKey: {toBuffer: () => numberToBytesBE(sum, 32)},
      });
    }
  };
