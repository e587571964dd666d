/*
 * Checks how the four coin libraries are put together: that a second one for a coin is refused,
 * which members each offers and in what order, and that the byte helpers agree with known values
 * and Node's own HMAC. The first test counts on the imported libraries having set their global
 * markers already.
 */
import {createHmac} from 'node:crypto';
import {createCoinLibrary} from '@/lib/chain/bitcoin/coin-library';
import {bitcoin, bitcoinCash, dogecoin, litecoin} from '@/lib/chain/bitcoin/coins';
import {
  QuendraLib,
  QuendraLibCash,
  QuendraLibDoge,
  QuendraLibLtc,
} from '@/lib/chain/bitcoin/libraries';

test.each([
  [bitcoin, 'quendra-lib', 'quendra-lib'],
  [bitcoinCash, 'quendra-lib-cash', 'quendra-lib'],
  [dogecoin, 'quendra-lib-doge', 'quendra-lib-doge'],
  [litecoin, 'quendra-lib-ltc', 'quendra-lib-ltc'],
])('no coin has two libraries in one process: $name', (coin, found, required) => {
  expect(() => createCoinLibrary(coin)).toThrow(
    new Error(
      `More than one instance of ${found} found. Please make sure to require ${required} and check that submodules do not also include their own ${required} dependency.`,
    ),
  );
  // The refused call leaves the marker of the first library in place.
  expect(Reflect.get(globalThis, coin.globalMarker)).toBe(`v${coin.version}`);
});

test('what the libraries offer, in order', () => {
  const members = (library: typeof QuendraLib) =>
    ['crypto', 'util', ''].map(group =>
      Object.keys(group ? Reflect.get(library, group) : library).join(' '),
    );
  const shared =
    'version versionGuard crypto encoding util errors Address Block MerkleBlock BlockHeader HDPrivateKey HDPublicKey Networks Opcode PrivateKey PublicKey Script Transaction URI Unit libraries';
  const crypto = 'BN ECDSA Hash Random Point Signature';
  const util = 'buffer js preconditions';
  expect(
    [QuendraLib, QuendraLibCash, QuendraLibDoge, QuendraLibLtc].map(members),
  ).toEqual([
    [crypto, util, shared.replace('Networks', 'Message Networks')],
    [crypto.replace('Hash', 'Schnorr Hash'), `${util} base32 convertBits`, shared],
    [crypto, util, `${shared} _HDKeyCache`],
    [crypto, util, shared],
  ]);
});

const {crypto, encoding} = QuendraLib;
const bytes = Uint8Array.of(0, 0, 1, 2);

test('bytes in their different forms', () => {
  expect(crypto.BN.fromBuffer(bytes)).toBe(258n);
  expect(new encoding.BufferReader(bytes).readReverse()).toEqual(
    Uint8Array.of(2, 1, 0, 0),
  );
  // Each leading zero byte becomes a "1"; the rest is 258 = 4 × 58 + 26, and the digits 4 and 26
  // are written "5" and "T".
  expect(new encoding.Base58(bytes).toString()).toBe('115T');
  expect(encoding.Base58.decode('115T')).toEqual(bytes);
  const checked = new encoding.Base58Check(bytes).toString();
  expect(encoding.Base58Check.decode(checked)).toEqual(bytes);
  // Another last letter changes the decoded bytes, so the checksum no longer fits.
  expect(() => encoding.Base58Check.decode(checked.replace(/.$/, '1'))).toThrow();
});

test('a keyed hash takes the data first', () => {
  const key = Uint8Array.of(7);
  // Node gets the key first; swapped arguments in the library would give another digest.
  expect(Buffer.from(crypto.Hash.sha256hmac(bytes, key)).toString('hex')).toBe(
    createHmac('sha256', key).update(bytes).digest('hex'),
  );
});
