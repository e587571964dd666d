/*
 * Checks public keys at the level of bytes: coordinates against tiny-secp256k1, reading and
 * writing of both forms, and texts that are no point. The last two tests share the point of the
 * key 7.
 */
import {hexToBytes} from '@noble/hashes/utils.js';
import * as curve from 'tiny-secp256k1';
import {QuendraLib} from '@/lib/chain/bitcoin/libraries';

const {PrivateKey, PublicKey} = QuendraLib;

const hex = (bytes: Uint8Array): string => Buffer.from(bytes).toString('hex');

test('coordinates have 32 bytes, also those that begin with zeros', () => {
  let zeros = 0;
  // About one coordinate in 256 begins with a zero byte, so the 1200 of these 600 keys should hold
  // four or five.
  for (let number = 1; number <= 600; number += 1) {
    const key = new PrivateKey(number.toString(16).padStart(64, '0'));
    const {x, y} = key.publicKey.point;
    expect(`04${hex(x)}${hex(y)}`).toBe(
      hex(curve.pointFromScalar(key.toBuffer(), false) ?? new Uint8Array()),
    );
    if (x[0] === 0 || y[0] === 0) zeros += 1;
  }
  // Had no coordinate begun with zero, the loop would have shown nothing about padding.
  expect(zeros).toBeGreaterThan(0);
});

const {publicKey} = new PrivateKey('7'.padStart(64, '0'));
const {x, y} = publicKey.point;

test('both written forms are read, and stay as they are', () => {
  // One point in 33 and in 65 bytes: a key has to write itself in the form that it was read from.
  for (const text of [publicKey.toString(), `04${hex(x)}${hex(y)}`]) {
    for (const key of [
      PublicKey.fromString(text, 'testnet'),
      PublicKey.fromBuffer(hexToBytes(text), 'testnet'),
    ]) {
      expect(key.toString()).toBe(text);
      expect(key.point).toEqual({x, y});
      expect(key.network.name).toBe('testnet');
    }
  }
});

test.each([
  ['a point beside the curve', `04${hex(x)}${hex(x)}`],
  ['an x without a point', `02${'5'.padStart(64, '0')}`],
  ['an unknown first byte', `05${hex(x)}`],
  ['the point at infinity', '00'],
  ['a byte too many', `${publicKey}00`],
  ['no hex text', 'key'],
  ['nothing', ''],
])('%s is no public key', (_, text) => {
  expect(() => new PublicKey(text)).toThrow('Expected a public key');
});
