/*
 * Checks how keys and wallets are rebuilt on load and stripped on save, by calling both directions
 * of the transform directly, without a store. Saved states are built as plain data and loaded in a
 * fresh copy of the module, because its log entries gather in an array that lives as long as the
 * module does. What a load could not take over shows in the mocked noteUnread, which all copies
 * share.
 */
import {noteUnread} from '@/store/persistence/unread';
import {walletReducer} from '@/store/wallet/reducer';
import type {WalletState} from '@/store/wallet/types';

jest.mock('@/store/persistence/unread');

const emptyPage = {transactions: [], loadMore: true, hasConfirmingTxs: false};

const wallet = (id: string) => ({id, walletName: 'Savings', credentials: {walletId: id}});
const key = (id: string, ...wallets: unknown[]) => ({id, properties: {id}, wallets});

/**
 * The trip through JSON gives what storage would: plain data that shares no object with the test's
 * own. That matters because loading writes a history into the saved wallets themselves.
 */
const savedState = (keys: object): WalletState =>
  JSON.parse(JSON.stringify({...walletReducer(undefined), keys}));

/** A new run of the app, whose log entries start afresh. */
const launch = () => {
  let transform: typeof import('@/store/wallet/bind-wallet-keys').bindWalletKeys;
  jest.isolateModules(() => {
    // The isolated registry would otherwise make a mock of its own, and the calls expected in the
    // tests would not reach this one.
    jest.doMock('@/store/persistence/unread', () => ({noteUnread}));
    transform = jest.requireActual('@/store/wallet/bind-wallet-keys').bindWalletKeys;
  });
  return {
    save: (state: WalletState) => transform.in(state, 'WALLET', {}),
    load: (state: WalletState) => transform.out(state, 'WALLET', {}),
  };
};

const logged = ({initLogs}: WalletState) =>
  initLogs.map(action => ('payload' in action ? action.payload.message : action.type));

beforeEach(() => jest.mocked(noteUnread).mockClear());

test('histories are not saved, stay in memory, and start as an empty page', () => {
  const {save, load} = launch();
  const live = load(savedState({k: key('k', wallet('a'), wallet('b'))}));
  const history = {transactions: ['sent'], loadMore: false, hasConfirmingTxs: true};
  for (const record of live.keys.k?.wallets ?? []) record.transactionHistory = history;

  // Saving sets each history to undefined on a copy, and JSON drops such fields.
  const text = JSON.stringify(save(live));
  expect(text).not.toContain('transactionHistory');
  expect(live.keys.k?.wallets[1]?.transactionHistory).toBe(history);
  expect(launch().load(JSON.parse(text)).keys.k?.wallets).toEqual([
    {...wallet('a'), transactionHistory: emptyPage},
    {...wallet('b'), transactionHistory: emptyPage},
  ]);
});

test.each([
  [{id: 'bad', walletName: 'secret'}, 'bad'],
  [{id: 'bad', credentials: null}, 'bad'],
  [{credentials: {walletName: 'secret'}}, 'without an id'],
  [null, 'without an id'],
  ['secret', 'without an id'],
])('the damaged wallet %j is left out and reported, the others stay', (damaged, name) => {
  const state = launch().load(
    savedState({k: key('k', wallet('a'), damaged, wallet('b'))}),
  );
  expect(state.keys.k?.wallets.map(({id}) => id)).toEqual(['a', 'b']);
  // Two wallets are left of the three saved, so the key is noted once, by its id.
  expect(noteUnread).toHaveBeenCalledTimes(1);
  expect(noteUnread).toHaveBeenCalledWith('wallets of key k');
  expect(logged(state)).toEqual([
    'bindKey - k',
    'bindWalletClient - a',
    `Failed to bindWalletClient - ${name} - expected a record with an id and credentials`,
    'bindWalletClient - b',
  ]);
  expect(state.initLogs[2]?.type).toBe('LOG/ADD_PERSISTED_LOG');
});

test('a key that cannot be rebuilt stays as saved, one without wallets is reported', () => {
  // Nothing of it is lost, not even its damaged wallet, so it isn't reported at each start.
  const broken = {id: 'broken', keyName: 'Mine', wallets: [wallet('a'), null]};
  const state = launch().load(savedState({broken, none: null, k: key('k')}));
  expect(Object.keys(state.keys)).toEqual(['broken', 'k']);
  // Matched loosely: wallet a is rebuilt in place before the key is given back as saved, so it has
  // gained a history.
  expect(state.keys.broken).toMatchObject(broken);
  expect(jest.mocked(noteUnread).mock.calls).toEqual([['key none']]);
  expect(logged(state)[0]).toMatch(/^Failed to bindWalletKeys - broken - expected/);
});

test('read-only and hardware keys need no properties', () => {
  const state = launch().load(
    savedState({
      readonly: {id: 'readonly', wallets: [wallet('a')]},
      'readonly/ledger': {id: 'readonly/ledger', hardwareSource: 'ledger', wallets: []},
    }),
  );
  // Both keys are returned before a bindKey entry would be logged, so only the wallet's entry
  // shows.
  expect(logged(state)).toEqual(['bindWalletClient - a']);
  expect(noteUnread).not.toHaveBeenCalled();
});

test('a state without keys keeps the log entries that it was saved with', () => {
  // With no keys, load returns the saved state itself and doesn't replace its entries with those
  // of this run.
  const saved = {...savedState({}), initLogs: [{type: 'LOG/CLEAR_LOGS' as const}]};
  expect(launch().load(saved)).toEqual(saved);
});
