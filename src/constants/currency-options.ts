/*
 * Builds the lists from which a user picks a chain or a currency. Small tables of names and
 * priorities are joined with icons, pictures and token addresses while the module loads, so a
 * missing icon or picture makes the import itself fail. Coins are sorted by priority and tokens
 * follow in the order in which they are written.
 */
import {type EvmChain, suffixChainMap} from '@/constants/chain-suffixes';
import {CurrencyListIcons} from '@/constants/currency-icons';
import {type CurrencyPicture, currencyPictures} from '@/constants/currency-pictures';
import type {CurrencyIcon} from '@/constants/currency-types';
import {findTokenOptions} from '@/constants/token-options';

export interface ChainOption {
  /** Only tells list rows apart: it is another one after every start. */
  id: string;
  /**
   * Draws the icon as a component, while `imgSrc` is the same picture as an image file.
   */
  img: CurrencyIcon;
  imgSrc: CurrencyPicture;
  /** Lower comes first. */
  priority: number;
  chainName: string;
  chain: string;
  /** Whether a wallet on this chain can be shared. */
  hasMultisig: boolean;
}

export interface CurrencyOption {
  /** Only tells list rows apart: it is another one after every start. */
  id: string;
  img: CurrencyIcon;
  imgSrc: CurrencyPicture;
  currencyName: string;
  /**
   * The symbol in lower case. It is not unique: eth stands for four options, so a currency is told
   * by symbol and chain together.
   */
  currencyAbbreviation: string;
  chain: string;
  chainName: string;
  /** Coins only, as is `hasMultisig`. */
  priority?: number;
  /**
   * Left out for xrp as well as for tokens, so undefined has to be read as no.
   */
  hasMultisig?: boolean;
  /** Tokens only, as are `tokenAddress` and `badgeSrc`. */
  isToken?: true;
  tokenAddress?: string;
  /** The chain's picture and icon, where the currency's own don't tell the chain. */
  badgeSrc?: CurrencyPicture;
  badgeUri?: CurrencyIcon;
}

type CoinOption = CurrencyOption & {priority: number};

/**
 * Serves two purposes: a row describes the chain and also names its coin. The order of the rows is
 * that of the list of chains, which is not sorted by priority.
 */
const chains = {
  btc: {chainName: 'Bitcoin', priority: 1, hasMultisig: true},
  bch: {chainName: 'Bitcoin Cash', priority: 2, hasMultisig: true},
  doge: {chainName: 'Dogecoin', priority: 4, hasMultisig: true},
  ltc: {chainName: 'Litecoin', priority: 6, hasMultisig: true},
  eth: {chainName: 'Ethereum', priority: 3, hasMultisig: false},
  xrp: {chainName: 'XRP', priority: 7, hasMultisig: false},
  matic: {chainName: 'Polygon', priority: 5, hasMultisig: false},
  arb: {chainName: 'Arbitrum', priority: 5, hasMultisig: false},
  base: {chainName: 'Base', priority: 5, hasMultisig: false},
  op: {chainName: 'Optimism', priority: 5, hasMultisig: false},
};
type Chain = keyof typeof chains;

const randomId = () => Math.random().toString();

/** The tables are fixed, so a gap in them is a mistake: it must show at the first start. */
const entryOf = <Value>(table: Readonly<Record<string, Value>>, key: string): Value => {
  // All the calls run at load. A token without a row among the icons, say usdt on eth, would stop
  // here with "usdt_e" in the message.
  const value = table[key];
  if (value === undefined) throw new Error(`Expected an icon or a picture for ${key}`);
  return value;
};
const iconOf = (currencyKey: string) => entryOf(CurrencyListIcons, currencyKey);
const pictureOf = (currency: string) => entryOf(currencyPictures, currency);

/**
 * Arb, base and op show their own icons here, whereas the coin options for them show that of
 * ether.
 */
export const SupportedChainsOptions: readonly ChainOption[] = Object.entries(chains).map(
  ([chain, own]) => ({
    id: randomId(),
    img: iconOf(chain),
    imgSrc: pictureOf(chain),
    chain,
    ...own,
  }),
);

/**
 * Name and icon come from the coin, priority and chain name from the chain. So ('arb', 'eth')
 * gives "Ethereum" on "Arbitrum" with priority 5 and the badge of arb. With one argument both are
 * the same, and spreading false adds no badge.
 */
const coinOption = (chain: Chain, coin: Chain = chain): CoinOption => ({
  id: randomId(),
  img: iconOf(coin),
  imgSrc: pictureOf(coin),
  priority: chains[chain].priority,
  currencyName: chains[coin].chainName,
  currencyAbbreviation: coin,
  chain,
  chainName: chains[chain].chainName,
  ...(coin !== chain && {badgeUri: iconOf(chain)}),
});

