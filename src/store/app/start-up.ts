import {DeviceEmitterEvents} from '@/constants/device-events';
import {deviceEvents} from '@/platform/device-events';
import {hideSplashScreen} from '@/platform/splash-screen';
import {
  appInitCompleted,
  failedAppInit,
  showBlur,
  successAppInit,
} from '@/store/app/actions';
import type {Effect} from '@/store/effect';
import {getLocationData} from '@/store/location/effects';
import {LogActions} from '@/store/log/actions';
import {startMigration} from '@/store/wallet/older-app-migration';
import {getErrorString} from '@/utils/error-string';
import {sleep} from '@/utils/sleep';

/** Takes the app from a loaded store to a running app. Failures end up in the state. */
export const startAppInit = (): Effect<Promise<void>> => async (dispatch, getState) => {
  try {
    dispatch(LogActions.clear());
    dispatch(LogActions.info('Initializing app (Production)...'));

    const {APP, WALLET} = getState();
    // What was logged while the saved keys were rebuilt belongs to this launch's log.
    for (const logAction of WALLET.initLogs) {
      dispatch(logAction);
    }
    dispatch(LogActions.debug(`Network: ${APP.network}`));
    dispatch(LogActions.debug(`Theme: ${APP.colorScheme ?? 'system'}`));

    // So far this only shows a new user the way in. `migrationComplete` stays false, so that
    // the takeover of the older app's wallets also reaches those who start with this version.
    if (!APP.migrationComplete && !APP.introCompleted) {
      await dispatch(startMigration());
    }

    // Not awaited: nothing on the first screen needs the answer.
    void dispatch(getLocationData());

    dispatch(successAppInit());
    deviceEvents.emit(DeviceEmitterEvents.APP_DATA_INITIALIZED);
    dispatch(LogActions.info('Initialized app successfully.'));
    dispatch(appInitCompleted());
    deviceEvents.emit(DeviceEmitterEvents.APP_INIT_COMPLETED);
  } catch (error) {
    await dispatch(endFailedInit(error));
  }
};

const endFailedInit =
  (error: unknown): Effect<Promise<void>> =>
  async dispatch => {
    const text = getErrorString(error);
    await sleep(2000);
    // Without a network the screens still work; any other failure opens the debug screen.
    if (text !== 'Network Error') {
      dispatch(failedAppInit());
    }
    dispatch(LogActions.error(`Failed to initialize app: ${text}`));
    await sleep(500);
    dispatch(showBlur(false));
    await hideSplashScreen({fade: false});
  };
