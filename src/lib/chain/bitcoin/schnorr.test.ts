/*
 * Checks Schnorr signing and verification for Bitcoin Cash. Fixed signatures with known keys and
 * hashes pin the exact numbers, and changed copies of them must be refused. Further tests look at
 * the nonce, which has to follow the bytes of the hash, and at fresh random keys, whose signatures
 * must pass the class's own verification.
 */
import {hexToBytes, utf8ToBytes} from '@noble/hashes/utils.js';
import {sha256sha256} from '@/lib/chain/bitcoin/hash';
import {QuendraLibCash} from '@/lib/chain/bitcoin/libraries';
import {createSchnorr} from '@/lib/chain/bitcoin/schnorr';

const {PrivateKey, PublicKey} = QuendraLibCash;
const {Signature} = QuendraLibCash.crypto;
const Schnorr = createSchnorr(Signature);

/**
 * The first 64 hex digits are r, the rest is s. The constructor takes the numbers unchecked, so
 * tests can also build signatures that are out of range.
 */
const signatureOf = (hex: string) =>
  new Signature(BigInt(`0x${hex.slice(0, 64)}`), BigInt(`0x${hex.slice(64)}`));

test('the published signature of the network', () => {
  const key = new PrivateKey('5HxWvvfubhXpYYpS3tJkw6fq9jE9j18THftkZjHHfmFiWtmAbrj');
  // Signing draws nothing at random: the nonce comes from the key, the hash and a fixed tag. A
  // change to that seed would still give signatures that verify, and only a comparison with exact
  // numbers shows it.
  const hash = sha256sha256(utf8ToBytes('Very deterministic message'));
  expect(Schnorr.sign(hash, key)).toEqual(
    signatureOf(
      '2c56731ac2f7a7e7f11518fc7722a166b02438924ca9d8b4d111347b81d07175' +
        '71846de67ad3d913a8fdf9d8f3f73161a4c48ae81cb183b214765feb86e255ce',
    ),
  );
});

const published = [
  [
    '0279be667ef9dcbbac55a06295ce870b07029bfcdb2dce28d959f2815b16f81798',
    '0'.repeat(64),
    '787a848e71043d280c50470e8e1532b2dd5d20ee912a45dbdd2bd1dfbf187ef6' +
      '7031a98831859dc34dffeedda86831842ccd0079e1f92af177f7f22cc1dced05',
  ],
  [
    '02dff1d77f2a671c5f36183726db2341be58feae1da2deced843240f7b502ba659',
    '243f6a8885a308d313198a2e03707344a4093822299f31d0082efa98ec4e6c89',
    '2a298dacae57395a15d0795ddbfd1dcb564da82b0f269bc70a74f8220429ba1d' +
      '1e51a22ccec35599b8f266912281f8365ffc2d035a230434a1a64dc59f7013fd',
  ],
  // A number that begins with many zeros.
  [
    '03defdea4cdb677750a420fee807eacf21eb9898ae79b9768766e4faa04a2d4a34',
    '4df3c3f68fcc83b27e9d42c90431a72499f17875c81a599b566c9889b9696703',
    '00000000000000000000003b78ce563f89a0ed9414f5aa28ad0d96d6795f9c63' +
      '02a8dc32e64e86a333f20ef56eac9ba30b7246d6d25e22adb8c6be1aeb08d49d',
  ],
] as const;

test.each(published)('a published signature of %s', (publicKey, hash, text) => {
  const signature = signatureOf(text);
  const order = 0xfffffffffffffffffffffffffffffffebaaedce6af48a03bbfd25e8cd0364141n;
  const verify = (each = signature, message: Uint8Array = hexToBytes(hash)) =>
    Schnorr.verify(message, each, new PublicKey(publicKey));
  expect(verify()).toBe(true);
  expect(verify(signature, sha256sha256(hexToBytes(hash)))).toBe(false);
  // An ECDSA signature stays good when s is negated. Here the negated s leads to another point,
  // whose x is not r.
  expect(verify(new Signature(signature.r, order - signature.s))).toBe(false);
  // As a multiple of the base point this is the same s, so the equation alone would hold. Its
  // range has to be enforced, or one signature would have several forms.
  expect(verify(new Signature(signature.r, signature.s + order))).toBe(false);
  expect(verify(new Signature(signature.r + 1n, signature.s))).toBe(false);
  expect(verify(new Signature(0n, 0n))).toBe(false);
  expect(Schnorr.verify(hexToBytes(hash), signature, new PrivateKey().publicKey)).toBe(
    false,
  );
});

// Both points share the x that equals r, and their y are negatives of each other, of which just
// one is a square. So the comparison with r passes here, and the test for a square has to refuse.
test('a published signature that leads to the other one of two points is bad', () => {
  const [publicKey, hash] = published[1];
  const text =
    '2a298dacae57395a15d0795ddbfd1dcb564da82b0f269bc70a74f8220429ba1d' +
    'fa16aee06609280a19b67a24e1977e4697712b5fd2943914ecd5f730901b4ab7';
  expect(
    Schnorr.verify(hexToBytes(hash), signatureOf(text), new PublicKey(publicKey)),
  ).toBe(false);
});

// The second hash is the order of the curve plus 5: it ends in 4146, the order in 4141. The
// challenge covers the raw bytes and so differs between such hashes; with one nonce for both, the
// two s would yield the key.
test.each([
  // Both are 5 as numbers, or as numbers of the curve.
  ['with a zero in front', `00${'5'.padStart(64, '0')}`],
  [
    'one turn of the curve further',
    'fffffffffffffffffffffffffffffffebaaedce6af48a03bbfd25e8cd0364146',
  ],
])('a hash %s gets another nonce, or the key would be known', (_, hex) => {
  const key = new PrivateKey('1'.repeat(64));
  const {r} = Schnorr.sign(hexToBytes('5'.padStart(64, '0')), key);
  // A nonce and its negative give the same r, so a different r rules out both.
  expect(Schnorr.sign(hexToBytes(hex), key).r).not.toBe(r);
});

test('own signatures are good', () => {
  // About half of all nonces lead to a y that is no square and get negated. Fifty rounds make it
  // practically certain that both cases occur.
  for (let number = 0; number < 50; number += 1) {
    const key = new PrivateKey();
    const hash = sha256sha256(Uint8Array.of(number));
    expect(Schnorr.verify(hash, Schnorr.sign(hash, key), key.publicKey)).toBe(true);
  }
});
