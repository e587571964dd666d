import type {Network} from '@/constants/constants';
import {SupportedCoinsOptions} from '@/constants/currency-options';
import type {SupportedCurrencyInfo} from '@/constants/currency-types';
import {
  NexoraSupportedCoins,
  NexoraSupportedEvmCoins,
  NexoraSupportedTokens,
  NexoraSupportedUtxoCoins,
} from '@/constants/supported-currencies';
import type {Effect} from '@/store/effect';
import type {WalletState} from '@/store/wallet/types';
import {getCurrencyAbbreviation} from '@/utils/currency-keys';
import {ownValue} from '@/utils/own-value';

const coinRow = (coin: string): SupportedCurrencyInfo | undefined =>
  ownValue(NexoraSupportedCoins, coin);

/** A currency of the app's own tables, else a token of the user, else one of a token list. */
const findRow = (
  key: string,
  {customTokenDataByAddress, tokenDataByAddress}: WalletState,
): SupportedCurrencyInfo | undefined =>
  coinRow(key) ??
  ownValue(NexoraSupportedTokens, key) ??
  ownValue(customTokenDataByAddress, key) ??
  ownValue(tokenDataByAddress, key);

/** The units of a coin, or of a token with its address. */
export const GetPrecision =
  (
    coin: string,
    chain: string,
    tokenAddress?: string,
  ): Effect<SupportedCurrencyInfo['unitInfo'] | undefined> =>
  (_dispatch, getState) =>
    findRow(getCurrencyAbbreviation(tokenAddress || coin, chain), getState().WALLET)
      ?.unitInfo;

export const GetName =
  (coin: string, chain: string, tokenAddress?: string): Effect<string | undefined> =>
  (_dispatch, getState) => {
    // Ether has a name only on the chains whose own coin it is.
    if (coin.toLowerCase() === 'eth') {
      return SupportedCoinsOptions.find(
        option => option.currencyAbbreviation === coin && option.chain === chain,
      )?.currencyName;
    }
    const key = getCurrencyAbbreviation(tokenAddress || coin, chain);
    return findRow(key, getState().WALLET)?.name;
  };

/** The scheme of a coin's payment URIs, without the colon. */
export const GetProtocolPrefix = (
  network: Network = 'livenet',
  coin: string,
): string | undefined => coinRow(coin)?.paymentInfo.protocolPrefix[network];

/** Host and path, without a scheme. */
export const GetBlockExplorerUrl = (
  network: Network = 'livenet',
  coin: string,
): string | undefined => {
  const info = coinRow(coin)?.paymentInfo;
  return network === 'livenet' ? info?.blockExplorerUrls : info?.blockExplorerUrlsTestnet;
};

export const GetFeeUnits = (coin: string): SupportedCurrencyInfo['feeInfo'] | undefined =>
  coinRow(coin)?.feeInfo;

export const GetTheme = (coin: string): SupportedCurrencyInfo['theme'] =>
  coinRow(coin.toLowerCase())?.theme;

export const isSingleAddressChain = (chain: string): boolean | undefined =>
  coinRow(chain)?.properties.singleAddress;

export const IsSegwitCoin = (coin = ''): boolean =>
  ['btc', 'ltc'].includes(coin.toLowerCase());

export const IsUtxoCoin = (coin: string): boolean =>
  Object.hasOwn(NexoraSupportedUtxoCoins, coin.toLowerCase());

export const IsEVMCoin = (coin: string): boolean =>
  Object.hasOwn(NexoraSupportedEvmCoins, coin.toLowerCase());

/** Whether a token is none of those that the app supports by itself. */
export const IsCustomERCToken = (
  tokenAddress: string | undefined,
  chain: string,
): boolean =>
  !!tokenAddress &&
  !Object.hasOwn(NexoraSupportedTokens, getCurrencyAbbreviation(tokenAddress, chain));
