import {requestBrazeContentRefresh} from '@/store/app/braze-content';
import {startAppInit} from '@/store/app/start-up';

export * as AppActions from '@/store/app/actions';

export const AppEffects = {requestBrazeContentRefresh, startAppInit};
