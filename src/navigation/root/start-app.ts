import {registerRootComponent} from 'expo';
import {AppRegistry} from 'react-native';
import {enableFreeze} from 'react-native-screens';
import {appInfo} from '@/navigation/root/app-info';
import {createAppStoreProvider} from '@/navigation/root/app-store-provider';
import {createCrashHandlers} from '@/navigation/root/crash-handlers';
import {setNativeCrashHandler, setScriptErrorHandler} from '@/platform/crash-hooks';
import {setUpTranslations} from '@/platform/i18n';
import {getStore} from '@/store/store';

/** Builds the store and hands the app's top component to the phone, or to the page. */
export const startApp = () => {
  // The saved settings have their first values by now: the phone's language is none of them.
  setUpTranslations();
  // Screens out of focus aren't drawn again until they are back in it.
  enableFreeze(true);
  const storeParts = getStore();
  const {errorHandler, exceptionHandler} = createCrashHandlers(storeParts.store.dispatch);
  setScriptErrorHandler(errorHandler);
  setNativeCrashHandler(exceptionHandler);
  const AppStoreProvider = createAppStoreProvider(storeParts, error =>
    errorHandler(error, true),
  );
  AppRegistry.registerComponent(appInfo.name, () => AppStoreProvider);
  // Also starts it in a page, and is what a phone project made by Expo looks for.
  registerRootComponent(AppStoreProvider);
};
