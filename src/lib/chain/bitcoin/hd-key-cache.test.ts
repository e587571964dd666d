/*
 * Tells by object identity whether the cache kept a key: the same object means a text was not read
 * again, another object that it had been dropped.
 */
import {hdKeyCache} from '@/lib/chain/bitcoin/hd-key-cache';
import {QuendraLib} from '@/lib/chain/bitcoin/libraries';

const master = QuendraLib.HDPrivateKey.fromSeed(new Uint8Array(32));
const read = (text: string) => hdKeyCache.read(QuendraLib.HDPublicKey, text, 'livenet');

test('reads a key in use once, and forgets the one unused for longest', () => {
  // Sixty texts are more than the 50 keys the cache holds, so reading them all has to push some
  // out.
  const [used = '', unused = '', ...others] = Array.from({length: 60}, (_, index) =>
    master.deriveChild(`m/${index}`).hdPublicKey.toString(),
  );
  const usedKey = read(used);
  const unusedKey = read(unused);
  for (const other of others) {
    read(other);
    expect(read(used)).toBe(usedKey);
  }
  expect(read(unused)).not.toBe(unusedKey);
});

test('takes no record for another', () => {
  for (const path of ['m/0', 'm/1']) {
    const record = master.deriveChild(path).hdPublicKey.toObject();
    // A record is no text, so it gets a new key without touching the cache.
    const key = hdKeyCache.read(QuendraLib.HDPublicKey, record, 'livenet');
    expect(key.toObject()).toEqual(record);
  }
});

test('takes no private key', () => {
  expect(() => read(master.toString())).toThrow('no Bitcoin extended public key');
});
