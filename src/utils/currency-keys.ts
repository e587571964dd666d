import {suffixChainMap} from '@/constants/chain-suffixes';
import {isL2NoSideChainNetwork} from '@/utils/evm-chains';
import {ownValue} from '@/utils/own-value';

/** Whether a currency is a token on its chain. Ether is none anywhere. */
export const IsERCToken = (coin: string, chain: string): boolean => {
  const [currency, onChain] = [coin.toLowerCase(), chain.toLowerCase()];
  return currency === onChain
    ? isL2NoSideChainNetwork(onChain) // Their own coin is ether, so "arb" is a token.
    : currency !== 'eth';
};

/** The key of a token, by its symbol or contract address: "usdc_e". */
export const addTokenChainSuffix = (symbolOrAddress: string, chain: string): string =>
  // Where there are no tokens, the key must match nothing, yet end as every token key does.
  `${symbolOrAddress.toLowerCase()}_${ownValue(suffixChainMap, chain) ?? 'unknown'}`;

/** The key under which tables, rates and icons hold a currency. */
export const getCurrencyAbbreviation = (coinOrAddress: string, chain: string): string =>
  IsERCToken(coinOrAddress, chain)
    ? addTokenChainSuffix(coinOrAddress, chain)
    : coinOrAddress.toLowerCase();

export const getChainUsingSuffix = (suffix: string): string =>
  Object.entries(suffixChainMap).find(([, known]) => known === suffix)?.[0] ?? 'eth';

export const getChainFromTokenByAddressKey = (key: string): string => {
  const suffix = /_([a-z]+)$/i.exec(key)?.[1];
  if (!suffix) throw new Error(`Expected a token key that ends like "_e", got "${key}"`);
  return getChainUsingSuffix(suffix);
};

/** A currency code as it is shown: "BTC", "USDC.e". */
export const formatCurrencyAbbreviation = (code: string): string => {
  const [coin = '', variant] = code.split('.');
  return variant === undefined
    ? coin.toUpperCase()
    : `${coin.toUpperCase()}.${variant.toLowerCase()}`;
};
