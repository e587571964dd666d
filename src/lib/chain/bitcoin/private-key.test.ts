/*
 * Holds the private keys of several coins against those of ecpair, then checks which texts are
 * accepted, how new keys and copies behave, and that secrets stay out of JSON, logs and error
 * messages. The table of texts runs through both isValid and fromString, so the two have to agree
 * on each row.
 */
import {inspect} from 'node:util';
import ECPairFactory from 'ecpair';
import * as curve from 'tiny-secp256k1';
import {
  QuendraLib,
  QuendraLibCash,
  QuendraLibDoge,
  QuendraLibLtc,
} from '@/lib/chain/bitcoin/libraries';

const {PrivateKey, PublicKey, HDPrivateKey, HDPublicKey, Address} = QuendraLib;

const one = '1'.padStart(64, '0');
/**
 * Valid keys run from 1 to the order of the curve less one, so these two constants are the ends of
 * the range.
 */
const orderMinusOne = 'fffffffffffffffffffffffffffffffebaaedce6af48a03bbfd25e8cd0364140';

test.each([
  [QuendraLib, 'livenet', 0x80],
  [QuendraLib, 'testnet', 0xef],
  [QuendraLibCash, 'livenet', 0x80],
  [QuendraLibDoge, 'livenet', 0x9e],
  [QuendraLibDoge, 'testnet', 0xf1],
  [QuendraLibLtc, 'livenet', 0xb0],
  [QuendraLibLtc, 'testnet', 0xef],
])('keys are written as another library writes them (%#)', (library, network, wif) => {
  // The other library wants a complete network, but only the wif byte goes into a written private
  // key, so the rest can stay blank.
  const others = {messagePrefix: '', bech32: '', bip32: {public: 0, private: 0}};
  const pairs = ECPairFactory(curve);
  const random = new library.PrivateKey(undefined, network).toString();
  // The last entry swaps the first two digits of the random key for 00. A leading zero byte would
  // get lost if a key were written as a plain number.
  for (const hex of [one, orderMinusOne, random, `00${random.slice(2)}`]) {
    for (const compressed of [true, false]) {
      const other = pairs.fromPrivateKey(Buffer.from(hex, 'hex'), {
        compressed,
        network: {...others, pubKeyHash: 0, scriptHash: 0, wif},
      });
      const key = new library.PrivateKey(other.toWIF(), network);
      expect(key.toString()).toBe(hex);
      expect(key.toWIF()).toBe(other.toWIF());
      expect(key.publicKey.toBuffer()).toEqual(Uint8Array.from(other.publicKey));
    }
  }
});

test.each([
  ['hex text', one, 'testnet', true],
  [
    'a WIF text of its network',
    'KwDiBf89QgGbjEhKnhXJuH7LrciVrZi3qYjgd9M7rFU73sVHnoWn',
    'livenet',
    true,
  ],
  [
    'a WIF text of another network',
    'cMahea7zqjxrtgAbB7LSGbcQUr1uX1ojuat9jZodMN87JcbXMTcA',
    'livenet',
    false,
  ],
  [
    'one that the two test networks share',
    'cMahea7zqjxrtgAbB7LSGbcQUr1uX1ojuat9jZodMN87JcbXMTcA',
    'regtest',
    true,
  ],
  [
    'a wrong letter',
    'KwDiBf89QgGbjEhKnhXJuH7LrciVrZi3qYjgd9M7rFU73sVHnoWm',
    'livenet',
    false,
  ],
  ['another coin', new QuendraLibDoge.PrivateKey(one).toWIF(), 'livenet', false],
  ['an address', '1BpEi6DfDAUFd7GtittLSdBeYJvcoaVggu', 'livenet', false],
  ['zero', '0'.repeat(64), 'livenet', false],
  ['the order of the curve', orderMinusOne.replace(/0$/, '1'), 'livenet', false],
  ['a digit too few', one.slice(1), 'livenet', false],
  ['nothing', '', 'livenet', false],
  ['a network that nobody knows', one, 'moonnet', false],
])('%s', (_, text, network, good) => {
  expect(PrivateKey.isValid(text, network)).toBe(good);
  if (good) {
    const key = PrivateKey.fromString(text, network);
    // Good rows all hold the key 1, as hex or WIF, so one expected value serves them. The network
    // must be the one asked for, even where two networks share their first byte.
    expect([key.toString(), key.network.name]).toEqual([one, network]);
  } else expect(() => PrivateKey.fromString(text, network)).toThrow();
});

test('new keys differ, and give their bytes only as copies', () => {
  const key = new PrivateKey();
  expect(key.toString()).not.toBe(new PrivateKey().toString());
  expect(key.network.name).toBe('livenet');
  const publicText = key.publicKey.toString();
  // If toBuffer gave out its inner array, this would turn the key into zero, which is out of
  // range, and isValid below would fail. The public text is read beforehand so that the public key
  // has already stored the bytes that the next line tries to wipe.
  key.toBuffer().fill(0);
  key.publicKey.toBuffer().fill(0);
  expect(PrivateKey.isValid(key.toString())).toBe(true);
  // A missing text is no wish for a new key.
  expect(PrivateKey.isValid(undefined)).toBe(false);
  expect(key.publicKey.toString()).toBe(publicText);
});

test('JSON and logs show the public key, but never the private one', () => {
  const key = new PrivateKey('ab'.repeat(32));
  expect(JSON.stringify({publicKey: key.publicKey})).toBe(
    `{"publicKey":"${key.publicKey}"}`,
  );
  for (const text of [JSON.stringify(key), inspect(key)]) {
    // Each byte of the key is ab in hex and 171 in decimal, so the pattern finds it in either
    // notation.
    expect(text).not.toMatch(/abab|171/);
  }
});

test('a copy keeps its network and form, also from another coin', () => {
  // Neither on livenet nor compressed, so a copy that fell back to the defaults would be noticed.
  const uncompressed = new PrivateKey(
    '91avARGdfge8E4tZfYLoxeJ5sGBdNJQH4kvjJoQFacbgwmaKkrx',
  );
  for (const {PrivateKey: Key} of [QuendraLib, QuendraLibDoge]) {
    const copy = new Key(uncompressed);
    expect([copy.network.name, copy.compressed]).toEqual(['testnet', false]);
    expect(copy.toString()).toBe(uncompressed.toString());
  }
});

test('no error repeats a secret that came to the wrong place', () => {
  const key = new PrivateKey();
  const extended = HDPrivateKey.fromSeed(key.toBuffer()).toString();
  for (const secret of [key.toString(), key.toWIF(), extended]) {
    // A changed last letter breaks the checksum of a WIF or extended key. A hex key has none and
    // would stay valid, which is why the constructors below get one more digit, 65 in all.
    const typo = secret.replace(/.$/, last => (last === '2' ? '3' : '2'));
    for (const make of [
      () => new PrivateKey(`${typo}2`),
      () => new PublicKey(secret),
      () => new PublicKey(key),
      () => new Address(secret),
      () => new HDPrivateKey(`${typo}2`),
      () => new HDPublicKey(secret),
    ]) {
      let message = '';
      try {
        make();
      } catch (error) {
        // The cause counts too, since an inner error may quote the text that it was given.
        message = `${error} ${error instanceof Error ? error.cause : ''}`;
      }
      // Still empty if nothing was thrown, so a constructor that accepts the secret fails the
      // test.
      expect(message).not.toBe('');
      // The first 20 letters are the same in the secret and its misspelt form, so one check covers
      // both.
      expect(message).not.toContain(secret.slice(0, 20));
    }
  }
});
