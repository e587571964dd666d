import {
  type NavigationState,
  StackActions,
  type StackActionType,
} from '@react-navigation/core';

/** What a screen of a stack can do with it. */
interface StackNavigation {
  getState(): NavigationState;
  dispatch(action: StackActionType): void;
}

/** Goes back to the lowest route of that name. Without one below the top, nothing happens. */
export const popToScreen = (navigation: StackNavigation, routeName: string): void => {
  const {routes} = navigation.getState();
  const index = routes.findIndex(({name}) => name === routeName);
  const above = routes.length - 1 - index;
  if (index !== -1 && above > 0) navigation.dispatch(StackActions.pop(above));
};
