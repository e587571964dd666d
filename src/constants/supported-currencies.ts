/*
 * Builds the tables of supported coins and tokens, and from them the lists of keys that fix what
 * is supported and in what order. A few builders fill in what a family has in common: `utxoCoin`
 * and `evmCoin` make coins, `tokensOn` makes the tokens of one chain, and all of them draw on the
 * same helpers for units and payments. Everything is computed once, as the module loads, so
 * run-time settings must be in place before then. Coins are keyed by chain and tokens by address
 * and chain suffix, while the exported token lists go by symbol.
 */
import {type EvmChain, suffixChainMap} from '@/constants/chain-suffixes';
import {BASE_QWS_URL, EVM_BLOCKCHAIN_EXPLORERS} from '@/constants/config';
import type {Network} from '@/constants/constants';
import {CurrencyListIcons} from '@/constants/currency-icons';
import type {SupportedCurrencyInfo} from '@/constants/currency-types';
import {setting} from '@/constants/settings';
import {findTokenOptions} from '@/constants/token-options';

type Currencies = Readonly<Record<string, SupportedCurrencyInfo>>;
type FeeInfo = SupportedCurrencyInfo['feeInfo'];
type Explorers = readonly [livenet: string, testnet: string];

/**
 * The factor is read from text such as "1e8", so 8 decimals give 100,000,000 units to the coin and
 * 6 decimals give 1,000,000.
 */
const unitInfo = (unitName: string, unitDecimals: number, unitCode: string) => ({
  unitName,
  unitToSatoshi: Number(`1e${unitDecimals}`),
  unitDecimals,
  unitCode,
});

/**
 * A single prefix is used for all three networks; a coin whose prefix differs by network, such as
 * "bch", passes a record instead. `rateCode` is separate from the currency's own code because a
 * token may take its rate from another currency.
 */
const paymentInfo = (
  paymentCode: string,
  protocolPrefix: string | Record<Network, string>,
  rateCode: string,
  [blockExplorerUrls, blockExplorerUrlsTestnet]: Explorers,
) => ({
  paymentCode,
  protocolPrefix:
    typeof protocolPrefix === 'string'
      ? {livenet: protocolPrefix, testnet: protocolPrefix, regtest: protocolPrefix}
      : protocolPrefix,
  ratesApi: `${BASE_QWS_URL}/v3/fiatrates/${rateCode}`,
  blockExplorerUrls,
  blockExplorerUrlsTestnet,
});

/**
 * With one colour given, all three fields are the same. The gradient takes the background colour,
 * not the coin colour, where the two differ.
 */
const theme = (coinColor: string, backgroundColor = coinColor) => ({
  coinColor,
  backgroundColor,
  gradientBackgroundColor: backgroundColor,
});

const companyExplorers = (coin: string): Explorers => {
  const host = setting('EXPO_PUBLIC_NEXORA_EXPLORER_HOST');
  const explorer = `${host}/trelvo/#/${coin.toUpperCase()}`;
  return [`${explorer}/mainnet/`, `${explorer}/testnet/`];
};

interface UtxoCoin {
  name: string;
  protocolPrefix: string | Record<Network, string>;
  /** The company's own, if not given. */
  explorers?: Explorers;
  /**
   * Fields given here replace the defaults one by one, and the rest stay: Litecoin changes the
   * block time to 2.5 and keeps "sat/byte" and 1000.
   */
  feeInfo?: Partial<FeeInfo>;
  theme: SupportedCurrencyInfo['theme'];
}

/**
 * The one code serves as chain, coin, fee currency, unit code and rate code, and in capitals as
 * the unit's name. `own.feeInfo` is spread after the defaults; placed before them it would have no
 * effect.
 */
const utxoCoin = (coin: string, own: UtxoCoin): SupportedCurrencyInfo => ({
  name: own.name,
  chain: coin,
  coin,
  feeCurrency: coin,
  img: CurrencyListIcons[coin],
  unitInfo: unitInfo(coin.toUpperCase(), 8, coin),
  properties: {
    hasMultiSig: true,
    hasMultiSend: true,
    isUtxo: true,
    isERCToken: false,
    isStableCoin: false,
    singleAddress: false,
  },
  paymentInfo: paymentInfo(
    'BIP73',
    own.protocolPrefix,
    coin,
    own.explorers ?? companyExplorers(coin),
  ),
  feeInfo: {
    feeUnit: 'sat/byte',
    feeUnitAmount: 1000,
    blockTime: 10,
    maxMerchantFee: 'normal',
    ...own.feeInfo,
  },
  theme: own.theme,
});

