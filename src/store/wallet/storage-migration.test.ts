/*
 * Runs the storage migration in a launched store on top of an imitated phone: two maps stand for
 * the new and the older storage, a list records clearing and restarting in order, and faults can
 * be put in place of single steps. Each test fills the older storage, launches, migrates, and then
 * looks at what is left on both sides. The rule behind them is that the older state is cleared
 * only once it is stored in the new place.
 */
import {setColorScheme} from '@/store/app/actions';
import {launchStore} from '@/store/launch-store';

const ROOT = 'persist:root';

/**
 * The name has to begin with "mock": Jest lifts the mock factories above the imports and lets them
 * refer to outer variables only with that prefix.
 */
const mockPhone = {
  disk: new Map<string, string>(),
  older: new Map<string, string>(),
  events: [] as string[],
  /** Runs in place of the named step. */
  faults: {} as Partial<Record<'read' | 'write' | 'clear' | 'restart', () => void>>,
};

jest.mock('@/platform/device-id', () => ({getUniqueId: () => 'phone-1'}));
jest.mock('@/platform/storage', () => {
  // A run that a test leaves behind goes on writing to its own disk.
  const {disk} = mockPhone;
  return {
    isLeaving: () => false,
    onLeaving: () => {},
    onWriteFailure: () => {},
    storage: {
      getString: (key: string) => disk.get(key),
      getAllKeys: () => [...disk.keys()],
      set: (key: string, text: string) => {
        // Only the moved root state has this text, so a write fault leaves the store's own saves
        // and its log working.
        if (text === 'wallets' && mockPhone.faults.write) mockPhone.faults.write();
        else disk.set(key, text);
      },
    },
  };
});
jest.mock('@/platform/legacy-storage', () => ({
  legacyStorage: {
    getAllKeys: async () => [...mockPhone.older.keys()],
    getItem: async (key: string) => {
      mockPhone.faults.read?.();
      return mockPhone.older.get(key) ?? null;
    },
    clear: async () => {
      mockPhone.faults.clear?.();
      // Noted before the map is emptied, with the root state as it is on the disk at that moment,
      // so the event proves that copying came first.
      mockPhone.events.push(`clear while ${mockPhone.disk.get(ROOT)} is stored`);
      mockPhone.older.clear();
    },
  },
}));
jest.mock('@/platform/restart', () => ({
  restartApp: async () => {
    mockPhone.faults.restart?.();
    mockPhone.events.push('restart');
  },
}));

// Compiled here, before any test's time runs: on a clean checkout that takes seconds.
jest.requireActual('@/store/store');

const launch = async () => {
  const {store, save} = await launchStore();
  // Puts the new app's own state on the disk before migrating, as a first start would.
  await save();
  const {startMigrationMMKVStorage} = jest.requireActual<
    typeof import('@/store/wallet/storage-migration')
  >('@/store/wallet/storage-migration');
  return {
    store,
    save,
    migrate: () => store.dispatch(startMigrationMMKVStorage()),
    isComplete: () => store.getState().APP.migrationMMKVStorageComplete,
  };
};

const fail = () => {
  throw new Error('no luck');
};

beforeEach(() => {
  // The object itself stays the same because the mocks hold on to it; only its fields are
  // replaced.
  Object.assign(mockPhone, {disk: new Map(), older: new Map(), events: [], faults: {}});
});

test('with nothing to move the app goes on at once', async () => {
  // Without a root state in the older storage nothing is moved, not even this other entry, and
  // nothing is cleared.
  mockPhone.older.set('other', 'text');
  const {migrate, isComplete} = await launch();
  await migrate();
  expect(isComplete()).toBe(true);
  expect(mockPhone.events).toEqual([]);
  expect(mockPhone.older.size).toBe(1);
});

test('the older state takes the place of the new one, which is put aside', async () => {
  mockPhone.older = new Map([
    ['only here', 'kept'],
    ['in both', 'older'],
    [ROOT, 'wallets'],
  ]);
  mockPhone.disk.set('in both', 'newer');
  const {migrate, isComplete} = await launch();
  const blank = mockPhone.disk.get(ROOT);
  expect(blank).toBeTruthy();
  await migrate();
  expect(mockPhone.events).toEqual(['clear while wallets is stored', 'restart']);
  expect(mockPhone.disk.get('only here')).toBe('kept');
  expect(mockPhone.disk.get('in both')).toBe('newer');
  // The key under which the new state is put aside is left open; it only has to be somewhere on
  // the disk.
  expect([...mockPhone.disk.values()]).toContain(blank);
  expect(isComplete()).toBe(false);
});

test('the running app does not save its own state over the one that was moved', async () => {
  mockPhone.older.set(ROOT, 'wallets');
  const {store, save, migrate} = await launch();
  store.dispatch(setColorScheme('light'));
  const migration = migrate();
  // Dispatched while the migration is still pending; the changes before and after it cover the
  // other moments at which a save could fall due.
  store.dispatch(setColorScheme('dark'));
  await migration;
  store.dispatch(setColorScheme('light'));
  await save();
  expect(mockPhone.disk.get(ROOT)).toBe('wallets');
});

test.each([
  ['cannot be read', {read: fail}],
  ['cannot be written', {write: fail}],
  ['is not written, without an error', {write: () => {}}],
])('nothing is removed when the state %s', async (_, faults) => {
  mockPhone.older.set(ROOT, 'wallets');
  mockPhone.faults = faults;
  const {migrate, isComplete} = await launch();
  await migrate();
  expect(mockPhone.events).toEqual([]);
  expect(mockPhone.older.get(ROOT)).toBe('wallets');
  expect(isComplete()).toBe(false);
  expect(mockPhone.disk.get('persist:logs')).toContain(
    '[migrationMMKVStorage] failed - ',
  );
});

test('after a failed restart only another restart goes on, never the old state', async () => {
  mockPhone.older.set(ROOT, 'wallets');
  mockPhone.faults = {restart: fail};
  const {migrate, isComplete} = await launch();
  await migrate();
  mockPhone.faults = {};
  // The first attempt has already cleared the older storage, so this one finds no root state
  // there, just as when there is nothing to move. It must still restart and not report completion,
  // or the app would go on with the state it has in memory.
  await migrate();
  expect(mockPhone.events.at(-1)).toBe('restart');
  expect(isComplete()).toBe(false);
  expect(mockPhone.disk.get(ROOT)).toBe('wallets');
});
