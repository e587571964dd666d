/*
 * Checks the variable-length counts in both directions at the edges of each size, then that
 * malformed ones are refused, and lastly that the reader respects the bounds of its source and
 * hands out copies.
 */
import {hexToBytes} from '@noble/hashes/utils.js';
import {ByteReader} from '@/lib/chain/bitcoin/byte-reader';
import {ByteWriter} from '@/lib/chain/bitcoin/byte-writer';

test.each([
  [0, '00'],
  [0xfc, 'fc'],
  [0xfd, 'fdfd00'],
  [0xffff, 'fdffff'],
  [0x10000, 'fe00000100'],
  [0xffffffff, 'feffffffff'],
  [0x100000000, 'ff0000000001000000'],
  [Number.MAX_SAFE_INTEGER, 'ffffffffffffff1f00'],
])('the count %i is written as %s and read back', (count, hex) => {
  expect(new ByteWriter().writeVarint(count).toBytes()).toEqual(hexToBytes(hex));
  expect(new ByteReader(hexToBytes(hex)).readVarint()).toBe(count);
});

// The first three hold 0xfc, 0xffff and 0xffffffff, each one below the smallest value its size may
// carry. The last fails earlier, as only two of four bytes are there.
test.each([
  ['written in 3 bytes in place of 1', 'fdfc00'],
  ['written in 5 bytes in place of 3', 'feffff0000'],
  ['written in 9 bytes in place of 5', 'ffffffffff00000000'],
  ['beyond what a number holds', 'ff00000000000020ff'],
  ['cut off', 'fe0000'],
])('a count that is %s is refused', (_, hex) => {
  expect(() => new ByteReader(hexToBytes(hex)).readVarint()).toThrow();
});

test.each([
  ['an array', Uint8Array.of(9, 1, 2, 3, 4, 9)],
  ['a Node buffer', Buffer.of(9, 1, 2, 3, 4, 9)],
])('reads from the middle of %s, and copies what it reads', (_, source) => {
  // The reader sees only 1, 2, 3, 4; the nines around them would show up if it ignored the offset
  // or the end.
  const reader = new ByteReader(source.subarray(1, 5));
  const first = reader.read(2);
  source.fill(0);
  expect(first).toEqual(Uint8Array.of(1, 2));
  expect(() => reader.read(3)).toThrow('Expected 3 more bytes, got 2');
  // A read that fails leaves the position where it was.
  expect(reader.remaining).toBe(2);
});