/**
 * The order of the keys here is the order in which screens list these coins.
 */
export const NexoraSupportedUtxoCoins: Currencies = {
  btc: utxoCoin('btc', {
    name: 'Bitcoin',
    protocolPrefix: 'bitcoin',
    feeInfo: {maxMerchantFee: 'urgent'},
    theme: theme('#f7931a', '#f7921a'),
  }),
  bch: utxoCoin('bch', {
    name: 'Bitcoin Cash',
    protocolPrefix: {livenet: 'bitcoincash', testnet: 'bchtest', regtest: 'bchreg'},
    theme: theme('#2fcf6e'),
  }),
  doge: utxoCoin('doge', {
    name: 'Dogecoin',
    protocolPrefix: 'dogecoin',
    explorers: [
      `${setting('EXPO_PUBLIC_DOGECOIN_EXPLORER_HOST')}/`,
      `${setting('EXPO_PUBLIC_DOGECOIN_TEST_EXPLORER_HOST')}/`,
    ],
    feeInfo: {feeUnitAmount: 100_000_000},
    theme: theme('#d8c172'),
  }),
  ltc: utxoCoin('ltc', {
    name: 'Litecoin',
    protocolPrefix: 'litecoin',
    feeInfo: {blockTime: 2.5},
    theme: theme('#A6A9AA'),
  }),
};

// What the coin and the tokens of an EVM chain have in common.
const evmFeeInfo: FeeInfo = {
  feeUnit: 'Gwei',
  feeUnitAmount: 1_000_000_000,
  blockTime: 0.2,
  maxMerchantFee: 'urgent',
};
/**
 * Also the fee currency of the chain's tokens: sending USDC on "arb" is paid for in "eth", on
 * "matic" in "matic".
 */
const evmCoinOf = (chain: EvmChain) => (chain === 'matic' ? 'matic' : 'eth');
/**
 * Payment links use the chain's key as their scheme, except that "eth" becomes "ethereum". Coins
 * and tokens of a chain share explorers and scheme and differ in payment code and rate code.
 */
const evmPaymentInfo = (chain: EvmChain, paymentCode: string, rateCode: string) => {
  const {livenet, testnet} = EVM_BLOCKCHAIN_EXPLORERS[chain];
  const scheme = chain === 'eth' ? 'ethereum' : chain;
  return paymentInfo(paymentCode, scheme, rateCode, [livenet, testnet]);
};

/**
 * Chain and coin part ways here. For "arb", the chain, unit code, icon and rate code are "arb",
 * but coin and fee currency are "eth", so `coin` alone does not tell the layers from Ethereum.
 */
const evmCoin = (
  chain: EvmChain,
  name: string,
  unitName: string,
  color: string,
): SupportedCurrencyInfo => ({
  name,
  chain,
  coin: evmCoinOf(chain),
  feeCurrency: evmCoinOf(chain),
  img: CurrencyListIcons[chain],
  unitInfo: unitInfo(unitName, 18, chain),
  properties: {
    hasMultiSig: true,
    hasMultiSend: false,
    isUtxo: false,
    isERCToken: false,
    isStableCoin: false,
    singleAddress: true,
  },
  paymentInfo: evmPaymentInfo(chain, 'EIP681', chain),
  feeInfo: evmFeeInfo,
  theme: theme(color),
});

/** By chain: the coin of "arb", "base" and "op" is "eth". */
export const NexoraSupportedEvmCoins: Currencies = {
  eth: evmCoin('eth', 'Ethereum', 'ETH', '#6b71d6'),
  matic: evmCoin('matic', 'Polygon', 'Matic', '#8247e5'),
  arb: evmCoin('arb', 'Arbitrum', 'Arbitrum', '#12AAFF'),
  base: evmCoin('base', 'Base', 'Base', '#1B4ADD'),
  op: evmCoin('op', 'Optimism', 'Optimism', '#FF0420'),
};

/**
 * Written out in full because XRP fits neither builder: it has no UTXOs, counts 6 decimals and has
 * no multi-signature wallets.
 */
