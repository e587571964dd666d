/*
 * Pins the text that transformAmount makes of atomic amounts, in the short and the full form. The
 * first table takes its decimals from the real units, the second builds formats by hand so that
 * signs, sizes and input types can be varied freely. The last two tests cover other separators and
 * units or amounts that give no finite number.
 */
import {UNITS} from '@/lib/chain/constants/units';
import {type AmountFormat, transformAmount} from '@/lib/chain/transform-amount';

test.each([
  // unit  amount     short       full
  ['btc', 123_456_789, '1.234567', '1.23456789'],
  ['wbtc', 123_456_780, '1.2345678', '1.23456780'],
  ['xrp', 1_500_000, '1.50', '1.500000'],
  ['usdc', 1_500_000, '1.50', '1.50000000'],
  ['bit', 12_345, '123', '123.45'],
])('%s: %d atomic units', (code, amount, short, full) => {
  const decimals = UNITS[code];
  if (!decimals) throw new Error(`There is no unit "${code}"`);
  const {toSatoshis} = decimals;
  expect(transformAmount(amount, {toSatoshis, decimals})).toBe(short);
  expect(transformAmount(amount, {toSatoshis, decimals, fullPrecision: true})).toBe(full);
});

/**
 * The short form shows two to six decimals, or fewer if the unit has fewer: with 0 decimals both
 * bounds are 0, and no separator is expected.
 */
const format = (toSatoshis: number | undefined, decimals: number): AmountFormat => ({
  toSatoshis,
  decimals: {
    full: {maxDecimals: decimals, minDecimals: decimals},
    short: {maxDecimals: Math.min(decimals, 6), minDecimals: Math.min(decimals, 2)},
  },
});

// Cutting off goes towards zero, so -1 at 1e8 to the coin is short "0.00" without a sign.
// BigInt(1e23) is 99999999999999991611392, which would be cut to 99,999.999999 instead of
// 100,000.00.
test.each([
  // atomic units                    unit       decimals  short                  full
  [199_999_999, 1e8, 8, '1.999999', '1.99999999'],
  [100_000_000, 1e8, 8, '1.00', '1.00000000'],
  [100_010_000, 1e8, 8, '1.0001', '1.00010000'],
  [1, 1e8, 8, '0.00', '0.00000001'],
  [0, 1e8, 8, '0.00', '0.00000000'],
  [-150_000_000, 1e8, 8, '-1.50', '-1.50000000'],
  [-1, 1e8, 8, '0.00', '-0.00000001'],
  [12_345, 100, 2, '123.45', '123.45'],
  [1_234_567, 1, 0, '1,234,567', '1,234,567'],
  // No double holds these: they must not lose or gain a unit.
  [10n ** 17n, 1e18, 18, '0.10', '0.100000000000000000'],
  [2n ** 64n + 1n, 1e18, 18, '18.446744', '18.446744073709551617'],
  ['1234567000000000000000001', 1e18, 18, '1,234,567.00', '1,234,567.000000000000000001'],
  // The nearest doubles lie below the sums that are meant.
  [1e23, 1e18, 18, '100,000.00', '100,000.000000000000000000'],
  [10n ** 24n, 1e24, 24, '1.00', '1.000000000000000000000000'],
  [0.5, 1, 8, '0.50', '0.50000000'],
  ['1E+21', 1e18, 18, '1,000.00', '1,000.000000000000000000'],
])('%s of %d to the coin with %i decimals', (amount, unit, decimals, short, full) => {
  expect(transformAmount(amount, format(unit, decimals))).toBe(short);
  expect(transformAmount(amount, {...format(unit, decimals), fullPrecision: true})).toBe(
    full,
  );
});

test('takes other separators', () => {
  const separators = {thousandsSeparator: '.', decimalSeparator: ','};
  expect(transformAmount(123_456_750_000_000, {...format(1e8, 8), ...separators})).toBe(
    '1.234.567,50',
  );
});

// An undefined unit falls back to NaN, and dividing 5 by 0 gives Infinity; both come back as
// words, not as an exception.
test.each([
  [5, 0, 'Infinity'],
  [5, undefined, 'NaN'],
  [Number.NaN, 1e8, 'NaN'],
  ['five', 1e8, 'NaN'],
])('%s atomic units of %s to the coin are shown as %s', (amount, unit, expected) => {
  expect(transformAmount(amount, format(unit, 8))).toBe(expected);
});
