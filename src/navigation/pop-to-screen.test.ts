/*
 * Runs `popToScreen` against the library's own stack router, without drawing a navigator.
 */
import {type StackActionType, StackRouter} from '@react-navigation/core';
import {popToScreen} from '@/navigation/pop-to-screen';

/** The stack as the router leaves it, from the bottom up. */
const popFrom = (names: string[], target: string): string[] => {
  const router = StackRouter({});
  const options = {routeNames: names, routeParamList: {}, routeGetIdList: {}};
  let state = router.getRehydratedState({routes: names.map(name => ({name}))}, options);
  const dispatch = (action: StackActionType) => {
    const next = router.getStateForAction(state, action, options);
    // The router answers null to an action it can't handle, which would otherwise look like an
    // unchanged stack.
    if (!next)
      throw new Error(`The stack of ${names} can't do ${JSON.stringify(action)}`);
    // The router may return a partial state; this completes it for the next read.
    state = router.getRehydratedState(next, options);
  };
  popToScreen({getState: () => state, dispatch}, target);
  return state.routes.map(({name}) => name);
};

// In the second case the lowest "Settings" is at index 1 of 4, so 4 - 1 - 1 = 2 routes are popped.
test.each([
  [['Home', 'Settings', 'Connect'], 'Settings', ['Home', 'Settings']],
  [['Home', 'Settings', 'Connect', 'Settings'], 'Settings', ['Home', 'Settings']],
  [['Settings'], 'Settings', ['Settings']],
  [['Home', 'Connect'], 'Settings', ['Home', 'Connect']],
])('from %j back to %s', (names, target, expected) => {
  expect(popFrom(names, target)).toEqual(expected);
});
