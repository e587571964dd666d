import {ownValue} from '@/utils/own-value';

const strategies = {"44'": 'BIP44', "45'": 'BIP45', "48'": 'BIP48', "84'": 'BIP84'};

const networks = {
  "0'": 'livenet',
  "1'": 'testnet',
  "145'": 'livenet',
  "60'": 'livenet',
  "144'": 'livenet',
  "3'": 'livenet',
  "2'": 'livenet',
};

// Each coin's own type, that of all test networks, and Bitcoin's where older wallets used it.
const evmCoinTypes = ["60'", "0'", "1'"];
const coinTypes = {
  btc: ["0'", "1'"],
  bch: ["145'", "0'", "1'"],
  eth: evmCoinTypes,
  matic: evmCoinTypes,
  arb: evmCoinTypes,
  base: evmCoinTypes,
  op: evmCoinTypes,
  xrp: ["144'", "0'", "1'"],
  doge: ["3'", "1'"],
  ltc: ["2'", "1'"],
};

/** The steps of a path such as "m/44'/0'/0'", as they are written. */
export const parsePath = (
  path: string,
): {purpose?: string; coinCode?: string; account?: string} => {
  const [, purpose, coinCode, account] = path.split('/');
  return {purpose, coinCode, account};
};

/** "" when the path's purpose is none of ours. */
export const getDerivationStrategy = (path: string): string =>
  ownValue(strategies, parsePath(path).purpose ?? '') ?? '';

/** "" when no supported coin has the path's coin type. */
export const getNetworkName = (path: string): string => {
  const {purpose, coinCode} = parsePath(path);
  return purpose === "45'" ? 'livenet' : (ownValue(networks, coinCode ?? '') ?? '');
};

/** The account's number; nothing when the path has none or it isn't hardened. */
export const getAccount = (path: string): number | undefined => {
  const {purpose, account} = parsePath(path);
  if (purpose === "45'") return 0;
  // Looking back keeps the search quick in a long row of digits.
  const digits = /(?<!\d)(\d+)'/.exec(account ?? '')?.[1];
  return digits === undefined ? undefined : Number(digits);
};

export const isValidDerivationPathCoin = (path: string, coin: string): boolean =>
  path === "m/45'" ||
  (ownValue(coinTypes, coin)?.includes(parsePath(path).coinCode ?? '') ?? false);
