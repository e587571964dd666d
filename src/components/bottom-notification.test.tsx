/*
 * Renders the sheet on a store with the app's root reducer and thunks, so that a tap runs through
 * the real actions and its effect can be read from the state. Each test opens the sheet with
 * `show`, which returns a function that tells whether the store still has it open.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {Provider} from 'react-redux';
import {applyMiddleware, legacy_createStore} from 'redux';
import {thunk} from 'redux-thunk';
import {BottomNotification} from '@/components/bottom-notification';
import {showBottomNotificationModal} from '@/store/app/actions';
import type {BottomNotificationConfig} from '@/store/app/types';
import {rootReducer} from '@/store/root-reducer';

jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);
jest.mock('@/platform/storage', () => ({storage: {getString: () => undefined}}));

const show = (config: BottomNotificationConfig) => {
  const store = legacy_createStore(rootReducer, applyMiddleware(thunk));
  render(
    <Provider store={store}>
      <BottomNotification />
    </Provider>,
  );
  act(() => void store.dispatch(showBottomNotificationModal(config)));
  return () => store.getState().APP.showBottomNotificationModal;
};

test('two quick taps run an action once, after the sheet was told to close', async () => {
  // The action notes whether the sheet is still open when it runs. It may use `runs`, declared
  // below, because it is called only on a tap.
  const isShown = show({
    title: 'Unconfirmed',
    actions: [{text: 'Speed up', action: () => runs.push(isShown())}],
  });
  const runs: boolean[] = [];
  const button = screen.getByRole('button', {name: 'Speed up'});

  // Both taps come before the action, which waits behind `sleep(0)`; the 5 ms give it time to run.
  await act(async () => {
    fireEvent.press(button);
    fireEvent.press(button);
    await new Promise(resolve => setTimeout(resolve, 5));
  });

  expect(runs).toEqual([false]);
});

test.each([
  [true, 'closes the sheet', 1],
  [undefined, 'does nothing', 0],
])('with enableBackdropDismiss %s a tap beside it %s', (enabled, _, dismissals) => {
  const onBackdropDismiss = jest.fn();
  const isShown = show({enableBackdropDismiss: enabled, onBackdropDismiss});
  // The backdrop is a plain view that reacts to the responder's release, so a press event would
  // not stand for a tap here.
  fireEvent(screen.getByTestId('modalBackdrop'), 'responderRelease');
  expect(isShown()).toBe(dismissals === 0);
  expect(onBackdropDismiss).toHaveBeenCalledTimes(dismissals);
});
