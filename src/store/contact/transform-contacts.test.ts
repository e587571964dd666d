/*
 * Runs only the load side of the contacts transform, where a missing chain is filled in from the
 * coin.
 */
import {transformContacts} from '@/store/contact/transform-contacts';

const load = (state: object) => transformContacts.out(state as never, 'CONTACT', {});

test.each([
  ['doge', undefined, 'doge'],
  ['xrp', undefined, 'xrp'],
  ['usdc', undefined, 'eth'],
  ['matic', undefined, 'eth'],
  ['eth', 'base', 'base'],
])('a contact with coin %s and chain %s gets the chain %s', (coin, chain, expected) => {
  const saved = {list: [{name: 'Ann', coin, chain}], contactMigrationComplete: true};
  expect(load(saved)).toEqual({...saved, list: [{name: 'Ann', coin, chain: expected}]});
});

test('a damaged list does not stop the load', () => {
  // Reading the chain of the null entry throws, so the transform returns the very object it was
  // given.
  const saved = {list: [{name: 'Ann', coin: 'btc'}, null]};
  expect(load(saved)).toBe(saved);
});