export const OtherNexoraSupportedCoins: Currencies = {
  xrp: {
    name: 'XRP',
    chain: 'xrp',
    coin: 'xrp',
    feeCurrency: 'xrp',
    img: CurrencyListIcons.xrp,
    unitInfo: unitInfo('XRP', 6, 'xrp'),
    properties: {
      hasMultiSig: false,
      hasMultiSend: false,
      isUtxo: false,
      isERCToken: false,
      isStableCoin: false,
      singleAddress: true,
    },
    paymentInfo: paymentInfo('BIP73', 'ripple', 'xrp', [
      `${setting('EXPO_PUBLIC_XRP_EXPLORER_HOST')}/`,
      `${setting('EXPO_PUBLIC_XRP_TEST_EXPLORER_HOST')}/explorer/`,
    ]),
    feeInfo: {
      feeUnit: 'drops',
      feeUnitAmount: 1_000_000,
      blockTime: 0.05,
      maxMerchantFee: 'normal',
    },
    theme: theme('#000000', '#565d6d'),
  },
};

/**
 * The order of the spreads puts the UTXO coins first, then the EVM coins, then XRP;
 * `SUPPORTED_COINS` takes its order from here.
 */
export const NexoraSupportedCoins: Currencies = {
  ...NexoraSupportedUtxoCoins,
  ...NexoraSupportedEvmCoins,
  ...OtherNexoraSupportedCoins,
};

type TokenRow = readonly [
  /** The token's symbol as it is shown; in lower case it is the currency code. */
  unitName: string,
  /** Some tokens go by the price of another one. */
  rateCode: string,
  /** Currencies that follow another one's price have no chart of their own. */
  isStableCoin: boolean,
  own?: {name?: string; isCustom?: false},
];

/** Address, decimals and, unless the row has another, the name come from the token options. */
const tokensOn = (chain: EvmChain, rows: readonly TokenRow[]): Currencies =>
  Object.fromEntries(
    rows.map(([unitName, rateCode, isStableCoin, {name, ...custom} = {}]) => {
      // Must equal the symbol in the token options exactly: "USDC.e" becomes "usdc.e", which is
      // another token than "usdc".
      const coin = unitName.toLowerCase();
      // Throws if the options have no such symbol on this chain, so a row without its counterpart
      // there keeps the whole module from loading.
      const token = findTokenOptions(coin, chain);
      // The row's `name` is taken out beforehand, so `custom` holds at most `isCustom`. Rows
      // without it leave that property absent, not false. Tokens get neither an icon nor a theme
      // here.
      const info: SupportedCurrencyInfo = {
        name: name ?? token.name,
        chain,
        coin,
        feeCurrency: evmCoinOf(chain),
        address: token.address,
        unitInfo: unitInfo(unitName, token.decimals, coin),
        properties: {
          hasMultiSig: false,
          hasMultiSend: false,
          isUtxo: false,
          isERCToken: true,
          isStableCoin,
          singleAddress: true,
          ...custom,
        },
        paymentInfo: evmPaymentInfo(chain, 'EIP681b', rateCode),
        feeInfo: evmFeeInfo,
      };
      // The suffix keeps apart tokens that have the same address on several chains: WETH is at the
      // same address on "base" and "op", and without it one would overwrite the other when the
      // tables are merged.
      return [`${token.address}_${suffixChainMap[chain]}`, info];
    }),
  );

/**
 * WBTC takes the rate of "btc", and MATIC, a token on this chain, that of "matic_e".
 */
export const NexoraSupportedEthereumTokens = tokensOn('eth', [
  ['BUSD', 'busd', true],
  ['USDP', 'usdp', true],
  ['USDC', 'usdc', true],
  ['GUSD', 'gusd', true],
  ['DAI', 'gusd', true],
  ['WBTC', 'btc', true],
  ['SHIB', 'shib', false, {isCustom: false}],
  ['APE', 'ape', false, {isCustom: false}],
  ['EUROC', 'euroc', true, {isCustom: false}],
  ['MATIC', 'matic_e', false, {isCustom: false}],
  ['PYUSD', 'pyusd_e', true],
]);

/**
 * USDC.e and USDC are two contracts with codes of their own, but both take the rate "usdc_m".
 */
export const NexoraSupportedMaticTokens = tokensOn('matic', [
  ['BUSD', 'busd_m', true],
  ['USDC.e', 'usdc_m', true],
  ['USDC', 'usdc_m', true],
  ['DAI', 'dai_m', true],
  ['WBTC', 'wbtc_m', true],
  ['WETH', 'weth_m', true],
  ['SHIB', 'shib_m', false, {isCustom: false}],
  ['APE', 'ape_m', false, {isCustom: false}],
]);

