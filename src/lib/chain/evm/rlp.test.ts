/*
 * Pins the byte form of RLP lists in both directions, then feeds the decoder input that differs
 * from that form.
 */
import {bytesToHex, hexToBytes, utf8ToBytes} from '@noble/hashes/utils.js';
import {decodeRlp, encodeRlp, numberBytes} from '@/lib/chain/evm/rlp';

// The sizes sit at the edges of the length forms. 55 zero bytes still take one byte of prefix, b7
// = 80 + 55; 56 take two, b8 38, so their list holds 58 bytes: f8 3a.
test.each<[string, Uint8Array[], string]>([
  ['no item', [], 'c0'],
  ['words', ['cat', 'dog'].map(utf8ToBytes), 'c88363617483646f67'],
  ['numbers', [0n, 15n, 1024n].map(numberBytes), 'c5800f820400'],
  ['single bytes', [0x00, 0x7f, 0x80].map(byte => Uint8Array.of(byte)), 'c4007f8180'],
  ['55 bytes', [new Uint8Array(55)], `f838b7${'00'.repeat(55)}`],
  ['56 bytes', [new Uint8Array(56)], `f83ab838${'00'.repeat(56)}`],
  ['65536 bytes', [new Uint8Array(65536)], `fa010004ba010000${'00'.repeat(65536)}`],
])('%s are written and read back', (_name, items, hex) => {
  expect(bytesToHex(encodeRlp(items)) === hex).toBe(true);
  expect(decodeRlp(hexToBytes(hex)).map(bytesToHex)).toEqual(items.map(bytesToHex));
});

// `c2810f` decodes to the byte 0f, but that is written back as `c10f`; the comparison of the two
// refuses it.
test.each([
  ['nothing', ''],
  ['a string in place of a list', '83646f67'],
  ['a list in the list', 'c1c0'],
  ['an item that is cut off', 'c483646f67'.slice(0, -2)],
  ['an item longer than the list', 'c2836464'],
  ['bytes behind the list', 'c88363617483646f6700'],
  ['a small byte with a length', 'c2810f'],
  ['a short length in the long form', 'c5b803646f67'],
  ['a length beyond all numbers', `c9bf${'ff'.repeat(8)}`],
])('%s is refused', (_name, hex) => {
  expect(() => decodeRlp(hexToBytes(hex))).toThrow('no list of byte strings');
});
