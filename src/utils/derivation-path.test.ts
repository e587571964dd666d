/*
 * Reads the strategy, network and account out of derivation paths and checks which coins accept
 * each path. The parts are judged separately, so a path can lack one and still yield the others.
 */
import {SUPPORTED_COINS} from '@/constants/supported-currencies';
import {
  getAccount,
  getDerivationStrategy,
  getNetworkName,
  isValidDerivationPathCoin,
} from '@/utils/derivation-path';

const evm = ['eth', 'matic', 'arb', 'base', 'op'];

// "m/49'/0'/0'" has no strategy here but still a network and an account. Apostrophes count:
// "m/44'/60'/7" has no account because its last part lacks one. A path with 1' as its second part,
// or "m/45'" alone, suits every coin.
test.each([
  // path           strategy network    account    coins
  ["m/44'/0'/0'", 'BIP44', 'livenet', 0, ['btc', 'bch', ...evm, 'xrp']],
  ["m/84'/1'/3'", 'BIP84', 'testnet', 3, SUPPORTED_COINS],
  ["m/48'/145'/12'", 'BIP48', 'livenet', 12, ['bch']],
  ["m/44'/60'/0'", 'BIP44', 'livenet', 0, evm],
  ["m/44'/144'/0'", 'BIP44', 'livenet', 0, ['xrp']],
  ["m/44'/3'/0'", 'BIP44', 'livenet', 0, ['doge']],
  ["m/44'/2'/0'", 'BIP44', 'livenet', 0, ['ltc']],
  ["m/45'", 'BIP45', 'livenet', 0, SUPPORTED_COINS],
  ["m/45'/0'/7'", 'BIP45', 'livenet', 0, ['btc', 'bch', ...evm, 'xrp']],
  ["m/49'/0'/0'", '', 'livenet', 0, ['btc', 'bch', ...evm, 'xrp']],
  ["m/44'/9'/0'", 'BIP44', '', 0, []],
  ["m/44'/60'/7", 'BIP44', 'livenet', undefined, evm],
  ["m/44'/60'", 'BIP44', 'livenet', undefined, evm],
  ["m/44/60/0'", '', '', 0, []],
  ['m/constructor/constructor', '', '', undefined, []],
  ['', '', '', undefined, []],
])('%s', (path, strategy, network, account, coins) => {
  expect(getDerivationStrategy(path)).toBe(strategy);
  expect(getNetworkName(path)).toBe(network);
  expect(getAccount(path)).toBe(account);
  // Filtering keeps the order of `SUPPORTED_COINS`, so the coins of a row must be listed in that
  // order.
  const valid = SUPPORTED_COINS.filter(coin => isValidDerivationPathCoin(path, coin));
  expect(valid).toEqual(coins);
});

test.each(['BTC', 'constructor'])('no path suits the coin %s', coin => {
  expect(isValidDerivationPathCoin("m/44'/0'/0'", coin)).toBe(false);
});

// The 131072 digits have no closing apostrophe, so there is no account. A pattern that tried again
// from each digit would take time that grows with the square of the length.
test('reads a long row of digits at once', () => {
  const begin = performance.now();
  expect(getAccount(`m/44'/0'/${'1'.repeat(2 ** 17)}`)).toBeUndefined();
  expect(performance.now() - begin).toBeLessThan(1000);
});
