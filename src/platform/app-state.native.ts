/*
 * Reports changes of React Native's app state, folding whatever is neither "active" nor
 * "background" into "inactive".
 */
import {AppState} from 'react-native';
import type {AppActivity} from '@/platform/app-state';

export const addAppStateListener = (listener: (state: AppActivity) => void) =>
  AppState.addEventListener('change', state =>
    listener(state === 'active' || state === 'background' ? state : 'inactive'),
  );
