import {DeviceEmitterEvents} from '@/constants/device-events';
import type {AppActivity} from '@/platform/app-state';
import {deviceEvents} from '@/platform/device-events';
import {getLaunchUrl} from '@/platform/links';
import {hideSplashScreen} from '@/platform/splash-screen';
import {checkingBiometricForSending, showBlur} from '@/store/app/actions';
import type {Effect} from '@/store/effect';

type UrlHandler = (event: {url?: string}) => Promise<boolean | undefined>;

/** Runs once, when there are screens to navigate to. */
export const onNavigationReady =
  (handleUrl: UrlHandler): Effect<Promise<void>> =>
  async (dispatch, getState) => {
    deviceEvents.emit(DeviceEmitterEvents.APP_NAVIGATION_READY);
    // Both are saved with the state, but what they stand for ended with the last run.
    dispatch(checkingBiometricForSending(false));
    dispatch(showBlur(false));
    await hideSplashScreen({fade: true});
    if (getState().APP.onboardingCompleted) {
      await handleUrl({url: (await getLaunchUrl()) ?? undefined});
    }
  };

/**
 * `checkingBiometricForSending` keeps the lock away while the system's prompt is over the app. The
 * prompt makes the app inactive at most, so in the background the flag has had its time.
 */
export const onAppStateChange =
  (activity: AppActivity): Effect =>
  (dispatch, getState) => {
    if (activity !== 'inactive' && getState().APP.checkingBiometricForSending) {
      dispatch(checkingBiometricForSending(false));
    }
  };
