/*
 * Nests the layers that stand between the store and the app's screens. The store provider is
 * outermost because `AppInitialization` reads and dispatches through it. The crash boundary
 * encloses the gate, so errors in drawing any layer below it reach `onCrash` too.
 */
import {Provider} from 'react-redux';
import {PersistGate} from 'redux-persist/integration/react';
import {AppInitialization} from '@/navigation/root/app-initialization';
import {CrashBoundary} from '@/navigation/root/crash-boundary';
import AppRoot from '@/navigation/root/root';
import type {getStore} from '@/store/store';

type StoreParts = ReturnType<typeof getStore>;

/** Makes the app's top component. It shows nothing until the stored state is loaded. */
export const createAppStoreProvider = (
  {store, persistor}: StoreParts,
  onCrash: (error: unknown) => void,
) =>
  function AppStoreProvider() {
    return (
      <Provider store={store}>
        <CrashBoundary onCrash={onCrash}>
          <PersistGate persistor={persistor}>
            <AppInitialization>
              <AppRoot />
            </AppInitialization>
          </PersistGate>
        </CrashBoundary>
      </Provider>
    );
  };
