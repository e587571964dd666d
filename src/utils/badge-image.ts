import {CurrencyListIcons} from '@/constants/currency-icons';
import type {CurrencyIcon} from '@/constants/currency-types';
import {ownValue} from '@/utils/own-value';

/** The chain's icon for a currency's corner; "" for a coin on the chain of its own name. */
export const getBadgeImg = (
  currencyKey: string | undefined,
  chain: string,
): CurrencyIcon | '' =>
  currencyKey?.toLowerCase() === chain.toLowerCase()
    ? ''
    : (ownValue(CurrencyListIcons, chain) ?? '');
