/*
 * Checks that the chain library is first loaded by a getter, and that each getter returns its own
 * coin's library.
 */
import {QwcProvider} from '@/lib/wallet-client/provider';

/**
 * Jest moves the mock above the imports and lets its factory use outer variables only if their
 * names start with "mock".
 */
let mockIsLoaded = false;
jest.mock('@/lib/chain/core', () => {
  mockIsLoaded = true;
  const [QuendraLib, QuendraLibCash] = ['Bitcoin', 'Bitcoin Cash'];
  const [QuendraLibDoge, QuendraLibLtc] = ['Dogecoin', 'Litecoin'];
  return {Core: {QuendraLib, QuendraLibCash, QuendraLibDoge, QuendraLibLtc}};
});

test('the coin libraries are loaded when one is first needed, not with the app', () => {
  const provider = QwcProvider.getInstance();
  expect(mockIsLoaded).toBe(false);
  expect(provider.getQuendra()).toBe('Bitcoin');
  expect(mockIsLoaded).toBe(true);
  expect(provider.getQuendraCash()).toBe('Bitcoin Cash');
  expect(provider.getQuendraDoge()).toBe('Dogecoin');
  expect(provider.getQuendraLtc()).toBe('Litecoin');
});
