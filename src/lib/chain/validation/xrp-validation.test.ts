/*
 * Checks what the XRP validator takes for an address and for a payment link, mostly with small
 * changes to one valid address.
 */
import {classicAddressToXAddress} from 'ripple-address-codec';
import {XrpValidation} from '@/lib/chain/validation/xrp-validation';

const validation = new XrpValidation();
const address = 'rHb9CJAWyB4rj91VRWn96DkukG4bwdtyTh';

// Swapping a single digit breaks the checksum, and surrounding spaces are not trimmed. The
// X-address form of the same account is refused as well.
test.each([
  [address, true],
  ['', false],
  [address.toLowerCase(), false],
  [address.replace('9', '8'), false],
  [` ${address}`, false],
  [classicAddressToXAddress(address, false, false), false],
  // A Bitcoin address: the same numbers in another alphabet.
  ['1BvBMSEYstWetqTFn5Au4m4GFg7xJaNVN2', false],
  // A secret that is written in the same alphabet.
  ['snoPBrXtMeMyMHUVTgbuqAfg1SUTb', false],
])('is "%s" an address? %s', (text, expected) => {
  expect(validation.validateAddress('livenet', text)).toBe(expected);
});

test.each([
  [`ripple:${address}`, true],
  [`RIPPLE:${address}?amount=12.5&dt=123`, true],
  [`ripple:${address}?label=Shop&amount=0,5`, true],
  [`ripple:${address}?dt=${2 ** 32 - 1}`, true],
  [`ripple:${address}?amount=&dt=`, true],
  [`ripple:${address}?dt=${2 ** 32}`, false],
  [`ripple:${address}?amount=1&dt=12x`, false],
  [`ripple:${address}?DT=1.5`, false],
  [`ripple:${address}?amount=1e5`, false],
  [`ripple:${address.replace('9', '8')}`, false],
  [`ripple://${address}`, false],
  [`bitcoin:${address}`, false],
  [address, false],
  ['ripple:', false],
  ['', false],
])('is "%s" a payment link? %s', (text, expected) => {
  expect(validation.validateUri(text)).toBe(expected);
});
