/*
 * Checks what the getters answer for coins, tokens and unknown names. Names and units come from
 * effects, so these are called with an unused dispatch and a small fixed state; the other getters
 * read only the app's tables and are called directly.
 */
import {EVM_BLOCKCHAIN_EXPLORERS} from '@/constants/config';
import type {RootState} from '@/store/root-state';
import {
  GetBlockExplorerUrl,
  GetName,
  GetPrecision,
  GetProtocolPrefix,
  IsCustomERCToken,
  IsEVMCoin,
  IsSegwitCoin,
  IsUtxoCoin,
  isSingleAddressChain,
} from '@/utils/currency-getters';

/**
 * This token is in the app's own tables, `own` is in both the user's tokens and the list, and
 * `listed` is in the list alone. Together they show which source wins.
 */
const usdc = '0xA0b86991c6218b36c1d19D4a2e9Eb0cE3606eB48';
const own = '0x1111111111111111111111111111111111111111';
const listed = '0x2222222222222222222222222222222222222222';
const row = (name: string, unitDecimals: number) => ({name, unitInfo: {unitDecimals}});

/**
 * `JSON.parse` returns `any`, which lets a state with nothing but the two token tables pass as a
 * `RootState`.
 */
const state: RootState = JSON.parse(
  JSON.stringify({
    WALLET: {
      tokenDataByAddress: {
        [`${usdc.toLowerCase()}_e`]: row('False Dollar', 18),
        [`${own}_e`]: row('Of the list', 8),
        [`${listed}_e`]: row('Listed', 4),
      },
      customTokenDataByAddress: {[`${own}_e`]: row('Of the user', 3)},
    },
  }),
);
const getState = () => state;

// A token address replaces the coin in the key, so "tok" itself is never looked up. Ether's name
// depends on the chain but its units do not, hence no name and yet 18 decimals on "matic". The
// listed token is stored under "_e" and is not found from "matic". "constructor" would be found on
// any plain object if inherited properties counted.
test.each([
  ['btc', 'btc', undefined, 'Bitcoin', 8],
  ['eth', 'eth', undefined, 'Ethereum', 18],
  ['eth', 'arb', undefined, 'Ethereum', 18],
  ['eth', 'matic', undefined, undefined, 18],
  ['usdc', 'eth', usdc, 'USD Coin', 6],
  ['tok', 'eth', own, 'Of the user', 3],
  ['tok', 'eth', listed, 'Listed', 4],
  ['tok', 'matic', listed, undefined, undefined],
  ['constructor', 'constructor', undefined, undefined, undefined],
])('%s on %s with the token address %s is %s with %s decimals', (...given) => {
  const [coin, chain, tokenAddress, name, decimals] = given;
  expect(GetName(coin, chain, tokenAddress)(jest.fn(), getState)).toBe(name);
  const units = GetPrecision(coin, chain, tokenAddress)(jest.fn(), getState);
  expect(units?.unitDecimals).toBe(decimals);
});

// Without a network the getter takes "livenet". A token key such as "usdc_e" has no row among the
// coins, so it has no prefix.
test.each([
  [undefined, 'bch', 'bitcoincash'],
  ['testnet', 'bch', 'bchtest'],
  ['testnet', 'usdc_e', undefined],
] as const)('payment URIs on %s of %s begin with %s', (network, coin, prefix) => {
  expect(GetProtocolPrefix(network, coin)).toBe(prefix);
});

// Every network but "livenet" gets the testnet explorer, "regtest" too.
test.each([
  [undefined, EVM_BLOCKCHAIN_EXPLORERS.eth.livenet],
  ['testnet', EVM_BLOCKCHAIN_EXPLORERS.eth.testnet],
  ['regtest', EVM_BLOCKCHAIN_EXPLORERS.eth.testnet],
] as const)('the explorer of %s is %s', (network, explorer) => {
  expect(GetBlockExplorerUrl(network, 'eth')).toBe(explorer);
});

test.each([
  // coin  UTXO  EVM    SegWit
  ['BTC', true, false, true],
  ['ltc', true, false, true],
  ['bch', true, false, false],
  ['op', false, true, false],
  ['xrp', false, false, false],
  ['usdc', false, false, false],
])('the class of %s', (coin, isUtxo, isEvm, isSegwit) => {
  expect([IsUtxoCoin(coin), IsEVMCoin(coin), IsSegwitCoin(coin)]).toEqual([
    isUtxo,
    isEvm,
    isSegwit,
  ]);
});

test.each([
  [undefined, false],
  [usdc, false],
  [own, true],
])('the token %s is not one of the app: %s', (address, isCustom) => {
  expect(IsCustomERCToken(address, 'eth')).toBe(isCustom);
});

// A token is no chain, so "usdc" gives `undefined` and not `false`.
test('accounts have one address', () => {
  expect(['btc', 'eth', 'xrp', 'usdc'].map(isSingleAddressChain)).toEqual([
    false,
    true,
    true,
    undefined,
  ]);
});
