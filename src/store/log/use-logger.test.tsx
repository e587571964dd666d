/*
 * Renders the logger hook under a real store that holds just the log, to check that the object
 * survives a rerender and that its methods dispatch.
 */
import {renderHook} from '@testing-library/react-native';
import type {PropsWithChildren} from 'react';
import {Provider} from 'react-redux';
import {createStore} from 'redux';
import {logReducer} from '@/store/log/reducer';
import {LogLevel} from '@/store/log/types';
import {useLogger} from '@/store/log/use-logger';

// A plain entry never touches storage, so the stub needs no set.
jest.mock('@/platform/storage', () => ({storage: {getString: () => undefined}}));

test('stays the same object from render to render and writes to the log', () => {
  const store = createStore(logReducer);
  const wrapper = ({children}: PropsWithChildren) => (
    <Provider store={store}>{children}</Provider>
  );
  const {result, rerender} = renderHook(useLogger, {wrapper});
  const first = result.current;
  rerender({});
  // A stable object can stand in dependency lists without setting off effects again.
  expect(result.current).toBe(first);

  first.warn('careful');
  expect(store.getState().logs).toMatchObject([
    {level: LogLevel.Warn, message: 'careful'},
  ]);
});
