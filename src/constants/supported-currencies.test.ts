/*
 * Checks the currency tables against values written out here, against the token and unit tables of
 * the chain library, and against the form that explorer addresses must have. Order and counts
 * follow from the order of the rows in the tables, so moving a row fails the first test. The unit
 * and explorer checks run over one merged list of coins and tokens and so take in new rows by
 * themselves.
 */
import {
  EVM_SUPPORTED_TOKENS_LENGTH,
  NexoraSupportedCoins,
  NexoraSupportedTokens,
  SUPPORTED_COINS,
  SUPPORTED_CURRENCIES,
  SUPPORTED_CURRENCIES_CHAINS,
} from '@/constants/supported-currencies';
import {NexoraSupportedTokenOptsByAddress} from '@/constants/token-options';
import {TOKEN_OPTS} from '@/lib/chain/constants/token-opts';
import {UNITS} from '@/lib/chain/constants/units';

const currencies = Object.entries({...NexoraSupportedCoins, ...NexoraSupportedTokens});

test('keeps the order in which screens list the currencies', () => {
  expect(SUPPORTED_CURRENCIES.join(' ')).toBe(
    'btc bch doge ltc eth matic arb base op xrp ' +
      'busd_e usdp_e usdc_e gusd_e dai_e wbtc_e shib_e ape_e euroc_e matic_e pyusd_e ' +
      'busd_m usdc.e_m usdc_m dai_m wbtc_m weth_m shib_m ape_m ' +
      'usdc_arb wbtc_arb usdt_arb weth_arb usdc_base weth_base ' +
      'usdc_op wbtc_op usdt_op weth_op',
  );
  // This holds while each coin's chain equals its key: "arb" has the coin "eth" but the chain
  // "arb".
  expect(SUPPORTED_CURRENCIES_CHAINS).toEqual(SUPPORTED_COINS);
  expect(EVM_SUPPORTED_TOKENS_LENGTH).toEqual({
    eth: 11,
    matic: 8,
    arb: 4,
    base: 2,
    op: 4,
  });
});

test('every token has the contract and the decimals that the chain library sends with', () => {
  const library: Record<string, (typeof TOKEN_OPTS)['ETH_TOKEN_OPTS']> = {
    eth: TOKEN_OPTS.ETH_TOKEN_OPTS,
    matic: TOKEN_OPTS.MATIC_TOKEN_OPTS,
    arb: TOKEN_OPTS.ARB_TOKEN_OPTS,
    base: TOKEN_OPTS.BASE_TOKEN_OPTS,
    op: TOKEN_OPTS.OP_TOKEN_OPTS,
  };
  // Only the library's side is put in lower case, so a capital letter in an address of the app's
  // table fails the test.
  const known = Object.entries(library).flatMap(([chain, table]) =>
    Object.values(table).map(({address, symbol, decimals}) =>
      [chain, address, symbol, decimals].join(' ').toLowerCase(),
    ),
  );
  for (const {chain, address, coin, unitInfo} of Object.values(NexoraSupportedTokens)) {
    expect(known).toContain([chain, address, coin, unitInfo.unitDecimals].join(' '));
  }
  // Sets leave out the order, which differs between the two tables. A token that is in just one of
  // them fails.
  expect(new Set(Object.keys(NexoraSupportedTokenOptsByAddress))).toEqual(
    new Set(Object.keys(NexoraSupportedTokens)),
  );
});

test('every currency is counted in the units of the chain library', () => {
  for (const [key, {unitInfo}] of currencies) {
    // Polygon's "usdc.e" is looked up as "usdc"; other codes stay as they are.
    const unit = UNITS[unitInfo.unitCode.replace('usdc.e', 'usdc')];
    // The key stands in both pairs so that a failure names the currency, even where no unit is
    // found.
    expect([key, unitInfo.unitToSatoshi]).toEqual([key, unit?.toSatoshis]);
    expect(unitInfo.unitToSatoshi).toBe(10 ** unitInfo.unitDecimals);
  }
});

test.each([
  // key   coin   fees    payment links on the test network, fee unit, its divisor
  ['btc', 'btc', 'btc', 'bitcoin', 'sat/byte', 1_000],
  ['bch', 'bch', 'bch', 'bchtest', 'sat/byte', 1_000],
  ['doge', 'doge', 'doge', 'dogecoin', 'sat/byte', 100_000_000],
  ['eth', 'eth', 'eth', 'ethereum', 'Gwei', 1_000_000_000],
  ['matic', 'matic', 'matic', 'matic', 'Gwei', 1_000_000_000],
  ['arb', 'eth', 'eth', 'arb', 'Gwei', 1_000_000_000],
  ['xrp', 'xrp', 'xrp', 'ripple', 'drops', 1_000_000],
])('%s', (key, coin, feeCurrency, scheme, feeUnit, feeUnitAmount) => {
  expect(NexoraSupportedCoins[key]).toMatchObject({
    coin,
    feeCurrency,
    img: expect.any(Function),
    properties: {isUtxo: feeUnit === 'sat/byte'},
    paymentInfo: {protocolPrefix: {testnet: scheme}},
    feeInfo: {feeUnit, feeUnitAmount},
  });
});

test('explorer addresses have no scheme and take a path', () => {
  for (const [, {paymentInfo}] of currencies) {
    expect(paymentInfo.blockExplorerUrls).toMatch(/^([^/]+\/)+$/);
    expect(paymentInfo.blockExplorerUrlsTestnet).toMatch(/^([^/]+\/)+$/);
  }
});