/**
 * USDC and USDT name themselves here because the token options for this chain have just the symbol
 * as their name. WBTC and WETH take the rates of the tokens on "matic".
 */
export const NexoraSupportedArbTokens = tokensOn('arb', [
  ['USDC', 'usdc_arb', true, {name: 'USD Coin'}],
  ['WBTC', 'wbtc_m', true],
  ['USDT', 'usdt_arb', true, {name: 'Tether USD'}],
  ['WETH', 'weth_m', true],
]);

export const NexoraSupportedBaseTokens = tokensOn('base', [
  ['USDC', 'usdc_base', true, {name: 'USD Coin'}],
  ['WETH', 'weth_m', true],
]);

export const NexoraSupportedOpTokens = tokensOn('op', [
  ['USDC', 'usdc_op', true, {name: 'USD Coin'}],
  ['WBTC', 'wbtc_m', true],
  ['USDT', 'usdt_op', true, {name: 'Tether USD'}],
  ['WETH', 'weth_m', true],
]);

/** By contract address, "_" and the suffix of the chain. */
export const NexoraSupportedTokens: Currencies = {
  ...NexoraSupportedEthereumTokens,
  ...NexoraSupportedMaticTokens,
  ...NexoraSupportedArbTokens,
  ...NexoraSupportedBaseTokens,
  ...NexoraSupportedOpTokens,
};

export const SUPPORTED_UTXO_COINS: readonly string[] = Object.keys(
  NexoraSupportedUtxoCoins,
);
export const SUPPORTED_EVM_COINS: readonly string[] = Object.keys(
  NexoraSupportedEvmCoins,
);
/**
 * String keys keep the order in which they were added, so this list follows the spreads above.
 */
export const SUPPORTED_COINS: readonly string[] = Object.keys(NexoraSupportedCoins);

// The lists of tokens go by symbol ("usdc_e"), not by address as the tables do.
const symbolKeys = (chain: EvmChain, tokens: Currencies): readonly string[] =>
  Object.values(tokens).map(({coin}) => `${coin}_${suffixChainMap[chain]}`);

/**
 * These keys, such as "busd_e", don't work as an index into `NexoraSupportedTokens`, whose keys
 * begin with the contract address.
 */
export const SUPPORTED_ETHEREUM_TOKENS = symbolKeys('eth', NexoraSupportedEthereumTokens);
export const SUPPORTED_MATIC_TOKENS = symbolKeys('matic', NexoraSupportedMaticTokens);
export const SUPPORTED_ARB_TOKENS = symbolKeys('arb', NexoraSupportedArbTokens);
export const SUPPORTED_BASE_TOKENS = symbolKeys('base', NexoraSupportedBaseTokens);
export const SUPPORTED_OP_TOKENS = symbolKeys('op', NexoraSupportedOpTokens);
export const SUPPORTED_TOKENS: readonly string[] = [
  ...SUPPORTED_ETHEREUM_TOKENS,
  ...SUPPORTED_MATIC_TOKENS,
  ...SUPPORTED_ARB_TOKENS,
  ...SUPPORTED_BASE_TOKENS,
  ...SUPPORTED_OP_TOKENS,
];

/**
 * Coins come before all tokens, and the tokens follow chain by chain; screens list the currencies
 * in this order.
 */
export const SUPPORTED_CURRENCIES: readonly string[] = [
  ...SUPPORTED_COINS,
  ...SUPPORTED_TOKENS,
];
/**
 * Goes by `chain`, since `coin` would fold "arb", "base" and "op" into "eth".
 */
export const SUPPORTED_CURRENCIES_CHAINS: readonly string[] = [
  ...new Set(Object.values(NexoraSupportedCoins).map(({chain}) => chain)),
];

/**
 * Counted from the lists, so a new token row changes the number by itself.
 */
export const EVM_SUPPORTED_TOKENS_LENGTH: Readonly<Record<EvmChain, number>> = {
  eth: SUPPORTED_ETHEREUM_TOKENS.length,
  matic: SUPPORTED_MATIC_TOKENS.length,
  arb: SUPPORTED_ARB_TOKENS.length,
  base: SUPPORTED_BASE_TOKENS.length,
  op: SUPPORTED_OP_TOKENS.length,
};
