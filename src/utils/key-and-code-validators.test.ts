/*
 * Checks which texts pass as a private key, as the export code of a key and as an invitation to a
 * shared wallet. Many samples sit right at a limit: one character changed, one too many, or a line
 * break at the end.
 */
import {
  IsValidImportPrivateKey,
  IsValidJoinCode,
  IsValidPrivateKey,
} from '@/utils/key-and-code-validators';

// The fourth sample is the second with its last digit changed from 7 to 8: its form still fits, so
// only the key class can refuse it. "6P" passes by its start alone.
test.each([
  ['5HueCGU8rMjxEXxiPuD5BDku4MkFqeZyd4dZ1jvhTVqvbTLvyTJ', true],
  ['KwdMAjGmerYanjeui5SHS7JkmpZvVipYvB2LJGU1ZxJwYvP98617', true],
  ['cMahea7zqjxrtgAbB7LSGbcQUr1uX1ojuat9jZodMN87JcbXMTcA', true],
  ['KwdMAjGmerYanjeui5SHS7JkmpZvVipYvB2LJGU1ZxJwYvP98618', false],
  ['91avARGdfge8E4tZfYLoxeJ5sGBdNJQH4kvjJoQFacbgwmaKkrx', false],
  ['T3Zx9aJG9JhoLqpoXcX59DVCRWqYkBG3t5jsgWFrzwCLXpNdJ5Bq', false],
  ['6PRVWUbkzzsbcVac2qwfssoUJAN1Xhrg6bNk8J7Nzm5H7kxEbn2Nh2ZoGg', true],
  ['6P', true],
  ['c'.repeat(64), false],
  ['', false],
  [undefined, false],
])('%s is a private key: %s', (text, expected) => {
  expect(IsValidPrivateKey(text)).toBe(expected);
});

test.each([
  ['1|abandon ability|livenet', true],
  ['3|', true],
  ['4|abandon ability', false],
  ['12|abandon ability', false],
  [undefined, false],
])('%s is the export code of a key: %s', (text, expected) => {
  expect(IsValidImportPrivateKey(text)).toBe(expected);
});

/**
 * These 22 characters, the key's 52 and one letter make 75, which leaves room for a coin code of
 * up to five within the limit of 80.
 */
const walletId = 'Kd1ZsL8MzKJHcPXmWL64U0';
const walletKey = 'KwdMAjGmerYanjeui5SHS7JkmpZvVipYvB2LJGU1ZxJwYvP98617';
// The length includes the coin's code: 77 + 3 = 80 passes, 78 + 3 = 81 fails. A small "l" is
// accepted only in "ltc" at the very end.
test.each([
  [`${walletId}${walletKey}Lbtc`, true],
  [`${walletId}${walletKey}Tdoge`, true],
  [`${walletId}${walletKey}Lltc`, true],
  [`${walletId}${walletKey}L`, true],
  [`${walletId}${walletKey}Lltd`, false],
  [`l${walletId}${walletKey}Ltc`, false],
  [`${walletId}ltc${walletKey}L`, false],
  [`${walletId}${walletKey}Lbtc\n`, false],
  ['1'.repeat(69), false],
  ['1'.repeat(70), true],
  [`${'1'.repeat(77)}ltc`, true],
  [`${'1'.repeat(78)}ltc`, false],
  [undefined, false],
])('%j is an invitation: %s', (text, expected) => {
  expect(IsValidJoinCode(text)).toBe(expected);
});
