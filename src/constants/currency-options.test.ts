/*
 * Checks the lists of chains, coins and tokens against the tables they are built from: icons,
 * picture files, supported currencies and token addresses. The counts are written out, so adding a
 * currency means changing them here too.
 */
import {existsSync} from 'node:fs';
import {join} from 'node:path';
import {suffixChainMap} from '@/constants/chain-suffixes';
import {CurrencyListIcons} from '@/constants/currency-icons';
import {
  type CurrencyOption,
  SupportedChainsOptions,
  SupportedCoinsOptions,
  SupportedCurrencyOptions,
  SupportedTokenOptions,
} from '@/constants/currency-options';
import {SUPPORTED_CURRENCIES} from '@/constants/supported-currencies';
import {NexoraSupportedTokenOptsByAddress} from '@/constants/token-options';

const nameOf = ({currencyAbbreviation, chain}: CurrencyOption) =>
  `${currencyAbbreviation} on ${chain}`;

const optionOf = (coin: string, chain: string) =>
  SupportedCurrencyOptions.find(
    option => option.currencyAbbreviation === coin && option.chain === chain,
  );

// Matic and the three chains with ether share priority 5, so their order here rests on the sort
// being stable.
test('offers the coins by their priority, before the tokens', () => {
  expect(SupportedCoinsOptions.map(nameOf)).toEqual([
    'btc on btc',
    'bch on bch',
    'eth on eth',
    'doge on doge',
    'matic on matic',
    'eth on arb',
    'eth on base',
    'eth on op',
    'ltc on ltc',
    'xrp on xrp',
  ]);
  expect(SupportedCurrencyOptions.slice(0, 10)).toEqual(SupportedCoinsOptions);
  expect(SupportedCurrencyOptions.filter(({isToken}) => isToken)).toEqual(
    SupportedTokenOptions,
  );
});

// The chains come in the order of their table and the currencies by priority, yet both give the
// same four.
test.each([
  ['chains', SupportedChainsOptions],
  ['currencies', SupportedCurrencyOptions],
])('offers shared wallets on the Bitcoin family alone among the %s', (_, options) => {
  const shared = options.filter(({hasMultisig}) => hasMultisig);
  expect(shared.map(({chain}) => chain)).toEqual(['btc', 'bch', 'doge', 'ltc']);
});

test.each([
  // coin   chain    name        chain's name  badge
  ['eth', 'eth', 'Ethereum', 'Ethereum', undefined],
  ['eth', 'arb', 'Ethereum', 'Arbitrum', CurrencyListIcons.arb],
  ['matic', 'matic', 'Polygon', 'Polygon', undefined],
  ['matic', 'eth', 'Matic Token', 'Ethereum', CurrencyListIcons.eth],
  ['usdc', 'op', 'USD Coin', 'Optimism', CurrencyListIcons.op],
])('%s on %s', (coin, chain, currencyName, chainName, badgeUri) => {
  expect(optionOf(coin, chain)).toMatchObject({currencyName, chainName});
  // Compared by identity, as icons are functions. A coin on its own chain must have no badge at
  // all.
  expect(optionOf(coin, chain)?.badgeUri).toBe(badgeUri);
});

test('offers each supported token once, with its address on its own chain', () => {
  // Widened to plain strings, because the chain of an option is typed as a string.
  const suffixes: Record<string, string> = suffixChainMap;
  const keys = SupportedTokenOptions.map(
    ({tokenAddress, chain}) => `${tokenAddress}_${suffixes[chain]}`,
  );
  // Both sides are sorted lists, not sets, so a token offered twice fails just like one left out.
  expect(keys.sort()).toEqual(Object.keys(NexoraSupportedTokenOptsByAddress).sort());
  for (const {currencyAbbreviation, tokenAddress, chain} of SupportedTokenOptions) {
    const token = NexoraSupportedTokenOptsByAddress[`${tokenAddress}_${suffixes[chain]}`];
    // The keys alone would still match if two tokens of a chain had swapped their addresses; the
    // symbol tells.
    expect(token?.symbol).toBe(currencyAbbreviation);
  }
});

test('shows both USD coins of Polygon alike, but keeps them apart', () => {
  const bridged = optionOf('usdc.e', 'matic');
  const native = optionOf('usdc', 'matic');
  expect(bridged?.img).toBe(native?.img);
  expect(bridged?.imgSrc).toEqual(native?.imgSrc);
  expect(bridged?.tokenAddress).not.toBe(native?.tokenAddress);
});

test('has an icon for every supported currency, and only for those that it draws', () => {
  expect(SUPPORTED_CURRENCIES.filter(key => !CurrencyListIcons[key])).toEqual([]);
  // Counts keys, not drawings: usdc alone brings six of the 45.
  expect(Object.keys(CurrencyListIcons)).toHaveLength(45);
  expect(CurrencyListIcons.usdt_e).toBeUndefined();
});

test('has the file of every picture', () => {
  const pictures = SupportedCurrencyOptions.flatMap(({imgSrc, badgeSrc}) => [
    imgSrc,
    badgeSrc ?? imgSrc,
  ]);
  // Expects the browser's form of a picture. A number would enter the set as false, which the last
  // check reports as missing.
  const files = new Set(
    pictures.map(picture => typeof picture === 'object' && picture.uri),
  );
  // One for each drawing. The pictures of arb, base and op get in only as badges of tokens, since
  // the coin on those chains is ether.
  expect(files.size).toBe(22);
  const isMissing = (file: string | false) =>
    !file || !existsSync(join(__dirname, '../../public', file));
  expect([...files].filter(isMissing)).toEqual([]);
});

test('gives every option an id that is new after each start', () => {
  const idsOf = (options: readonly {id: string}[]) => options.map(({id}) => id);
  const ids = idsOf([...SupportedCurrencyOptions, ...SupportedChainsOptions]);
  // A fresh module registry runs the module again, as a new start of the app does.
  jest.isolateModules(() => {
    const restarted: typeof import('@/constants/currency-options') = require('@/constants/currency-options');
    ids.push(...idsOf(restarted.SupportedCurrencyOptions));
  });
  // There are 39 currencies (10 coins and 29 tokens), 10 chains, and the 39 currencies of the
  // second start. Any id used twice makes the set smaller.
  expect(new Set(ids).size).toBe(39 + 10 + 39);
});
