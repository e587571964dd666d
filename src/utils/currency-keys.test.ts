/*
 * Checks how currency keys are built and read back. A coin's key is its name in lower case; a
 * token's adds a suffix for its chain, from which the chain can be found again. The display form
 * of a code is tested apart from the keys.
 */
import {
  NexoraSupportedTokens,
  SUPPORTED_CURRENCIES,
} from '@/constants/supported-currencies';
import {
  formatCurrencyAbbreviation,
  getChainFromTokenByAddressKey,
  getCurrencyAbbreviation,
  IsERCToken,
} from '@/utils/currency-keys';

// "matic" is a coin on its own chain and a token elsewhere. "arb" is a token even on "arb", whose
// own coin is ether.
test.each([
  // coin    chain    key            token
  ['BTC', 'BTC', 'btc', false],
  ['ETH', 'arb', 'eth', false],
  ['eth', 'matic', 'eth', false],
  ['matic', 'matic', 'matic', false],
  ['matic', 'eth', 'matic_e', true],
  ['arb', 'arb', 'arb_arb', true],
  ['USDC.e', 'matic', 'usdc.e_m', true],
  [
    '0xA0b86991c6218b36c1d19D4a2e9Eb0cE3606eB48',
    'eth',
    '0xa0b86991c6218b36c1d19d4a2e9eb0ce3606eb48_e',
    true,
  ],
])('%s on %s has the key %s', (coin, chain, key, isToken) => {
  expect(getCurrencyAbbreviation(coin, chain)).toBe(key);
  expect(IsERCToken(coin, chain)).toBe(isToken);
});

test('every supported token is found under its address and belongs to its chain', () => {
  for (const [key, {address = '', chain}] of Object.entries(NexoraSupportedTokens)) {
    expect(getCurrencyAbbreviation(address.toUpperCase(), chain)).toBe(key);
    expect(getChainFromTokenByAddressKey(key)).toBe(chain);
  }
});

// These keys all become "usdc_unknown", and a suffix that no chain has is read as "eth". Chains
// are matched by exact name, so "ETH" and the bare suffix "e" fall under this too.
test.each(['btc', 'xrp', 'ETH', 'e', 'constructor'])(
  'a token on %s, which has none, matches no currency',
  chain => {
    const key = getCurrencyAbbreviation('usdc', chain);
    expect(SUPPORTED_CURRENCIES).not.toContain(key);
    expect(getChainFromTokenByAddressKey(key)).toBe('eth');
  },
);

test.each(['usdc', 'usdc_', 'usdc_e1', '_e_42'])('%s is no token key', key => {
  expect(() => getChainFromTokenByAddressKey(key)).toThrow(`"${key}"`);
});

// An empty variant still keeps its dot, and whatever follows a second dot is dropped.
test.each([
  ['btc', 'BTC'],
  ['usdc.e', 'USDC.e'],
  ['USDC.E', 'USDC.e'],
  ['usdc.', 'USDC.'],
  ['a.b.c', 'A.b'],
])('%s is shown as %s', (code, expected) => {
  expect(formatCurrencyAbbreviation(code)).toBe(expected);
});
