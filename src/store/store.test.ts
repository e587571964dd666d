/*
 * Runs the app's store on a fake phone, with a Map for its disk and switches for its faults, and
 * checks that the saved state outlives restarts, damage, a change of device and failed writes. A
 * restart is another launchStore call on the same Map. Most tests launch, dispatch, await save,
 * and then read the Map or launch again. The mocks look at the switches when they are called, so a
 * switch must be set before the step that it should affect.
 */
import {AppActions} from '@/store/app';
import {launchStore} from '@/store/launch-store';
import {LogActions} from '@/store/log/actions';
import type {AppStore} from '@/store/store';

const ROOT = 'persist:root';

// One phone: its disk and its id. Each launch runs fresh copies of the app's modules on it.
const mockPhone = {
  id: 'phone-1',
  disk: new Map<string, string>(),
  full: false,
  /** Refuses only the copies of what couldn't be read. */
  refusesCopies: false,
  unreadable: false,
  hidden: false,
  tries: 0,
  writes: 0,
};

jest.mock('@/platform/device-id', () => ({getUniqueId: () => mockPhone.id}));
jest.mock('@/platform/storage', () => {
  // A run that a test leaves behind goes on writing to its own disk.
  const {disk} = mockPhone;
  return {
    isLeaving: () => mockPhone.hidden,
    // Handlers given here and below are dropped, so a test acts through `hidden` and through a
    // `set` that throws.
    onLeaving: () => {},
    onWriteFailure: () => {},
    storage: {
      getString: (key: string) => {
        // A key that was never written gives undefined instead, so a failed read can be told from
        // a first run.
        if (mockPhone.unreadable) {
          throw new Error('The disk has a bad day');
        }
        return disk.get(key);
      },
      getAllKeys: () => [...disk.keys()],
      delete: (key: string) => disk.delete(key),
      set: (key: string, text: string) => {
        // Counted before the refusal: `tries` includes failed writes, `writes` only those that
        // reached the disk.
        mockPhone.tries += 1;
        if (mockPhone.full || (mockPhone.refusesCopies && key.includes(':unread:'))) {
          throw new Error('The disk is full');
        }
        mockPhone.writes += 1;
        disk.set(key, text);
      },
    },
  };
});

// Compiled here, before any test's time runs: on a clean checkout that takes seconds.
jest.requireActual('@/store/store');
jest.requireActual('@/lib/chain/core');

const asides = () =>
  [...mockPhone.disk].filter(([key]) => key.startsWith('persist:unread:'));
const notice = (store: AppStore) => {
  const {showBottomNotificationModal, bottomNotificationModalConfig} =
    store.getState().APP;
  return showBottomNotificationModal ? bottomNotificationModalConfig?.title : undefined;
};

beforeEach(() => {
  // The disk must be a new Map: clearing the old one would leave it shared with earlier runs that
  // still hold it.
  Object.assign(mockPhone, {
    id: 'phone-1',
    disk: new Map(),
    full: false,
    refusesCopies: false,
    unreadable: false,
    hidden: false,
    tries: 0,
    writes: 0,
  });
});

const wait = (time: number) => new Promise(resolve => setTimeout(resolve, time));

/** A phone on which the app ran once, in the dark theme with a contact migration done. */
const useOnce = async () => {
  const {store, save} = await launchStore();
  store.dispatch(AppActions.setColorScheme('dark'));
  store.dispatch(AppActions.setDefaultLanguage('fr'));
  store.dispatch(AppActions.lockAuthorizedUntil(99));
  await save();
  return mockPhone.disk.get(ROOT) ?? '';
};

test('every run of the app can load the chain library', async () => {
  // A library that can't stand a second copy of itself would fail only in the second round.
  for (const _run of ['first', 'second']) {
    await launchStore();
    expect(() => jest.requireActual('@/lib/chain/core')).not.toThrow();
  }
});

test('the state comes back after a restart, and what is never stored starts anew', async () => {
  const text = await useOnce();
  expect(text).not.toMatch(/dark|colorScheme/);
  const {store} = await launchStore();
  expect(store.getState().APP).toMatchObject({
    colorScheme: 'dark',
    defaultLanguage: 'fr',
    lockAuthorizedUntil: undefined,
    appIsLoading: true,
  });
  expect(notice(store)).toBeUndefined();
});

