/*
 * Checks changes in percent by exact value; toBe compares as Object.is does, so the NaN row can
 * match.
 */
import {calculatePercentageDifference} from '@/utils/percentage-difference';

test.each([
  [110, 100, 10],
  [1, 3, -66.67],
  [5, 0, Number.POSITIVE_INFINITY],
  [0, 0, Number.NaN],
])('%d after %d is a change of %d %%', (current, previous, expected) => {
  expect(calculatePercentageDifference(current, previous)).toBe(expected);
});
