/*
 * Checks the shortened form: a very short address shows its letters twice, an empty one gives
 * "--".
 */
import {formatCryptoAddress} from '@/utils/format-crypto-address';

test.each([
  ['1BvBMSEYstWetqTFn5Au4m4GFg7xJaNVN2', '1BvB....NVN2'],
  ['abc', 'abc....abc'],
  ['', '--'],
])('%s is shortened to %s', (address, expected) => {
  expect(formatCryptoAddress(address)).toBe(expected);
});
