import {StackActions} from '@react-navigation/core';
import {setIntroCompleted} from '@/store/app/actions';
import type {Effect} from '@/store/effect';
import {LogActions} from '@/store/log/actions';
import {navigationRef} from '@/store/navigation-ref';

/** Takes the place of the intro's first screen, and of no other that the user is on. */
const showOnboarding = () => {
  if (navigationRef.getCurrentRoute()?.name === 'Start') {
    navigationRef.dispatch(StackActions.replace('OnboardingStart'));
  }
};

const whenNavigationIsReady = (run: () => void) => {
  if (navigationRef.isReady()) {
    run();
    return;
  }
  const stop = navigationRef.addListener('ready', () => {
    stop();
    run();
  });
};

/** Leads a user for whom nothing is taken over from an older app to the onboarding. */
export const startMigration = (): Effect<Promise<void>> => async dispatch => {
  dispatch(LogActions.info('[startMigration] - starting...'));
  dispatch(setIntroCompleted());
  whenNavigationIsReady(showOnboarding);
};
