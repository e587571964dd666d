import {useSyncExternalStore} from 'react';
import {NexoraDarkTheme, NexoraLightTheme, type NexoraTheme} from '@/constants/themes';
import {addAppStateListener} from '@/platform/app-state';
import {addAppearanceListener, getAppearance} from '@/platform/appearance';
import {useAppSelector} from '@/store/hooks/use-app-selector';

// A phone may change its appearance while the app sleeps, so a return to the app asks again.
const listen = (listener: () => void) => {
  const listeners = [addAppearanceListener(listener), addAppStateListener(listener)];
  return () => {
    for (const {remove} of listeners) remove();
  };
};

/** The theme that the user chose, else the phone's. */
export const useCurrentTheme = (): NexoraTheme => {
  const chosen = useAppSelector(({APP}) => APP.colorScheme);
  const ofPhone = useSyncExternalStore(listen, getAppearance);
  return (chosen ?? ofPhone) === 'dark' ? NexoraDarkTheme : NexoraLightTheme;
};
