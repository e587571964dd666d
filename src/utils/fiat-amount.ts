import {Network} from '@/constants/constants';

interface FiatFormat {
  /** The crypto currency whose price or value it is. */
  currencyAbbreviation?: string;
  /** "minimal" shows whole amounts without decimals. */
  customPrecision?: 'minimal';
  currencyDisplay?: 'symbol' | 'narrowSymbol' | 'code' | 'name';
}

const lowPriced = ['doge', 'xrp', 'shib', 'elon', 'prt', 'rfox', 'rfuel', 'xyo'];

/** Prices of cheap coins would vanish behind two decimals. */
export const getSignificantDigits = (code?: string): number | undefined =>
  code && lowPriced.includes(code.toLowerCase()) ? 4 : undefined;

// A long list needs the same few formatters over and over, and making one is slow.
const formatters = new Map<string, Intl.NumberFormat>();

export const getFormatter = (
  amount: number | string,
  currency = 'USD',
  {currencyAbbreviation, customPrecision, currencyDisplay}: FiatFormat = {},
): Intl.NumberFormat => {
  const significantDigits =
    amount === 0 ? undefined : getSignificantDigits(currencyAbbreviation);
  const fractionDigits =
    customPrecision === 'minimal' && Number.isInteger(amount) ? 0 : undefined;

  const key = [currency, significantDigits, fractionDigits, currencyDisplay].join();
  const known = formatters.get(key);
  if (known) return known;
  const formatter = new Intl.NumberFormat('en-US', {
    style: 'currency',
    currency,
    currencyDisplay,
    minimumSignificantDigits: significantDigits,
    maximumSignificantDigits: significantDigits,
    minimumFractionDigits: fractionDigits,
    maximumFractionDigits: fractionDigits,
  });
  formatters.set(key, formatter);
  return formatter;
};

/** The amount for a screen that shows the currency's code, if it has one, in its own style. */
export const formatFiatAmountObj = (
  amount: number | string,
  currency = 'USD',
  options: FiatFormat = {},
): {amount: string; code?: string} => {
  const {currencyDisplay = 'symbol'} = options;
  const text = getFormatter(amount, currency, options).format(Number(amount));
  if (currencyDisplay === 'symbol') return {amount: text};
  // Not every phone can split the text by itself. The currency is what is left without the
  // sign, the number and the blanks around.
  const code = text
    .replace(/^-/, '')
    .replace(/\d[\d.,]*|NaN|∞/, '')
    .trim();
  return {amount: text.replace(code, ''), code};
};

export const formatFiatAmount = (
  amount: number | string,
  currency = 'USD',
  options: FiatFormat = {},
): string => {
  const {amount: text, code} = formatFiatAmountObj(amount, currency, options);
  return code === undefined ? text : `${text} ${code}`;
};

/** What a wallet counts for: play money and hidden balances are worth nothing. */
export const convertToFiat = (
  fiatValue: number,
  hidden: boolean | undefined,
  network: string,
): number => (network === Network.mainnet && !hidden ? fiatValue : 0);
