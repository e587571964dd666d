/*
 * Looks up one coin contact and one token contact in a small address book. Both lookups need the
 * same address, coin, network and chain, case included; only `findContact` also weighs the token.
 */
import type {ContactRecord} from '@/store/contact/types';
import {findContact, getContactObj} from '@/utils/contacts';

const contact = {
  name: 'Ann',
  address: '0xA',
  coin: 'eth',
  chain: 'eth',
  network: 'livenet',
} as const;
const tokenContact: ContactRecord = {
  ...contact,
  address: '0xB',
  coin: 'usdc',
  tokenAddress: '0xAbC',
};
const contacts = [contact, tokenContact];

// "0xA" has no token address, so it matches with or without a token. "0xB" stores "0xAbC", which
// is lowered before the comparison while the argument is not: "0xabc" matches, "0xAbC" does not.
test.each([
  [true, '0xA', 'eth', 'livenet', 'eth', undefined],
  [true, '0xA', 'eth', 'livenet', 'eth', '0xabc'],
  [true, '0xB', 'usdc', 'livenet', 'eth', '0xabc'],
  [false, '0xB', 'usdc', 'livenet', 'eth', '0xAbC'],
  [false, '0xB', 'usdc', 'livenet', 'eth', undefined],
  [false, '0xa', 'eth', 'livenet', 'eth', undefined],
  [false, '0xA', 'usdc', 'livenet', 'eth', '0xabc'],
  [false, '0xA', 'eth', 'testnet', 'eth', undefined],
  [false, '0xA', 'eth', 'livenet', 'arb', undefined],
])(
  'knows it (%s): %s, %s on %s of %s, token %s',
  (expected, address, coin, network, chain, token) => {
    expect(findContact(contacts, address, coin, network, chain, token)).toBe(expected);
  },
);

test('a contact is found whatever its token', () => {
  expect(getContactObj(contacts, '0xB', 'usdc', 'livenet', 'eth')).toBe(tokenContact);
  expect(getContactObj(contacts, '0xB', 'usdc', 'testnet', 'eth')).toBeUndefined();
});
