/*
 * Checks the text of fiat amounts in both forms, the plain string and the object that sets the
 * currency apart, and what a balance counts for. The first table fixes the symbol style and the
 * number of decimals. The next test compares the split text with the platform's own parts, for
 * every currency the platform lists.
 */
import {convertToFiat, formatFiatAmount, formatFiatAmountObj} from '@/utils/fiat-amount';

// Low-priced coins get four significant digits, so 0.07312345 reads $0.07312, but the number 0
// skips that rule and reads $0.00. Where both options apply, the significant digits win: 2 for xrp
// is $2.000, not $2.
test.each([
  [1.5, 'usd', {}, '$1.50'],
  ['1234.5', undefined, undefined, '$1,234.50'],
  [-1.5, 'USD', {}, '-$1.50'],
  [10, 'EUR', {}, '€10.00'],
  [10, 'JPY', {}, '¥10'],
  [0, 'USD', {currencyAbbreviation: 'doge'}, '$0.00'],
  [0.07312345, 'USD', {currencyAbbreviation: 'DOGE'}, '$0.07312'],
  [0.000012, 'USD', {currencyAbbreviation: 'shib'}, '$0.00001200'],
  [0.1, 'USD', {currencyAbbreviation: 'btc'}, '$0.10'],
  [25, 'USD', {customPrecision: 'minimal'}, '$25'],
  [25.5, 'USD', {customPrecision: 'minimal'}, '$25.50'],
  [0, 'USD', {customPrecision: 'minimal'}, '$0'],
  [2, 'USD', {customPrecision: 'minimal', currencyAbbreviation: 'xrp'}, '$2.000'],
] as const)('%s in %s with %j is %s', (amount, currency, options, expected) => {
  expect(formatFiatAmount(amount, currency, options)).toBe(expected);
  expect(formatFiatAmountObj(amount, currency, options)).toEqual({amount: expected});
});

test.each(['code', 'name', 'narrowSymbol'] as const)(
  'sets the %s of a currency apart, as the platform itself splits the text',
  currencyDisplay => {
    for (const currency of Intl.supportedValuesOf('currency')) {
      // NaN and Infinity are written without digits, so the split has to know their signs as well.
      for (const amount of [0, 1, 1234567.891, -20, Number.NaN, Infinity]) {
        const options = {style: 'currency', currency, currencyDisplay} as const;
        const parts = new Intl.NumberFormat('en-US', options).formatToParts(amount);
        const textOf = (isCurrency: boolean) =>
          parts
            .filter(({type}) => (type === 'currency') === isCurrency)
            .map(({value}) => value)
            .join('');
        // A blank between code and number is a part of its own, not of the currency, so it stays
        // in the amount.
        const expected = {amount: textOf(false), code: textOf(true)};
        expect(formatFiatAmountObj(amount, currency, {currencyDisplay})).toEqual(
          expected,
        );
        expect(formatFiatAmount(amount, currency, {currencyDisplay})).toBe(
          `${expected.amount} ${expected.code}`,
        );
      }
    }
  },
);

// A formatter is stored only after it has been made, so a refused code leaves nothing behind and
// the second call must throw as well.
test('refuses what is no currency code, each time', () => {
  expect(() => formatFiatAmount(1, 'US')).toThrow(RangeError);
  expect(() => formatFiatAmount(1, 'US')).toThrow(RangeError);
});

test.each([
  ['livenet', false, 12.5],
  ['livenet', true, 0],
  ['testnet', false, 0],
])('12.5 on %s with hidden %s counts as %d', (network, hidden, expected) => {
  expect(convertToFiat(12.5, hidden, network)).toBe(expected);
});
