/*
 * Compares derived public and private keys with those of an independent library, then checks what
 * the public class refuses. The keys stem from a fixed seed, so each run sees the same ones. One
 * account key and its text serve all the tests. The last test follows a key between coins and
 * networks, where it matters whether it arrives as text, as a record or as a key object.
 */
import {createHash} from 'node:crypto';
import {BIP32Factory} from 'bip32';
import * as curve from 'tiny-secp256k1';
import {QuendraLib, QuendraLibDoge} from '@/lib/chain/bitcoin/libraries';

const {HDPrivateKey, HDPublicKey} = QuendraLib;

const seed = createHash('sha512').update('any seed').digest();
const master = HDPrivateKey.fromSeed(Uint8Array.from(seed));
const account = master.deriveChild("m/44'/0'/0'");
const xpub = account.hdPublicKey.toString();

// A hundred rounds with three comparisons each: a child of the private account, the same child
// from its public text, and a hardened child of the master.
test('300 keys are those that another library derives', () => {
  const otherMaster = BIP32Factory(curve).fromSeed(seed);
  const otherAccount = otherMaster.derivePath("44'/0'/0'");
  const shared = new HDPublicKey(xpub);
  // The path "m" has no levels and leads back to the key itself.
  expect(shared.deriveChild('m').toString()).toBe(xpub);
  for (const key of [account, shared]) {
    expect(key.fingerPrint).toEqual(Uint8Array.from(otherAccount.fingerprint));
  }
  for (let number = 0; number < 100; number += 1) {
    // Takes 32 bits of a hash as a scattered but repeatable index. The shift drops one bit, so the
    // largest result is 0x7fffffff, the last index that isn't hardened.
    const index = createHash('sha256').update(`${number}`).digest().readUInt32BE() >>> 1;
    const path = `${number % 2}/${index}`;
    const expected = otherAccount.derivePath(path);
    expect(account.deriveChild(`m/${path}`).toString()).toBe(expected.toBase58());
    expect(shared.deriveChild(`m/${path}`).toString()).toBe(
      expected.neutered().toBase58(),
    );
    expect(master.deriveChild(`m/${index}'`).toString()).toBe(
      otherMaster.deriveHardened(index).toBase58(),
    );
  }
});

// 2147483648 is 2 to the power of 31, where the hardened indexes begin. Written as a plain number
// it must be refused rather than taken for 0'.
test.each([
  ["m/0'", 'Only an extended private key leads to hardened keys'],
  ['0/1', 'is no derivation path'],
  ['m/', 'is no derivation path'],
  ['m/0/-1', 'is no derivation path'],
  // A hardened level in another way of writing: taken for 0, it would lead elsewhere.
  ['m/0h', 'is no derivation path'],
  ['m/2147483648', 'is no derivation path'],
])('no key at %s', (path, message) => {
  expect(() => new HDPublicKey(xpub).deriveChild(path)).toThrow(message);
});

test('no key has more than 255 levels above it', () => {
  // The depth is set by hand in a record, which saves deriving 255 levels.
  const deepest = new HDPublicKey({...account.hdPublicKey.toObject(), depth: 255});
  expect(() => deepest.deriveChild('m/0')).toThrow('No key can be derived this deep');
});

test.each([
  [
    'a private key',
    'xpub661MyMwAqRbcEYS8w7XLSVeEsBXy79zSzH1J8vCdxAZningWLdN3zgtU6LBpB85b3D2yc8sfvZU521AAwdZafEz7mnzBBsz4wKY5fTtTQBm',
  ],
  [
    'another first byte',
    'xpub661MyMwAqRbcEYS8w7XLSVeEsBXy79zSzH1J8vCdxAZningWLdN3zgtU6Txnt3siSujt9RCVYsx4qHZGc62TG4McvMGcAUjeuwZdduYEvFn',
  ],
  [
    'a parent of the master key',
    'xpub661no6RGEX3uJkY4bNnPcw4URcQTrSibUZ4NqJEw5eBkv7ovTwgiT91XX27VbEXGENhYRCf7hyEbWrR3FewATdCEebj6znwMfQkhRYHRLpJ',
  ],
  [
    'an index of the master key',
    'xpub661MyMwAuDcm6CRQ5N4qiHKrJ39Xe1R1NyfouMKTTWcguwVcfrZJaNvhpebzGerh7gucBvzEQWRugZDuDXjNDRmXzSZe4c7mnTK97pTvGS8',
  ],
  [
    'a point beside the curve',
    'xpub661MyMwAqRbcEYS8w7XLSVeEsBXy79zSzH1J8vCdxAZningWLdN3zgtU6Q5JXayek4PRsn35jii4veMimro1xefsM58PgBMrvdYre8QyULY',
  ],
  ['the private key itself', account.toString()],
])('a text with %s is no extended public key', (_, text) => {
  // No network name is given, so a mismatch of networks can't be the cause of a refusal.
  expect(() => new HDPublicKey(text)).toThrow();
});

test('a key belongs to its network, whatever coin reads it', () => {
  const dogePub = new QuendraLibDoge.HDPublicKey(xpub, 'livenet');
  expect(dogePub.publicKey.toString()).toBe(account.publicKey.toString());
  // Its own text can be read without a network name, and nothing is lost on the way.
  expect(new QuendraLibDoge.HDPublicKey(dogePub.toString()).toObject()).toEqual(
    dogePub.toObject(),
  );
  // The text is written for livenet, and a public key read from text or record may not change its
  // network.
  expect(() => HDPublicKey.fromString(xpub, 'testnet')).toThrow('for testnet');
  expect(() => new HDPublicKey(account.hdPublicKey.toObject(), 'testnet')).toThrow(
    'for livenet, not for testnet',
  );

  // The inner key is an object and counts as parts, so it skips the network check and is taken
  // over to regtest.
  const testKey = new HDPublicKey(new HDPublicKey(xpub), 'regtest');
  expect(testKey.toString()).toMatch(/^tpub/);
  expect(testKey.publicKey.toAddress().network.name).toBe('regtest');
  // Testnet and regtest share the tpub prefix, so the name asked for decides which of them the key
  // belongs to.
  expect(new HDPublicKey(testKey.toString(), 'regtest').network.name).toBe('regtest');
  // A record carries its network with it and needs no name.
  expect(new HDPublicKey(testKey.toObject()).toObject()).toEqual(testKey.toObject());
});
