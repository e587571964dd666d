/*
 * Renders the real app root on a store made of the real reducer and thunk, with the platform
 * modules mocked. `open` starts the app with chosen saved settings, and `turn` plays a change of
 * the app's activity to the registered listeners. The tests then look at the store, the navigation
 * ref or the screen. Timers are fake, so the debounced report can be stepped to the millisecond.
 */
import {act, render, screen} from '@testing-library/react-native';
import {Provider} from 'react-redux';
import {applyMiddleware, legacy_createStore} from 'redux';
import {thunk} from 'redux-thunk';
import {NexoraDarkTheme, NexoraLightTheme, type NexoraTheme} from '@/constants/themes';
import {getNavigationTabName} from '@/navigation/root/get-navigation-tab-name';
import AppRoot from '@/navigation/root/root';
import type {AppActivity} from '@/platform/app-state';
import {getAppearance} from '@/platform/appearance';
import {waitingCalls} from '@/store/analytics/analytics';
import {checkingBiometricForSending, failedAppInit} from '@/store/app/actions';
import type {AppState} from '@/store/app/types';
import {navigate, navigationRef} from '@/store/navigation-ref';
import {rootReducer} from '@/store/root-reducer';

jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);
/**
 * Jest lifts `jest.mock` calls above the imports and lets their factories use outer variables only
 * if the name starts with `mock`. The set is touched when a listener is added, by which time it
 * exists.
 */
const mockListeners = new Set<(activity: AppActivity) => void>();
jest.mock('@/platform/app-state', () => ({
  addAppStateListener: (listener: (activity: AppActivity) => void) => {
    mockListeners.add(listener);
    return {remove: () => mockListeners.delete(listener)};
  },
}));
jest.mock('@/platform/appearance', () => ({
  getAppearance: jest.fn(() => 'light'),
  addAppearanceListener: () => ({remove: () => {}}),
}));
jest.mock('@/platform/splash-screen', () => ({hideSplashScreen: jest.fn()}));
jest.mock('@/platform/storage', () => ({storage: {getString: () => undefined}}));
// A plain action replaces the real start-up, so a test decides for itself whether the start fails.
jest.mock('@/store/app/start-up', () => ({startAppInit: () => ({type: 'start'})}));

const turn = (activity: AppActivity) =>
  act(async () => {
    for (const listener of mockListeners) listener(activity);
  });

const open = async (saved: Partial<AppState>) => {
  // An undefined state makes the reducer return its initial one. `saved` then replaces single
  // fields of `APP` and leaves the others at their defaults.
  const start = rootReducer(undefined, {type: 'start'});
  const store = legacy_createStore(
    rootReducer,
    {...start, APP: {...start.APP, ...saved}},
    applyMiddleware(thunk),
  );
  render(
    <Provider store={store}>
      <AppRoot />
    </Provider>,
  );
  // Lets promises that settle during mounting finish inside `act`, so their updates are applied
  // before the test goes on.
  await act(async () => {});
  return store;
};

beforeEach(() => jest.useFakeTimers());

test.each([
  ['on a new install', {}, 'Start'],
  ['after the intro', {introCompleted: true}, 'OnboardingStart'],
  ['after onboarding', {introCompleted: true, onboardingCompleted: true}, 'Home'],
])('the first screen %s', async (_, saved, route) => {
  await open(saved);
  expect(navigationRef.getCurrentRoute()?.name).toBe(route);
});

test('a failed start leads to the debug screen', async () => {
  const {dispatch} = await open({});
  act(() => void dispatch(failedAppInit()));
  expect(screen.getByText('Failed app init')).toBeVisible();
});

test('of quick moves between tabs the last is reported', async () => {
  const {getState} = await open({onboardingCompleted: true});
  // The queue is shared by the whole module, so calls left from the opening are dropped. Setting
  // the length empties the same array that the analytics code fills.
  waitingCalls.length = 0;
  for (const tab of ['Shop', 'Card', 'Home', 'Shop', 'Bills']) {
    act(() => navigate(tab));
    // One millisecond short of the delay of 300, so each move restarts the wait before a report is
    // due. After `Bills`, 299 + 1 completes it, and only that move is reported.
    act(() => jest.advanceTimersByTime(299));
  }
  expect(waitingCalls).toHaveLength(0);
  act(() => jest.advanceTimersByTime(1));

  expect(waitingCalls).toMatchObject([{name: 'Bills Tab', properties: {screen: ''}}]);
  expect(getState().LOG.logs.at(-1)?.message).toBe('Navigation event... Tabs');
  expect(getNavigationTabName()).toBe('Bills');
});

test("a payment's biometric prompt keeps the lock away only while it is up", async () => {
  const {dispatch, getState} = await open({checkingBiometricForSending: true});
  const isChecking = () => getState().APP.checkingBiometricForSending;
  expect(isChecking()).toBe(false); // left over from the last launch

  dispatch(checkingBiometricForSending(true));
  // A system prompt can make the app inactive without the user leaving it, so the flag must
  // survive this step. Going to the background ends the exemption.
  await turn('inactive');
  expect(isChecking()).toBe(true);
  await turn('background');
  expect(isChecking()).toBe(false);
});

test('a change of the phone theme shows on return to the app', async () => {
  await open({onboardingCompleted: true});
  const color = (theme: NexoraTheme) => ({color: theme.colors.description});
  expect(screen.getByText('Home')).toHaveStyle(color(NexoraLightTheme));
  // The mocked appearance listener never fires, so only the return to the app can make the theme
  // be read again.
  jest.mocked(getAppearance).mockReturnValue('dark');
  await turn('active');
  expect(screen.getByText('Home')).toHaveStyle(color(NexoraDarkTheme));
});
