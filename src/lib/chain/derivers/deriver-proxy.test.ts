/*
 * Checks DeriverProxy against known addresses and against itself: an account's private key, its
 * extended public key and the single public key must all lead to one address. Further tests cover
 * coins that share one extended key, address types, a key of the wrong network, unknown chain
 * codes and account paths. The master key is shared by the tests and only read.
 */
import {mnemonicToSeedSync} from '@scure/bip39';
import {QuendraLib} from '@/lib/chain/bitcoin/libraries';
import {DeriverProxy} from '@/lib/chain/derivers/deriver-proxy';

const Deriver = new DeriverProxy();
const master = QuendraLib.HDPrivateKey.fromSeed(
  mnemonicToSeedSync(`${'abandon '.repeat(11)}about`),
);

// The published first addresses of the standard test phrase.
test.each<[string, string]>([
  ['BTC', '1LqBGSKuX5yYUonjxT5qGfpUsXKYYWeabA'],
  ['BCH', 'qqyx49mu0kkn9ftfj6hje6g2wfer34yfnq5tahq3q6'],
  ['DOGE', 'DBus3bamQjgJULBJtYXpEzDWQRwF5iwxgC'],
  ['LTC', 'LUWPbpM43E2p7ZSh8cyTBEkvpHmr3cB8Ez'],
  ['XRP', 'rHsMGQEkVNJmpGWs8XUBoTBiAAbwxZN5v3'],
  ...['ETH', 'MATIC', 'ARB', 'BASE', 'OP'].map((chain): [string, string] => [
    chain,
    '0x9858EfFD232B4033E47d90003D41EC34EcaEda94',
  ]),
])('%s: the first address of an account', (chain, address) => {
  const account = master.deriveChild(Deriver.pathFor(chain, 'livenet'));
  const xPubKey = account.hdPublicKey.toString();
  // The account goes in as an object here and its public half as text below, so both forms of
  // extended key are covered.
  const derived = Deriver.derivePrivateKey(chain, 'livenet', account, 0, false);
  expect(derived).toMatchObject({address, path: 'm/0/0'});
  // XRP keys are written in upper case, so the texts are compared in lower case.
  expect(derived.privKey.toLowerCase()).toBe(
    account.deriveChild('m/0/0').privateKey.toString(),
  );
  expect(Deriver.getAddress(chain, 'livenet', derived.pubKey)).toBe(address);
  expect(Deriver.deriveAddress(chain, 'livenet', xPubKey, 0, false)).toBe(address);
  const change = Deriver.derivePrivateKeyWithPath(chain, 'livenet', account, 'm/1/3');
  expect(Deriver.deriveAddress(chain, 'livenet', xPubKey, 3, true)).toBe(change.address);
  expect(Deriver.deriveAddressWithPath(chain, 'livenet', xPubKey, 'm/1/3')).toBe(
    change.address,
  );
});

test('one key gives each coin its own address, whichever asked for it last', () => {
  const xPubKey = master.hdPublicKey.toString();
  const addressOn = (chain: string) =>
    Deriver.deriveAddress(chain, 'livenet', xPubKey, 0, false);
  // BTC and DOGE come a second time, after other coins have read the same key: six calls, four
  // different addresses.
  const chains = ['BTC', 'BCH', 'DOGE', 'LTC', 'BTC', 'DOGE'];
  const addresses = chains.map(addressOn);
  expect(new Set(addresses).size).toBe(4);
  expect(addresses[4]).toBe(addresses[0]);
  expect(addresses[5]).toBe(addresses[2]);
});

test.each([
  ['P2PKH', '1JaUQDVNRdhfNsVncGkXedaPSM5Gc54Hso'],
  ['P2WPKH', 'bc1qcr8te4kr609gcawutmrza0j4xv80jy8z306fyu'],
  ['witnesspubkeyhash', 'bc1qcr8te4kr609gcawutmrza0j4xv80jy8z306fyu'],
])('a key has another address of the type %s', (type, address) => {
  // The first key of BIP84.
  const pubKey = '0330d54fd0dd420a6e5f8d3624f5f3482cae350f79d5f0753bf5beef9c2d91af3c';
  const account = master.deriveChild("m/84'/0'/0'");
  const xPubKey = account.hdPublicKey.toString();
  expect(Deriver.getAddress('BTC', 'livenet', pubKey, type)).toBe(address);
  expect(Deriver.deriveAddress('BTC', 'livenet', xPubKey, 0, false, type)).toBe(address);
  expect(
    Deriver.derivePrivateKey('BTC', 'livenet', account, 0, false, type),
  ).toMatchObject({address, pubKey});
});

test('a key is for one network', () => {
  const xPubKey = master.hdPublicKey.toString();
  // The master key belongs to livenet, so reading its text for testnet must throw and not quietly
  // give an address.
  expect(() => Deriver.deriveAddress('BTC', 'testnet', xPubKey, 0, false)).toThrow(
    'for testnet',
  );
});

// "btc" fails because codes are matched in upper case, and "constructor" because the derivers are
// in a Map, which does not find the names that plain objects inherit.
test.each(['btc', 'constructor', 'DOT', ''])('knows no chain "%s"', chain => {
  expect(() => Deriver.getAddress(chain, 'livenet', '')).toThrow(`"${chain}"`);
});

// Where no account is given, the number is 0. With "constructor" as the network, BTC must fall to
// its default, m/44'/1'/, and not pick up the inherited property of that name.
test.each([
  ['btc', 'livenet', undefined, "m/44'/0'/0'"],
  ['BTC', 'mainnet', undefined, "m/44'/0'/0'"],
  ['BTC', 'testnet', 3, "m/44'/1'/3'"],
  ['BCH', 'livenet', 1, "m/44'/145'/1'"],
  ['BCH', 'mainnet', 0, "m/44'/145'/0'"],
  ['BCH', 'regtest', 0, "m/44'/1'/0'"],
  ['DOGE', 'testnet', 0, "m/44'/3'/0'"],
  ['MATIC', 'testnet', 0, "m/44'/60'/0'"],
  ['default', 'testnet', 2, "m/44'/1'/2'"],
  ['constructor', 'name', 0, "m/44'/1'/0'"],
  ['BTC', 'constructor', 0, "m/44'/1'/0'"],
])('the path of an account: %s on %s, %s', (chain, network, account, path) => {
  expect(Deriver.pathFor(chain, network, account)).toBe(path);
});
