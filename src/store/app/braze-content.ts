import type {Effect} from '@/store/effect';
import {LogActions} from '@/store/log/actions';

/** Asks the engagement service for fresh content cards, once the app is tied to one. */
export const requestBrazeContentRefresh = (): Effect<Promise<void>> => async dispatch => {
  dispatch(LogActions.info('Refreshing Braze content...'));
};
