import {hide, preventAutoHideAsync, setOptions} from 'expo-splash-screen';
import {sleep} from '@/utils/sleep';

// Without this the phone takes the splash screen away before there is anything to see.
preventAutoHideAsync().catch(() => {});

export const hideSplashScreen = async ({fade}: {fade: boolean}): Promise<void> => {
  const duration = fade ? 250 : 0;
  setOptions({fade, duration});
  hide();
  await sleep(duration);
};
