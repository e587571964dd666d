import {bytesToHex, hexToBytes} from '@noble/hashes/utils.js';
import {base58} from '@scure/base';
import type {PublicKeyBytes} from '@/lib/chain/bitcoin/address';
import {
  type Coin,
  findNetwork,
  isExtendedKeyVersion,
  type Network,
  networkOf,
} from '@/lib/chain/bitcoin/coins';
import {pathLevels} from '@/lib/chain/bitcoin/derivation-path';
import {base58check, hash160, readBase58check} from '@/lib/chain/bitcoin/hash';

/** What an extended private key and an extended public key have in common. */
export interface ExtendedKey {
  readonly network: Network;
  readonly depth: number;
  readonly parentFingerPrint: Uint8Array;
  readonly childIndex: number;
  readonly chainCode: Uint8Array;
}

/** Holds those parts, for the keys of one coin. */
export abstract class ExtendedKeyBase implements ExtendedKey {
  readonly network: Network;
  readonly depth: number;
  readonly parentFingerPrint: Uint8Array;
  readonly childIndex: number;
  readonly chainCode: Uint8Array;
  abstract readonly publicKey: PublicKeyBytes;

  /** The parts may come from another coin's library, so the network is looked up by its name. */
  constructor(coin: Coin, parts: ExtendedKey, networkName: string = parts.network.name) {
    this.network = networkOf(coin, networkName);
    this.depth = parts.depth;
    this.parentFingerPrint = parts.parentFingerPrint;
    this.childIndex = parts.childIndex;
    this.chainCode = parts.chainCode;
  }

  get fingerPrint(): Uint8Array {
    return hash160(this.publicKey.toBuffer()).slice(0, 4);
  }
}

/** An extended key before its key is known to be a good one. */
export interface ReadExtendedKey extends ExtendedKey {
  /** 33 bytes: the public key, or a zero and the private key. */
  readonly key: Uint8Array;
}

/** The parts as plain data. */
export interface ExtendedKeyRecord {
  network: string;
  depth: number;
  parentFingerPrint: string;
  childIndex: number;
  chainCode: string;
}

/** Whether the parts are those of a record, and not of a key that is at work. */
export const isRecord = <Record extends ExtendedKeyRecord>(
  source: Record | ExtendedKey,
): source is Record => typeof source.network === 'string';

const LENGTH = 78;
export const MAX_DEPTH = 255;

type Kind = 'xpubkey' | 'xprivkey';

const KIND_NAMES = {xpubkey: 'extended public key', xprivkey: 'extended private key'};

// No message repeats the text: it may be a secret.
export const readExtendedKey = (
  coin: Coin,
  kind: Kind,
  text: string,
  networkName?: string,
): ReadExtendedKey => {
  const bytes = readBase58check(text);
  if (bytes?.length !== LENGTH) throw new Error(`The text is no ${KIND_NAMES[kind]}`);
  const view = new DataView(bytes.buffer, bytes.byteOffset);
  const version = view.getUint32(0);
  const network = findNetwork(coin, networkName, each =>
    isExtendedKeyVersion(each, kind, version),
  );
  if (!network) {
    const on = networkName === undefined ? '' : ` for ${networkName}`;
    throw new Error(`The text is no ${coin.name} ${KIND_NAMES[kind]}${on}`);
  }
  const depth = view.getUint8(4);
  const parentFingerPrint = bytes.slice(5, 9);
  const childIndex = view.getUint32(9);
  if (depth === 0 && (childIndex !== 0 || parentFingerPrint.some(byte => byte !== 0))) {
    throw new Error('A master key has neither a parent nor an index');
  }
  return {
    network,
    depth,
    parentFingerPrint,
    childIndex,
    chainCode: bytes.slice(13, 45),
    key: bytes.slice(45),
  };
};

export const writeExtendedKey = (
  kind: Kind,
  parts: ExtendedKey,
  key: Uint8Array,
): string => {
  const bytes = new Uint8Array(LENGTH);
  const view = new DataView(bytes.buffer);
  view.setUint32(0, parts.network[kind]);
  view.setUint8(4, parts.depth);
  bytes.set(parts.parentFingerPrint, 5);
  view.setUint32(9, parts.childIndex);
  bytes.set(parts.chainCode, 13);
  bytes.set(key, 45);
  return base58check.encode(bytes);
};

/** What the records of both kinds tell; `text` is the written key, which ends in a checksum. */
export const recordOf = (
  parts: ExtendedKey,
  text: string,
): ExtendedKeyRecord & {checksum: string} => ({
  network: parts.network.name,
  depth: parts.depth,
  parentFingerPrint: bytesToHex(parts.parentFingerPrint),
  childIndex: parts.childIndex,
  chainCode: bytesToHex(parts.chainCode),
  checksum: bytesToHex(base58.decode(text).slice(-4)),
});

/** The parts of a record, whose texts of the whole key don't count: they follow from the parts. */
export const partsOfRecord = (
  coin: Coin,
  record: ExtendedKeyRecord,
  keyHex: string,
): ReadExtendedKey => {
  const parts: ReadExtendedKey = {
    network: networkOf(coin, record.network),
    depth: record.depth,
    parentFingerPrint: hexToBytes(record.parentFingerPrint),
    childIndex: record.childIndex,
    chainCode: hexToBytes(record.chainCode),
    key: hexToBytes(keyHex),
  };
  if (
    parts.key.length !== 33 ||
    parts.chainCode.length !== 32 ||
    parts.parentFingerPrint.length !== 4
  ) {
    throw new Error('A part of the extended key is too long or too short');
  }
  return parts;
};

/** An extended key that others can be derived from. */
interface ParentKey<Key> {
  /** The branches below this key, each made once for all the keys on it. */
  readonly branches: Map<number, Key>;
  child(index: number): Key;
}

/** The key at the end of the path below the given one. */
export const keyAt = <Key extends ParentKey<Key>>(start: Key, path: string): Key => {
  const levels = pathLevels(path);
  const last = levels.pop();
  if (last === undefined) return start;
  let parent = start;
  for (const level of levels) {
    const branch = parent.branches.get(level) ?? parent.child(level);
    parent.branches.set(level, branch);
    parent = branch;
  }
  return parent.child(last);
};

/** The left half changes the key, the right one is the child's chain code. */
export const splitDigest = (digest: Uint8Array): [Uint8Array, Uint8Array] => [
  digest.subarray(0, 32),
  digest.slice(32),
];

export const indexBytes = (index: number): Uint8Array => {
  const bytes = new Uint8Array(4);
  new DataView(bytes.buffer).setUint32(0, index);
  return bytes;
};
