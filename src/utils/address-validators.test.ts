/*
 * Runs both address checks over tables of samples, one test per row. The first table pairs an
 * address with a coin and a network, so a well-formed address must still fail under the wrong coin
 * or network. The second tells the two forms of Bitcoin Cash addresses apart, with and without the
 * URI scheme.
 */
import {CheckIfLegacyBCH, ValidateCoinAddress} from '@/utils/address-validators';

/**
 * The mix of upper and lower case is a checksum, so the letters must keep their case.
 */
const evmAddress = '0x5aAeb6053F3E94C9b9A09f33669435E7Ef1BeAed';
const cashAddress = 'qpm2qsznhks23z7629mms6s4cwef74vcwvy22gdx6a';

// The coin is looked up as written: "ETH" fails with the very address that passes for "eth".
test.each([
  ['bc1qw508d6qejxtdg4y5r3zarvary0c5xw7kv8f3t4', 'btc', 'livenet', true],
  ['bc1qw508d6qejxtdg4y5r3zarvary0c5xw7kv8f3t4', 'btc', 'testnet', false],
  ['bc1qw508d6qejxtdg4y5r3zarvary0c5xw7kv8f3t4', 'ltc', 'livenet', false],
  [cashAddress, 'bch', 'livenet', true],
  ['DH5yaieqoZN36fDVciNyRueRGvGLR3mr7L', 'doge', 'livenet', true],
  ['LM2WMpR1Rp6j3Sa59cMXMs1SPzj9eXpGc1', 'ltc', 'livenet', true],
  [evmAddress, 'eth', 'livenet', true],
  [evmAddress, 'matic', 'testnet', true],
  [evmAddress, 'arb', 'livenet', true],
  [evmAddress, 'base', 'livenet', true],
  [evmAddress, 'op', 'livenet', true],
  [evmAddress, 'xrp', 'livenet', false],
  ['rHb9CJAWyB4rj91VRWn96DkukG4bwdtyTh', 'xrp', 'livenet', true],
  [evmAddress, 'usdc', 'livenet', false],
  [evmAddress, 'ETH', 'livenet', false],
  ['', 'btc', 'livenet', false],
] as const)('%s is an address of %s on %s: %s', (address, coin, network, expected) => {
  expect(ValidateCoinAddress(address, coin, network)).toBe(expected);
});

test.each([
  ['1BpEi6DfDAUFd7GtittLSdBeYJvcoaVggu', true],
  ['bitcoincash:1BpEi6DfDAUFd7GtittLSdBeYJvcoaVggu?amount=1', true],
  [cashAddress, false],
  [`bitcoincash:${cashAddress}`, false],
])('%s is in the older form of Bitcoin Cash: %s', (text, expected) => {
  expect(CheckIfLegacyBCH(text)).toBe(expected);
});
