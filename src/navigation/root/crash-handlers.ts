/*
 * Builds the handlers for crashes in and outside the script around a given `dispatch`, so they
 * work without a component.
 */
import {APP_VERSION} from '@/constants/config';
import {setting} from '@/constants/settings';
import {showAlert} from '@/platform/alert';
import {Analytics} from '@/store/analytics/analytics';
import type {AppDispatch} from '@/store/effect';
import {LogActions} from '@/store/log/actions';
import {getErrorString} from '@/utils/error-string';

/**
 * A function, so that each crash makes its own event.
 */
const trackCrash = () =>
  Analytics.track('Crashed App', {
    build: setting('EXPO_PUBLIC_BUILD_REVISION'),
    version: APP_VERSION,
  });

export const createCrashHandlers = (dispatch: AppDispatch) => ({
  /** For errors of the script that nothing caught. */
  errorHandler: (error: unknown, isFatal: boolean) => {
    // Errors that aren't fatal end here, unreported and unlogged.
    if (!isFatal) return;
    // The report and the log entry are dispatched before the alert is shown.
    dispatch(trackCrash());
    const message = getErrorString(error);
    dispatch(LogActions.persistLog(LogActions.error(message)));
    showAlert({
      title: 'Unexpected error occurred',
      message: `\n        Error: ${message}\n        `,
      buttons: [{text: 'Close'}],
    });
  },

  /** For crashes outside the script. */
  exceptionHandler: () => {
    dispatch(trackCrash());
  },
});
