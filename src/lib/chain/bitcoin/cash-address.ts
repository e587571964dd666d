import {base32, convertBits} from '@/lib/chain/bitcoin/base32';

const CHECKSUM_LENGTH = 8;
/** Of an address without its prefix. Whole documents reach this code and must not cost time. */
const TEXT_LENGTH = 42;
/** The first byte of an address whose hash has 20 bytes, as all usual ones have. */
const VERSIONS = {pubkeyhash: 0, scripthash: 8} as const;

export interface CashAddress {
  readonly type: keyof typeof VERSIONS;
  readonly hash: Uint8Array;
}

const GENERATORS = [
  0x98f2bc8e61n,
  0x79b76d99e2n,
  0xf33e5fb3c4n,
  0xae2eabe2a8n,
  0x1e4f43e470n,
];

/** The checksum of the standard: 40 bits over groups of 5. */
const checksum = (groups: readonly number[]): bigint => {
  let sum = 1n;
  for (const group of groups) {
    const top = sum >> 35n;
    sum = ((sum & 0x07ffffffffn) << 5n) ^ BigInt(group);
    GENERATORS.forEach((generator, bit) => {
      if ((top >> BigInt(bit)) & 1n) sum ^= generator;
    });
  }
  return sum ^ 1n;
};

const prefixGroups = (prefix: string): number[] => [
  ...Array.from(prefix, character => character.charCodeAt(0) & 0x1f),
  0,
];

/** The address without its prefix; the checksum covers the prefix all the same. */
export const encodeCashAddress = (prefix: string, {type, hash}: CashAddress): string => {
  const payload = convertBits.fromBytes(Uint8Array.of(VERSIONS[type], ...hash));
  const sum = checksum([
    ...prefixGroups(prefix),
    ...payload,
    ...new Array<number>(CHECKSUM_LENGTH).fill(0),
  ]);
  const sumGroups = Array.from({length: CHECKSUM_LENGTH}, (_, at) =>
    Number((sum >> BigInt(5 * (CHECKSUM_LENGTH - 1 - at))) & 0x1fn),
  );
  return base32.encode([...payload, ...sumGroups]);
};

/** Reads an address with or without the prefix; nothing when it is none of that prefix. */
export const decodeCashAddress = (
  prefix: string,
  text: string,
): CashAddress | undefined => {
  // One case throughout: a mixture is a typing error.
  const lower = text.toLowerCase();
  if (text !== lower && text !== text.toUpperCase()) return undefined;
  const body = lower.startsWith(`${prefix}:`) ? lower.slice(prefix.length + 1) : lower;
  if (body.length !== TEXT_LENGTH) return undefined;
  const groups = base32.decode(body);
  if (!groups || checksum([...prefixGroups(prefix), ...groups]) !== 0n) return undefined;
  const bytes = convertBits.toBytes(groups.slice(0, -CHECKSUM_LENGTH));
  if (!bytes) return undefined;
  const [version, ...hash] = bytes;
  const type = (['pubkeyhash', 'scripthash'] as const).find(
    each => VERSIONS[each] === version,
  );
  return type && {type, hash: Uint8Array.from(hash)};
};
