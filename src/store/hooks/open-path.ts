import {getActionFromState, getStateFromPath} from '@react-navigation/core';
import {APP_DEEPLINK_PREFIX} from '@/constants/config';
import {getLinkingConfig} from '@/store/hooks/linking-config';
import {navigationRef} from '@/store/navigation-ref';

/** Opens the route that the path table has for a link, and says whether there is one. */
export const openPath = (url: string): boolean => {
  const config = getLinkingConfig();
  const state = getStateFromPath(url.replace(APP_DEEPLINK_PREFIX, '/'), config);
  if (!state || !navigationRef.isReady()) return false;
  const action = getActionFromState(state, config);
  if (action) {
    navigationRef.dispatch(action);
  } else {
    navigationRef.reset(state);
  }
  return true;
};
