/*
 * Checks that amounts turn into whole atomic units and back without rounding, and that text which
 * doesn't come to a whole number of them is refused.
 */
import {Unit} from '@/lib/chain/bitcoin/unit';

test.each([
  ['1', 'coin', 100_000_000n],
  ['0.00000001', 'coin', 1n],
  // Both come out wrong by one unit when a JavaScript number does the sum.
  ['0.29', 'coin', 29_000_000n],
  ['90071992.54740993', 'coin', 9_007_199_254_740_993n],
  ['.5', 'coin', 50_000_000n],
  ['2.', 'coin', 200_000_000n],
  ['0.100000000000', 'coin', 10_000_000n],
  ['1.5', 'thousandth', 150_000n],
  ['1.01', 'bit', 101n],
  [7n, 'atomic', 7n],
] as const)('%s %s', (amount, unit, atomic) => {
  expect(new Unit(amount, unit).atomic).toBe(atomic);
});

// The limit depends on the unit: "0.001" fails for `bit`, which has two places, as its third
// decimal is not zero. "." and "" fit the pattern but hold no digit.
test.each([
  ['0.000000001', 'coin'],
  ['0.001', 'bit'],
  ['1.5', 'atomic'],
  ['-1', 'coin'],
  ['1e3', 'coin'],
  ['1,5', 'coin'],
  ['0x10', 'coin'],
  ['.', 'coin'],
  ['', 'coin'],
] as const)('"%s" is no amount in the unit %s', (amount, unit) => {
  expect(() => new Unit(amount, unit)).toThrow('Expected an amount');
});

test('an amount is written in any unit', () => {
  const unit = new Unit(123_456_700n, 'atomic');
  const units = ['coin', 'thousandth', 'bit', 'atomic'] as const;
  expect(units.map(each => unit.to(each))).toEqual([
    '1.234567',
    '1234.567',
    '1234567',
    '123456700',
  ]);
  // The single digit is padded to nine, "000000001", so that one is left before the point.
  expect(new Unit(1n, 'atomic').to('coin')).toBe('0.00000001');
  expect(new Unit(0n, 'atomic').to('coin')).toBe('0');
});
