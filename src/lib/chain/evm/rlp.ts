import {bytesToNumberBE, equalBytes} from '@noble/curves/utils.js';
import {concatBytes, hexToBytes} from '@noble/hashes/utils.js';

/** An item begins with one of these plus its length: a byte string, or a list. */
const BYTES = 0x80;
const LIST = 0xc0;
/** The length of a longer one stands behind the first byte, in bytes of its own. */
const SHORT = 55;

/** A number without leading zero bytes; zero itself has no byte at all. */
export const numberBytes = (number: bigint): Uint8Array => {
  const digits = number === 0n ? '' : number.toString(16);
  return hexToBytes(digits.length % 2 ? `0${digits}` : digits);
};

const withLength = (kind: number, content: Uint8Array): Uint8Array => {
  const {length} = content;
  if (length <= SHORT) return concatBytes(Uint8Array.of(kind + length), content);
  const size = numberBytes(BigInt(length));
  return concatBytes(Uint8Array.of(kind + SHORT + size.length), size, content);
};

const encodeBytes = (bytes: Uint8Array): Uint8Array =>
  bytes.length === 1 && (bytes[0] ?? 0) < BYTES ? bytes : withLength(BYTES, bytes);

/** Writes a list of byte strings in the form of EVM transactions. */
export const encodeRlp = (items: readonly Uint8Array[]): Uint8Array =>
  withLength(LIST, concatBytes(...items.map(encodeBytes)));

/** Where the content of the item at `at` begins and ends, if it is of this kind. */
const contentAt = (bytes: Uint8Array, at: number, kind: number): [number, number] => {
  const length = (bytes[at] ?? 0) - kind;
  if (length <= SHORT) return [at + 1, at + 1 + length];
  const start = at + 1 + length - SHORT;
  return [start, start + Number(bytesToNumberBE(bytes.subarray(at + 1, start)))];
};

/** Reads a list of byte strings. */
export const decodeRlp = (bytes: Uint8Array): Uint8Array[] => {
  const items: Uint8Array[] = [];
  let [at] = contentAt(bytes, 0, LIST);
  while (at < bytes.length) {
    const [start, end] =
      (bytes[at] ?? 0) < BYTES ? [at, at + 1] : contentAt(bytes, at, BYTES);
    items.push(bytes.subarray(start, end));
    at = end;
  }
  // A list can be written in one way only, so this shows every mistake, whatever was read.
  if (!equalBytes(encodeRlp(items), bytes)) {
    throw new Error('The bytes are no list of byte strings in the form of the EVM');
  }
  return items;
};
