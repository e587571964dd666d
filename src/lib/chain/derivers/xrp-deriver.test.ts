/*
 * Checks XrpDeriver against a published address and against two other libraries, one deriving the
 * keys and one the addresses. The first two tests follow both branches of one account, given as
 * extended texts; the last feeds a single public key in several forms.
 */
import {bytesToHex} from '@noble/hashes/utils.js';
import {HDKey} from '@scure/bip32';
import {mnemonicToSeedSync} from '@scure/bip39';
import {deriveAddress} from 'ripple-keypairs';
import {QuendraLib} from '@/lib/chain/bitcoin/libraries';
import {XrpDeriver} from '@/lib/chain/derivers/xrp-deriver';

const deriver = new XrpDeriver();
const phrase = `${'abandon '.repeat(11)}about`;
const account = HDKey.fromMasterSeed(mnemonicToSeedSync(phrase)).derive("m/44'/144'/0'");
const {privateExtendedKey, publicExtendedKey} = account;

test('the first address of the published test phrase', () => {
  const address = 'rHsMGQEkVNJmpGWs8XUBoTBiAAbwxZN5v3';
  expect(deriver.deriveAddress('livenet', publicExtendedKey, 0, false)).toBe(address);
  // The keys are texts in upper case: 64 digits for the private key and 66 for the compressed
  // public key, which begins with 02 or 03.
  expect(deriver.derivePrivateKey('livenet', privateExtendedKey, 0, false)).toEqual({
    address,
    privKey: expect.stringMatching(/^[0-9A-F]{64}$/),
    pubKey: expect.stringMatching(/^0[23][0-9A-F]{64}$/),
    path: 'm/0/0',
  });
});

test.each([
  [0, /^[^0]/],
  // Its private key begins with a zero byte, which the text must keep.
  [108, /^00/],
])('the key %i on the branch for change', (index, start) => {
  const {privateKey, publicKey} = account.derive(`m/1/${index}`);
  const upperHex = (bytes: Uint8Array | null) =>
    bytesToHex(bytes ?? new Uint8Array()).toUpperCase();
  const privKey = upperHex(privateKey);
  // Makes sure that the index still leads to the kind of key that the row is about.
  expect(privKey).toMatch(start);

  const pubKey = upperHex(publicKey);
  const address = deriveAddress(pubKey);
  const path = `m/1/${index}`;
  const key = deriver.derivePrivateKey('livenet', privateExtendedKey, index, true);
  expect(key).toEqual({address, privKey, pubKey, path});
  expect(deriver.deriveAddress('livenet', publicExtendedKey, index, true)).toBe(address);
});

test('a key has one address, in whatever form and on whatever network it comes', () => {
  const {publicKey} = new QuendraLib.HDPublicKey(publicExtendedKey, 'livenet');
  // The expected address comes from the compressed text, and the uncompressed form below must lead
  // to it too.
  const address = deriveAddress(publicKey.toString());
  const uncompressed = publicKey.curvePoint.toHex(false);
  for (const key of [
    publicKey,
    publicKey.toBuffer(),
    publicKey.toString(),
    uncompressed,
  ]) {
    // The key was read for livenet; asking for testnet must change nothing.
    expect(deriver.getAddress('testnet', key)).toBe(address);
  }
});
