import {AppState} from 'react-native';
import {createMMKV} from 'react-native-mmkv';
import type {KeyValueStore} from '@/platform/key-value-store';

const mmkv = createMMKV({
  id: 'mmkv.default',
  // Otherwise one damaged byte makes it throw away everything, wallets included.
  recoveryStrategy: 'recover-on-error',
});

/** The app's one key-value store. What was set when a call returns outlives the app. */
export const storage: KeyValueStore = {
  getString: key => mmkv.getString(key),
  set: (key, text) => mmkv.set(key, text),
  delete: key => {
    mmkv.remove(key);
  },
  getAllKeys: () => mmkv.getAllKeys(),
};

export const onLeaving = (listener: () => void): void => {
  AppState.addEventListener('change', state => {
    if (state !== 'active') {
      listener();
    }
  });
};

export const isLeaving = (): boolean => AppState.currentState !== 'active';

/** A failed write throws here, so there is nothing to call back about. */
export const onWriteFailure = (_listener: (error: unknown) => void): void => {};

/** Ready from the first moment. */
export const openStorage = (ready: () => void): void => ready();
