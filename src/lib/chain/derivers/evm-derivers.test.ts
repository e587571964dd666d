/*
 * Compares EthDeriver with two other libraries, one for the key tree and one for the address. The
 * table holds keys in which some number begins with a zero byte, because such a byte is easily
 * lost when bytes become a number and are written again. Two more tests cover a key used across
 * networks and the filling up of short numbers.
 */
import {HDKey} from '@scure/bip32';
import {privateKeyToAccount} from 'viem/accounts';
import {QuendraLib} from '@/lib/chain/bitcoin/libraries';
import {EthDeriver} from '@/lib/chain/derivers/evm-derivers';

const deriver = new EthDeriver();
const account = HDKey.fromMasterSeed(new Uint8Array(32)).derive("m/44'/60'/0'");
const hex = (bytes: Uint8Array | null): string =>
  Buffer.from(bytes ?? []).toString('hex');

test.each([
  // What begins with a zero byte there, and where it stands in the uncompressed public key.
  [0, true, 'nothing', undefined],
  [262, false, 'the private key', undefined],
  [328, false, 'x', 4],
  [258, false, 'y', 68],
])('the key %i (change: %s) with a leading zero in %s', (index, isChange, _zero, at) => {
  const path = `m/${isChange ? 1 : 0}/${index}`;
  const child = account.derive(path);
  const privKey = hex(child.privateKey);
  const pubKey = hex(child.publicKey);
  // Another library's address.
  const {address, publicKey} = privateKeyToAccount(`0x${privKey}`);
  // In the hex text "0x04" takes the first 4 characters and x the next 64, so x begins at 4 and y
  // at 68.
  if (at) expect(publicKey.slice(at, at + 2)).toBe('00');

  const {privateExtendedKey, publicExtendedKey} = account;
  expect(
    deriver.derivePrivateKey('livenet', privateExtendedKey, index, isChange),
  ).toEqual({address, privKey, pubKey, path});
  expect(deriver.deriveAddress('livenet', publicExtendedKey, index, isChange)).toBe(
    address,
  );
  expect(deriver.getAddress('livenet', pubKey)).toBe(address);
  // slice(2) drops the "0x"; the buffer is the uncompressed key of 65 bytes, while pubKey above is
  // compressed.
  expect(deriver.addressFromPublicKeyBuffer(Buffer.from(publicKey.slice(2), 'hex'))).toBe(
    address,
  );
});

test('the account key of the main network gives the same address on a test network', () => {
  const key = new QuendraLib.HDPrivateKey(account.privateExtendedKey);
  // Passed as a key object and not as text, the livenet key is accepted for testnet too.
  expect(deriver.derivePrivateKey('testnet', key, 0, false)).toEqual(
    deriver.derivePrivateKey('livenet', key, 0, false),
  );
});

test('short numbers are filled up to 32 bytes, longer ones are no keys', () => {
  // The filling goes in front: 60 zeros and then 0102, 64 digits in all.
  expect(hex(deriver.padTo32(Uint8Array.of(1, 2)))).toBe('0102'.padStart(64, '0'));
  expect(hex(deriver.padTo32(new Uint8Array(32).fill(7)))).toBe('07'.repeat(32));
  expect(() => deriver.padTo32(new Uint8Array(33))).toThrow('invalid key length: 33');
});
