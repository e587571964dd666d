import {type Action, applyMiddleware, createStore, type Store} from 'redux';
import {type Persistor, persistReducer, persistStore} from 'redux-persist';
import autoMergeLevel2 from 'redux-persist/lib/stateReconciler/autoMergeLevel2';
import {thunk} from 'redux-thunk';
import {getUniqueId} from '@/platform/device-id';
import {StorageUnavailable} from '@/platform/key-value-store';
import {isLeaving, onLeaving, onWriteFailure} from '@/platform/storage';
import {createTextCipher} from '@/platform/text-cipher';
import {transformContacts} from '@/store/contact/transform-contacts';
import type {AppDispatch} from '@/store/effect';
import {LogActions} from '@/store/log/actions';
import {createBlackListTransform} from '@/store/persistence/black-list-transform';
import {createEncryptTransform} from '@/store/persistence/encrypt-transform';
import {
  failedSaveNotice,
  noStorageNotice,
  unreadStateNotice,
} from '@/store/persistence/notices';
import {readStoredState} from '@/store/persistence/read-stored-state';
import {createSealedStateStorage} from '@/store/persistence/sealed-state-storage';
import {takeUnread} from '@/store/persistence/unread';
import {persistBlackLists, rootReducer} from '@/store/root-reducer';
import type {RootState} from '@/store/root-state';
import {bindWalletKeys} from '@/store/wallet/bind-wallet-keys';
import {getErrorString} from '@/utils/error-string';

export type AppStore = Omit<Store<RootState>, 'dispatch'> & {dispatch: AppDispatch};

const SAVE_WITHIN = 1000;

/**
 * The persistence layer takes one slice a tick, and writes nothing while there is another to
 * take. That is never while two of them keep changing, and ticks hardly come while the app is
 * out of sight. So this makes it finish.
 */
const saveInTime = (store: AppStore, persistor: Persistor) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let isSaving = false;
  const save = () => {
    clearTimeout(timer);
    timer = undefined;
    isSaving = true;
    persistor.flush();
    isSaving = false;
  };
  store.subscribe(() => {
    if (isSaving) {
      return;
    }
    if (isLeaving()) {
      queueMicrotask(save);
    } else {
      timer ??= setTimeout(save, SAVE_WITHIN);
    }
  });
  onLeaving(save);
};

/** Builds the app's one store and starts to load the stored state into it. */
export const getStore = (): {store: AppStore; persistor: Persistor} => {
  // Saving also runs inside of a dispatch, where another one isn't allowed.
  const dispatchSoon = (action: Action<string>) =>
    queueMicrotask(() => store.dispatch(action));

  const onCipherError = (error: unknown) => {
    const entry = LogActions.error(`Encrypt transform failed - ${getErrorString(error)}`);
    dispatchSoon(LogActions.persistLog(entry));
  };
  const onSaveFailure = (error: unknown) =>
    dispatchSoon(
      error instanceof StorageUnavailable ? noStorageNotice() : failedSaveNotice(),
    );

  const encrypt = createEncryptTransform(
    createTextCipher(getUniqueId()),
    [bindWalletKeys, transformContacts, createBlackListTransform(persistBlackLists)],
    error => {
      onCipherError(error);
      onSaveFailure(error);
    },
  );
  const stateStorage = createSealedStateStorage(onSaveFailure);
  let isIncomplete = false;

  const persistedReducer = persistReducer<RootState>(
    {
      key: 'root',
      storage: stateStorage,
      // The sealed slices are texts already.
      serialize: false,
      // However slow a device is: to go on without its state would overwrite it.
      timeout: 0,
      stateReconciler: autoMergeLevel2,
      transforms: [encrypt],
      getStoredState: async () => {
        try {
          const text = await stateStorage.getItem('persist:root');
          if (!text) {
            return undefined;
          }
          const state = readStoredState(text, encrypt, onCipherError);
          isIncomplete = takeUnread().length > 0;
          if (!isIncomplete) {
            stateStorage.markRead(text);
          }
          return {...state, _persist: {version: -1, rehydrated: true}};
        } catch (error) {
          onCipherError(error);
          isIncomplete = true;
          return undefined;
        }
      },
    },
    rootReducer,
  );

  const store = createStore(persistedReducer, applyMiddleware(thunk)) as AppStore;
  const persistor = persistStore(store, null, () => {
    // Not before: the loaded state would bring back the last notice in its place.
    if (isIncomplete) {
      store.dispatch(unreadStateNotice());
    }
  });
  saveInTime(store, persistor);
  onWriteFailure(onSaveFailure);
  return {store, persistor};
};

export default getStore;
