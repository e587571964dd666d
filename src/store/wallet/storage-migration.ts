import {FLUSH, PAUSE} from 'redux-persist';
import {legacyStorage} from '@/platform/legacy-storage';
import {restartApp} from '@/platform/restart';
import {storage} from '@/platform/storage';
import {setMigrationMMKVStorageComplete} from '@/store/app/actions';
import type {AppDispatch, Effect} from '@/store/effect';
import {LogActions} from '@/store/log/actions';
import {putAside} from '@/store/persistence/unread';

const STATE = 'persist:root';

/** Nothing of this run is saved any more, so it must not go on, not even after a failure. */
let needsRestart = false;

/**
 * Ends the saving of the state once what waits is written. The running app has an older
 * state than the one that is being moved, and would write it over that one.
 */
const stopSaving = (dispatch: AppDispatch): Promise<unknown> => {
  needsRestart = true;
  dispatch({type: PAUSE});
  return new Promise(result => dispatch({type: FLUSH, result}));
};

const write = (key: string, text: string) => {
  storage.set(key, text);
  if (storage.getString(key) !== text) {
    throw new Error(`${key} was not stored as it was written`);
  }
};

/** Copies what only the older storage has, and its state in any case. */
const copyTexts = async (keys: string[]) => {
  for (const key of keys) {
    const text = await legacyStorage.getItem(key);
    const newer = storage.getString(key);
    if (!text || (newer && key !== STATE)) continue;
    if (newer && newer !== text) putAside(newer);
    write(key, text);
  }
};

/** Moves the saved state from the storage of earlier versions, then restarts the app on it. */
export const startMigrationMMKVStorage = (): Effect<Promise<void>> => async dispatch => {
  try {
    dispatch(LogActions.info('[startMigrationMMKVStorage] - starting...'));
    const keys = await legacyStorage.getAllKeys();
    if (!needsRestart && !keys.includes(STATE)) {
      dispatch(setMigrationMMKVStorageComplete());
      dispatch(LogActions.info('[MMKVStorage] nothing to migrate'));
      if (storage.getString(STATE)) {
        const entry = LogActions.info('success [setMigrationMMKVStorageComplete]');
        dispatch(LogActions.persistLog(entry));
      }
      return;
    }
    await stopSaving(dispatch);
    await copyTexts(keys);
    await legacyStorage.clear();
    await restartApp();
  } catch (error) {
    const entry = LogActions.error('[migrationMMKVStorage] failed -', error);
    dispatch(LogActions.persistLog(entry));
  }
};
