/*
 * Checks the gate around the app with the real reducer and thunk middleware, while the move itself
 * is a mock.
 */
import {fireEvent, render, screen} from '@testing-library/react-native';
import {Text} from 'react-native';
import {Provider} from 'react-redux';
import {applyMiddleware, legacy_createStore} from 'redux';
import {thunk} from 'redux-thunk';
import {AppInitialization} from '@/navigation/root/app-initialization';
import {setMigrationMMKVStorageComplete} from '@/store/app/actions';
import {rootReducer} from '@/store/root-reducer';

/**
 * Jest lifts `jest.mock` above this line and lets its factory name only outer variables that start
 * with `mock`.
 */
const mockMigrate = jest.fn();
jest.mock('@/store/wallet/storage-migration', () => ({
  startMigrationMMKVStorage: () => mockMigrate,
}));
jest.mock('@/platform/splash-screen', () => ({hideSplashScreen: jest.fn()}));
jest.mock('@/platform/storage', () => ({storage: {getString: () => undefined}}));

test('the app waits for the move of its data, and a failed one can be tried again', async () => {
  // The first run ends without setting the flag, which counts as failed. The second sets it
  // through the dispatch that the middleware passes in.
  mockMigrate
    .mockResolvedValueOnce(undefined)
    .mockImplementationOnce(async dispatch =>
      dispatch(setMigrationMMKVStorageComplete()),
    );
  render(
    <Provider store={legacy_createStore(rootReducer, applyMiddleware(thunk))}>
      <AppInitialization>
        <Text>the app</Text>
      </AppInitialization>
    </Provider>,
  );

  fireEvent.press(await screen.findByText('Try again'));

  expect(await screen.findByText('the app')).toBeVisible();
  // One run at mount, one from the button.
  expect(mockMigrate).toHaveBeenCalledTimes(2);
});
