/*
 * Checks the limit at its edge: 1234567.891 counts as "1234567.89", exactly ten characters, and is
 * not too long.
 */
import {shouldScale} from '@/utils/should-scale';

test.each([
  ['$1,234,567.89', true],
  ['$12,345.67', false],
  [1234567.891, false],
  [12345678, true],
  [0, false],
  ['', false],
  [undefined, false],
])('%s is too long: %s', (value, expected) => {
  expect(shouldScale(value)).toBe(expected);
});
