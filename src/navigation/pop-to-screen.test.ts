import {type StackActionType, StackRouter} from '@react-navigation/core';
import {popToScreen} from '@/navigation/pop-to-screen';

/** The stack as the router leaves it, from the bottom up. */
const popFrom = (names: string[], target: string): string[] => {
  const router = StackRouter({});
  const options = {routeNames: names, routeParamList: {}, routeGetIdList: {}};
  let state = router.getRehydratedState({routes: names.map(name => ({name}))}, options);
  const dispatch = (action: StackActionType) => {
    const next = router.getStateForAction(state, action, options);
    state = router.getRehydratedState(next ?? state, options);
  };
  popToScreen({getState: () => state, dispatch}, target);
  return state.routes.map(({name}) => name);
};

test.each([
  [['Home', 'Settings', 'Connect', 'Confirm'], 'Settings', ['Home', 'Settings']],
  [['Home', 'Settings', 'Connect', 'Settings'], 'Settings', ['Home', 'Settings']],
  [['Home', 'Settings'], 'Settings', ['Home', 'Settings']],
  [['Home', 'Connect'], 'Settings', ['Home', 'Connect']],
])('from %j back to %s', (names, target, expected) => {
  expect(popFrom(names, target)).toEqual(expected);
});