/**
 * The outer JSON is readable, a record of sealed texts by slice name, so a test can replace or
 * swap one without opening it.
 */
const sliceOf = (text: string, name: string): string => JSON.parse(text)[name];

// With `kept` false nothing of the old state loads. The first three texts fail as a whole; the
// fourth parses, but neither value opens, as `String` turns APP's object into "[object Object]".
// With `kept` true only the slices that were touched are lost.
test.each<[string, (text: string) => string, {kept: boolean}]>([
  ['no JSON', () => 'garbage', {kept: false}],
  ['cut in half', text => text.slice(0, text.length / 2), {kept: false}],
  ['a list', () => '[1,2]', {kept: false}],
  ["another app's", () => '{"APP":{"colorScheme":"light"},"x":null}', {kept: false}],
  [
    'damaged in one slice',
    text => text.replace(sliceOf(text, 'WALLET'), 'AAAA'),
    {kept: true},
  ],
  [
    'with two slices exchanged',
    text =>
      JSON.stringify({
        ...JSON.parse(text),
        WALLET: sliceOf(text, 'CONTACT'),
        CONTACT: sliceOf(text, 'WALLET'),
      }),
    {kept: true},
  ],
])(
  'a stored text that is %s is put aside before anything takes its place',
  async (_, damage, {kept}) => {
    const damaged = damage(await useOnce());
    mockPhone.disk.set(ROOT, damaged);
    const {store, save} = await launchStore();
    expect(store.getState().APP.colorScheme).toBe(kept ? 'dark' : null);
    expect(store.getState().WALLET.keys).toEqual({});
    expect(notice(store)).toBe('Some of your data could not be read');
    expect(mockPhone.disk.get('persist:logs')).toContain('Encrypt transform failed - ');
    await save();
    // The copy holds the whole damaged text, with the slices that did open, since the save
    // replaces all of them at once.
    expect(mockPhone.disk.get(ROOT)).not.toBe(damaged);
    expect(asides().map(([, text]) => text)).toEqual([damaged]);

    // This launch reads a text that the last run wrote itself, so nothing is unread and there is
    // still one copy.
    const next = await launchStore();
    expect(notice(next.store)).toBeUndefined();
    await next.save();
    expect(asides()).toHaveLength(1);
  },
);

test('nothing takes the place of an unread text that cannot be copied', async () => {
  await useOnce();
  mockPhone.disk.set(ROOT, 'garbage');
  mockPhone.refusesCopies = true;
  const {store, save} = await launchStore();
  await save();
  // The copy is made before the main key is written, so its error ends the save with the old text
  // in place.
  expect(mockPhone.disk.get(ROOT)).toBe('garbage');
  expect(notice(store)).toBe('Your latest changes are not saved yet');
});

test('a state that could not be read at all is put aside too', async () => {
  const text = await useOnce();
  mockPhone.unreadable = true;
  // Not awaited, so that the fault can end midway: one timer turn lets the read fail, then the
  // disk works again, and the save finds a text that was never read.
  const launching = launchStore();
  await wait(0);
  mockPhone.unreadable = false;
  const {store, save} = await launching;
  expect(notice(store)).toBe('Some of your data could not be read');
  await save();
  expect(asides().map(([, copy]) => copy)).toEqual([text]);
});

test('the notice of unread data is not taken for the last one that was saved', async () => {
  const {store, save} = await launchStore();
  const old = {type: 'info', title: 'Old', message: '', enableBackdropDismiss: true};
  store.dispatch(
    AppActions.showBottomNotificationModal({...old, type: 'info', actions: []}),
  );
  await save();
  const text = mockPhone.disk.get(ROOT) ?? '';
  mockPhone.disk.set(ROOT, text.replace(sliceOf(text, 'WALLET'), 'AAAA'));
  expect(notice((await launchStore()).store)).toBe('Some of your data could not be read');
});

