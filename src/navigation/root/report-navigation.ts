/*
 * Turns a navigation state into a log entry and an analytics event. It looks two levels deep: at
 * the focused route of the outer navigator, then at the focused route inside that one.
 */
import type {NavigationState, PartialState} from '@react-navigation/native';
import {APP_ANALYTICS_ENABLED} from '@/constants/config';
import {RootStacks} from '@/navigation/root/root-stack';
import {Analytics} from '@/store/analytics/analytics';
import type {Effect} from '@/store/effect';
import {LogActions} from '@/store/log/actions';

type State = NavigationState | PartialState<NavigationState>;

/**
 * A partial state may lack an index, and then its first route counts. No state gives no route.
 */
const focusedRoute = (state?: State) => state?.routes[state.index ?? 0];

/** Logs and reports where the user is. A route without a navigator of its own isn't reported. */
export const reportNavigation =
  (state?: State): Effect =>
  dispatch => {
    const route = focusedRoute(state);
    // With `Bills` focused inside `Tabs`, the log names `Tabs` while the analytics event is called
    // `Bills Tab`.
    const nested = focusedRoute(route?.state);
    if (!route || !nested) return;
    dispatch(LogActions.info(`Navigation event... ${route.name}`));
    if (!APP_ANALYTICS_ENABLED) return;
    dispatch(
      route.name === RootStacks.TABS
        ? Analytics.screen(`${nested.name} Tab`, {screen: ''})
        : Analytics.screen(route.name, {screen: nested.name}),
    );
  };
