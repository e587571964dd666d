/*
 * Guards the layout of the saved state: the slices' names and order, and that black-listed fields
 * exist in the starting state.
 */
import {persistBlackLists, rootReducer} from '@/store/root-reducer';
import type {SliceName} from '@/store/root-state';

/**
 * An undefined state makes each slice reducer fall back on its default.
 */
const start = rootReducer(undefined, {type: 'start'});

test('the slices keep the names and the order in which they are saved', () => {
  expect(Object.keys(start)).toEqual([
    'APP',
    'NEXORA_ID',
    'BUY_CRYPTO',
    'CARD',
    'LOCATION',
    'LOG',
    'SELL_CRYPTO',
    'SHOP',
    'SWAP_CRYPTO',
    'WALLET',
    'RATE',
    'CONTACT',
    'COINBASE',
    'ZENLEDGER',
    'WALLET_CONNECT',
    'WALLET_CONNECT_V2',
  ]);
});

// A misspelt one would be saved after all: a session, a token, a PIN prompt.
test('every field that must not be saved is a field of its slice', () => {
  const slices = Object.keys(start) as SliceName[];
  // Builds names such as "APP.field", so a failure shows which entry is wrong. A field set to
  // undefined still passes, but an optional one that the starting state leaves out does not.
  const strangers = slices.flatMap(slice =>
    persistBlackLists[slice]
      .filter(field => !(field in start[slice]))
      .map(field => `${slice}.${field}`),
  );
  expect(strangers).toEqual([]);
});
