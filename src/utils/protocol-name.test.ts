/*
 * Checks that letter case doesn't matter, that an empty chain gets the default names, and that an
 * inherited key such as "constructor" finds nothing.
 */
import {getProtocolName} from '@/utils/protocol-name';

test.each([
  ['btc', 'livenet', 'Mainnet'],
  ['ltc', 'testnet', 'Testnet4'],
  ['eth', 'Regtest', 'Regtest'],
  ['xrp', 'testnet', 'Testnet'],
  ['', 'livenet', 'Mainnet'],
  ['ETH', 'Livenet', 'Ethereum Mainnet'],
  ['eth', 'constructor', undefined],
])('%s on %s is called %s', (chain, network, expected) => {
  expect(getProtocolName(chain, network)).toBe(expected);
});
