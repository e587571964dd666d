/*
 * Runs the start-up effect on a real Redux store with thunk, while the migration, the location
 * request and the splash screen are mocked. Each test builds its own store, dispatches the effect
 * and reads the outcome from the app state and the log. Fake timers stand in for the pauses on the
 * failure path, so those tests must move the clock themselves.
 */
import {applyMiddleware, legacy_createStore} from 'redux';
import {thunk} from 'redux-thunk';
import {DeviceEmitterEvents} from '@/constants/device-events';
import {deviceEvents} from '@/platform/device-events';
import {hideSplashScreen} from '@/platform/splash-screen';
import {setIntroCompleted, showBlur} from '@/store/app/actions';
import {startAppInit} from '@/store/app/start-up';
import type {AppDispatch} from '@/store/effect';
import {LogActions} from '@/store/log/actions';
import {rootReducer} from '@/store/root-reducer';

const mockMigrate = jest.fn<Promise<void>, []>();
// Jest lifts this call above the imports and lets the factory use an outer variable only if its
// name begins with "mock". `mockMigrate` is read when `startMigration` is called, by which time it
// is set.
jest.mock('@/store/wallet/older-app-migration', () => ({
  startMigration: () => mockMigrate,
}));
// If the start awaited this promise, it would never end and the tests would time out.
jest.mock('@/store/location/effects', () => ({
  // A server that never answers.
  getLocationData: () => () => new Promise(() => {}),
}));
jest.mock('@/platform/splash-screen', () => ({hideSplashScreen: jest.fn()}));

const newStore = () => {
  const start = rootReducer(undefined, {type: 'start'});
  // Stands for a line logged before the start, to show that it is replayed into the new log.
  const initLogs = [LogActions.info('bindKey - 1')];
  const store = legacy_createStore(
    rootReducer,
    {...start, WALLET: {...start.WALLET, initLogs}},
    applyMiddleware(thunk),
  );
  const dispatch: AppDispatch = store.dispatch;
  return {
    dispatch,
    app: () => store.getState().APP,
    log: () => store.getState().LOG.logs.map(({message}) => message),
  };
};

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  // `clearAllMocks` forgets calls but keeps implementations, so a rejection set by an earlier test
  // has to be replaced here.
  mockMigrate.mockResolvedValue();
});
afterEach(() => jest.useRealTimers());

test('the app gets ready without waiting for the network, and says so in order', async () => {
  const {dispatch, app, log} = newStore();
  const heard: unknown[] = [];
  const listeners = (['APP_DATA_INITIALIZED', 'APP_INIT_COMPLETED'] as const).map(name =>
    deviceEvents.addListener(DeviceEmitterEvents[name], () => {
      // The flags are read at the moment of the event, which shows that the state was updated
      // before listeners heard of it.
      heard.push([name, app().appIsLoading, app().appWasInit]);
    }),
  );
  // Must be missing from the log below, since the start clears it first.
  dispatch(LogActions.info('of the last launch'));

  await dispatch(startAppInit());

  for (const listener of listeners) listener.remove();
  expect(heard).toEqual([
    ['APP_DATA_INITIALIZED', false, false],
    ['APP_INIT_COMPLETED', false, true],
  ]);
  expect(log()).toEqual([
    'Initializing app (Production)...',
    'bindKey - 1',
    'Network: livenet',
    'Theme: system',
    'Initialized app successfully.',
  ]);
});

test("the older app's takeover is asked for until the intro is done, and stays open", async () => {
  const {dispatch, app} = newStore();
  await dispatch(startAppInit());
  expect(mockMigrate).toHaveBeenCalledTimes(1);

  dispatch(setIntroCompleted());
  await dispatch(startAppInit());
  // Still the one call from the first start: a completed intro skips the migration.
  expect(mockMigrate).toHaveBeenCalledTimes(1);
  expect(app().migrationComplete).toBe(false);
});

test.each([
  // thrown, its text in the log, whether the debug screen opens
  [new Error('Network Error'), 'Network Error', false],
  [new Error('damaged'), 'damaged', true],
  [{code: 7}, '{"code":7}', true],
])('a start that fails with %p ends in the state', async (thrown, text, failed) => {
  const {dispatch, app, log} = newStore();
  mockMigrate.mockRejectedValue(thrown);
  dispatch(showBlur(true));

  // Not awaited yet: the effect sleeps on the fake clock, which only moves in the lines below.
  const end = dispatch(startAppInit());
  // One millisecond short of the 2000 that the failure path waits before it touches the state.
  await jest.advanceTimersByTimeAsync(1999);
  expect(app().failedAppInit).toBe(false);

  await jest.advanceTimersByTimeAsync(1);
  expect(app().failedAppInit).toBe(failed);
  expect(log().at(-1)).toBe(`Failed to initialize app: ${text}`);
  expect(app().showBlur).toBe(true);

  // The second pause. Only after it is the blur lifted and the splash screen hidden, at 2500 in
  // total.
  await jest.advanceTimersByTimeAsync(500);
  await end;
  expect(app()).toMatchObject({showBlur: false, appIsLoading: true, appWasInit: false});
  expect(hideSplashScreen).toHaveBeenCalledWith({fade: false});
});