test('a state restored onto another phone is put aside and opens there again', async () => {
  const text = await useOnce();
  mockPhone.id = 'phone-2';
  const {store, save} = await launchStore();
  expect(store.getState().APP.colorScheme).toBeNull();
  await save();
  const [copy] = asides();
  expect(copy?.[1]).toBe(text);
  // Only the copy goes back under the main key, with the first phone's id, on which opening it
  // depends.
  Object.assign(mockPhone, {id: 'phone-1', disk: new Map([[ROOT, copy?.[1] ?? '']])});
  expect((await launchStore()).store.getState().APP.colorScheme).toBe('dark');
});

test('only what changed is sealed anew, and nothing is written when nothing did', async () => {
  const before = JSON.parse(await useOnce());
  const {store, save} = await launchStore();
  await save();
  const writes = mockPhone.writes;
  // Changes the state but no saved field, so the slice's JSON stays equal and its sealed text is
  // used again.
  store.dispatch(AppActions.showOnGoingProcessModal('Sending'));
  await save();
  expect(mockPhone.writes).toBe(writes);
  store.dispatch(AppActions.setColorScheme('light'));
  await save();
  const after = JSON.parse(mockPhone.disk.get(ROOT) ?? '');
  // The other slices keep their exact text even across the restart, because opening a text also
  // records it as the one to reuse.
  expect(Object.keys(after).filter(name => after[name] !== before[name])).toEqual([
    'APP',
  ]);
});

test('a slice that cannot be saved keeps its older text, and the user is told', async () => {
  const text = await useOnce();
  const {store, save} = await launchStore();
  // As a mistake anywhere in the app could leave it: without its list of wallets.
  Object.assign(store.getState().WALLET.keys, {broken: {id: 'broken'}});
  store.dispatch(AppActions.setColorScheme('light'));
  await save();
  const after = mockPhone.disk.get(ROOT) ?? '';
  expect(sliceOf(after, 'WALLET')).toBe(sliceOf(text, 'WALLET'));
  expect(sliceOf(after, 'APP')).not.toBe(sliceOf(text, 'APP'));
  expect(notice(store)).toBe('Your latest changes are not saved yet');
});

test('what changes without a pause is saved all the same', async () => {
  const {store} = await launchStore();
  const change = (at: number) => {
    store.dispatch(AppActions.pinBannedUntil(at));
    store.dispatch(LogActions.info('busy'));
  };
  await wait(100);
  const writes = mockPhone.writes;
  // For 1300 ms the changes come a timer turn apart. Saving that waited for a pause would have
  // written nothing by the check, which calls no save itself.
  const end = Date.now() + 1300;
  for (let at = 1; Date.now() < end; at += 1) {
    change(at);
    await wait(0);
  }
  expect(mockPhone.writes).toBeGreaterThan(writes);
});

test('out of sight, where timers stand still, a change is saved at once', async () => {
  const {store, save} = await launchStore();
  await save();
  const writes = mockPhone.writes;
  mockPhone.hidden = true;
  store.dispatch(AppActions.setColorScheme('light'));
  // The save gets a single microtask, in which no timer can fire.
  await Promise.resolve();
  expect(mockPhone.writes).toBe(writes + 1);
});

test('a save that fails is told, leaves the older text whole, and is made good', async () => {
  const text = await useOnce();
  const {store, save} = await launchStore();
  mockPhone.full = true;
  store.dispatch(AppActions.setColorScheme('light'));
  await save();
  expect(notice(store)).toBe('Your latest changes are not saved yet');
  expect(mockPhone.disk.get(ROOT)).toBe(text);
  // The notice changes the state too, which must not bring the next one.
  const tries = mockPhone.tries;
  // The limit leaves room for a few tries, as the notice's own change may bring one; a loop of
  // failures and notices would run far past it.
  await wait(100);
  expect(mockPhone.tries - tries).toBeLessThan(5);
  mockPhone.full = false;
  // This change brings a save before the 5000 ms retry is due, and it carries the light theme
  // along with the new language.
  store.dispatch(AppActions.setDefaultLanguage('de'));
  await save();
  expect((await launchStore()).store.getState().APP).toMatchObject({
    colorScheme: 'light',
    defaultLanguage: 'de',
  });
});
