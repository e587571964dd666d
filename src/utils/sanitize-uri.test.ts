/*
 * Checks that only the first amount after "?" or "&" changes, in either letter case. "1.000,5"
 * stays, as the match ends at "1.000", before the comma.
 */
import {SanitizeUri} from '@/utils/sanitize-uri';

test.each([
  ['bitcoin:1Bp?amount=0,5&amount=0,5', 'bitcoin:1Bp?amount=0.5&amount=0,5'],
  ['bitcoin:1Bp?message=1,5&Amount=12,25', 'bitcoin:1Bp?message=1,5&Amount=12.25'],
  ['bitcoin:1Bp?amount=1.000,5', 'bitcoin:1Bp?amount=1.000,5'],
  ['amount=0,5', 'amount=0,5'],
])('%s becomes %s', (uri, expected) => {
  expect(SanitizeUri(uri)).toBe(expected);
});