/**
 * The flag is set for the list as a whole and not read from the table of chains, so a change has
 * to be made in both places.
 */
export const SupportedUtxoCurrencyOptions: readonly CoinOption[] = [
  coinOption('btc'),
  coinOption('bch'),
  coinOption('doge'),
  coinOption('ltc'),
].map(option => ({...option, hasMultisig: true}));

/**
 * The order counts: matic, arb, base and op have equal priority and keep this sequence in the
 * sorted list.
 */
export const SupportedEvmCurrencyOptions: readonly CoinOption[] = [
  coinOption('eth'),
  coinOption('matic'),
  coinOption('arb', 'eth'),
  coinOption('base', 'eth'),
  coinOption('op', 'eth'),
].map(option => ({...option, hasMultisig: false}));

export const OtherSupportedCurrencyOptions: readonly CoinOption[] = [coinOption('xrp')];

/**
 * Icons are found by symbol and chain, pictures by symbol alone. ('USDC.e', 'usdc.e', 'matic')
 * looks up the icon 'usdc.e_m' and the picture 'usdc', as no drawing is named usdc.e. The address
 * is what sets it apart from the other USD coin of that chain.
 */
const tokenOption = (
  currencyName: string,
  symbol: string,
  chain: EvmChain,
): CurrencyOption => ({
  id: randomId(),
  img: iconOf(`${symbol}_${suffixChainMap[chain]}`),
  imgSrc: pictureOf(symbol === 'usdc.e' ? 'usdc' : symbol),
  currencyName,
  currencyAbbreviation: symbol,
  chain,
  chainName: chains[chain].chainName,
  isToken: true,
  tokenAddress: findTokenOptions(symbol, chain).address,
  badgeSrc: pictureOf(chain),
  badgeUri: iconOf(chain),
});

/**
 * A new row needs its key among the icons, a picture under its symbol and an entry in the token
 * options. The same token may be named differently from chain to chain, as usdc is.
 */
export const SupportedTokenOptions: readonly CurrencyOption[] = [
  tokenOption('USD Coin', 'usdc', 'eth'),
  tokenOption('Binance USD', 'busd', 'eth'),
  tokenOption('ApeCoin', 'ape', 'eth'),
  tokenOption('DAI', 'dai', 'eth'),
  tokenOption('Gemini Dollar', 'gusd', 'eth'),
  tokenOption('Pax Dollar', 'usdp', 'eth'),
  tokenOption('Euro Coin', 'euroc', 'eth'),
  tokenOption('Shiba Inu', 'shib', 'eth'),
  tokenOption('Wrapped Bitcoin', 'wbtc', 'eth'),
  tokenOption('PayPal USD', 'pyusd', 'eth'),
  tokenOption('USDC.e', 'usdc.e', 'matic'),
  tokenOption('USDC', 'usdc', 'matic'),
  tokenOption('ApeCoin', 'ape', 'matic'),
  tokenOption('Shiba Inu', 'shib', 'matic'),
  tokenOption('Binance USD', 'busd', 'matic'),
  tokenOption('DAI', 'dai', 'matic'),
  tokenOption('Wrapped Bitcoin', 'wbtc', 'matic'),
  tokenOption('Wrapped Ether', 'weth', 'matic'),
  tokenOption('Matic Token', 'matic', 'eth'),
  tokenOption('USD Coin', 'usdc', 'arb'),
  tokenOption('Wrapped Bitcoin', 'wbtc', 'arb'),
  tokenOption('Tether USD', 'usdt', 'arb'),
  tokenOption('Wrapped Ether', 'weth', 'arb'),
  tokenOption('USD Coin', 'usdc', 'base'),
  tokenOption('Wrapped Ether', 'weth', 'base'),
  tokenOption('USD Coin', 'usdc', 'op'),
  tokenOption('Wrapped Bitcoin', 'wbtc', 'op'),
  tokenOption('Tether USD', 'usdt', 'op'),
  tokenOption('Wrapped Ether', 'weth', 'op'),
];

/**
 * Sorts the new array made by the spreads, so the three lists above keep their own order.
 */
export const SupportedCoinsOptions: readonly CurrencyOption[] = [
  ...SupportedUtxoCurrencyOptions,
  ...SupportedEvmCurrencyOptions,
  ...OtherSupportedCurrencyOptions,
].sort((a, b) => a.priority - b.priority);

/**
 * The tokens have no priority, so they are appended after the sort and must not be put through it.
 */
export const SupportedCurrencyOptions: readonly CurrencyOption[] = [
  ...SupportedCoinsOptions,
  ...SupportedTokenOptions,
];
