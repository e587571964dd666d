import {createNavigationContainerRef, type ParamListBase} from '@react-navigation/core';

/** The navigation container, for code outside screens. */
export const navigationRef = createNavigationContainerRef<ParamListBase>();

/** Opens a route, or does nothing while the container is not ready. */
export const navigate = (name: string, params?: object) => {
  if (navigationRef.isReady()) {
    navigationRef.navigate(name, params);
  }
};
