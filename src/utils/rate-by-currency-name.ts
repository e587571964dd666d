import type {RateEntry, Rates} from '@/store/rate/types';
import {getCurrencyAbbreviation} from '@/utils/currency-keys';
import {ownValue} from '@/utils/own-value';

/** The rates of a coin or token on its chain; older tables know some only by their code. */
export const getRateByCurrencyName = (
  rates: Rates,
  currencyCode: string,
  chain: string,
): RateEntry[] | undefined =>
  ownValue(rates, getCurrencyAbbreviation(currencyCode, chain)) ??
  ownValue(rates, currencyCode);
