/*
 * Checks ECDSA signing and verifying against fixed signatures and against tiny-secp256k1, then
 * with values that must be refused. Exact comparison is possible because signing is deterministic
 * and picks the smaller s.
 */
import {createHash} from 'node:crypto';
import * as curve from 'tiny-secp256k1';
import {QuendraLib} from '@/lib/chain/bitcoin/libraries';

const {PrivateKey} = QuendraLib;
const {ECDSA, Signature} = QuendraLib.crypto;

/**
 * Copied out of Node's `Buffer`, whose `slice` shares memory: reversing a slice below would
 * otherwise turn the hash itself round.
 */
const sha256 = (text: string): Uint8Array =>
  Uint8Array.from(createHash('sha256').update(text).digest());

/**
 * The private key 1, padded to 64 hex digits, which are 32 bytes.
 */
const key = new PrivateKey('1'.padStart(64, '0'));

// The second key is the curve's order minus 1, the largest that is valid.
test.each([
  [
    '1',
    'Satoshi Nakamoto',
    '934b1ea10a4b3c1757e2b0c017d0b6143ce3c9a7e6a4a49860d7a6ab210ee3d8',
    '2442ce9d2b916064108014783e923ec36b49743e2ffa1c4496f01a512aafd9e5',
  ],
  [
    'fffffffffffffffffffffffffffffffebaaedce6af48a03bbfd25e8cd0364140',
    'Satoshi Nakamoto',
    'fd567d121db66e382991534ada77a6bd3106f0a1098c231e47993447cd6af2d0',
    '6b39cd0eb1bc8603e159ef5c20a5c8ad685a45b06ce9bebed3f153d10d93bed5',
  ],
  [
    'f8b8af8ce3c7cca5e300d33939540c10d45ce001b8f252bfbc57ba0342904181',
    'Alan Turing',
    '7063ae83e7f62bbb171798131b4a0564b956930092b33b07b395615d9ec7e15c',
    '58dfcc1e00a35e1572f366ffe34ba0fc47db1e7189759b9fb233c5b05ab388ea',
  ],
])('the standard signature of key %s for "%s"', (hex, text, r, s) => {
  const signature = ECDSA.sign(sha256(text), new PrivateKey(hex.padStart(64, '0')));
  expect(signature).toEqual(new Signature(BigInt(`0x${r}`), BigInt(`0x${s}`)));
});

test('"little" signs the hash turned round', () => {
  const hash = sha256('any message');
  const reversed = hash.slice().reverse();
  const signature = ECDSA.sign(reversed, key, 'little');
  expect(signature).toEqual(ECDSA.sign(hash, key));
  expect(ECDSA.verify(reversed, signature, key.publicKey, 'little')).toBe(true);
  // Without "little" the reversed bytes count as a different hash.
  expect(ECDSA.verify(reversed, signature, key.publicKey)).toBe(false);
  // The caller's bytes stay as they were.
  expect(reversed.reverse()).toEqual(hash);
});

test('signatures travel as DER texts between this and another library', () => {
  for (let number = 0; number < 100; number += 1) {
    const hash = sha256(`${number}`);
    const signature = Signature.fromString(ECDSA.sign(hash, key).toString());
    // The other library gives r and s as 32 bytes each. Without the padding, a number with a
    // leading zero digit would shift all that follows.
    const bytes = Uint8Array.from(
      Buffer.from(
        [signature.r, signature.s]
          .map(each => each.toString(16).padStart(64, '0'))
          .join(''),
        'hex',
      ),
    );
    expect(bytes).toEqual(curve.sign(hash, key.toBuffer()));
    expect(ECDSA.verify(hash, signature, key.publicKey)).toBe(true);
  }
});

test('only the right signature is taken', () => {
  const hash = sha256('any message');
  const {r, s} = ECDSA.sign(hash, key);
  const order = 0xfffffffffffffffffffffffffffffffebaaedce6af48a03bbfd25e8cd0364141n;
  const other = new PrivateKey().publicKey;
  const verify = (signature: InstanceType<typeof Signature>) =>
    ECDSA.verify(hash, signature, key.publicKey);
  // Other signers may pick the larger s.
  expect(verify(new Signature(r, order - s))).toBe(true);
  // In range, but it doesn't satisfy the equation.
  expect(verify(new Signature(r, s + 1n))).toBe(false);
  // Equal to s modulo the order, yet out of range, so a signature has no second spelling of this
  // kind.
  expect(verify(new Signature(r, s + order))).toBe(false);
  expect(verify(new Signature(0n, 0n))).toBe(false);
  expect(ECDSA.verify(hash, new Signature(r, s), other)).toBe(false);
  expect(ECDSA.verify(sha256('another'), new Signature(r, s), key.publicKey)).toBe(false);
  // `sign` throws for 31 bytes, whereas `verify` catches the same error and returns false.
  expect(() => ECDSA.sign(hash.subarray(1), key)).toThrow('A hash has 32 bytes, not 31');
});

// The last three are DER with a flaw each: r is 0, the final byte is missing (5 bytes follow where
// 6 are announced), or one byte too many stands at the end.
test.each(['', 'no hex', '3006020100020101', '30060201010201', '300602010102010100'])(
  '"%s" is no signature',
  text => {
    expect(() => Signature.fromString(text)).toThrow('is no signature');
  },
);
