/*
 * Runs the migration effect by hand with a mocked dispatch, against a real navigation container
 * whose ref is the one the effect uses. The root routes then tell where the user ended up, both
 * when navigation was ready before the effect and when it became ready after it.
 */
import {NavigationContainer} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {act, render} from '@testing-library/react-native';
import type {AppDispatch} from '@/store/effect';
import {navigationRef} from '@/store/navigation-ref';
import {startMigration} from '@/store/wallet/older-app-migration';

const Stack = createNativeStackNavigator();
const Screen = () => null;

const open = (first: string) =>
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator initialRouteName={first}>
        <Stack.Screen name="Start" component={Screen} />
        <Stack.Screen name="OnboardingStart" component={Screen} />
        <Stack.Screen name="Debug" component={Screen} />
      </Stack.Navigator>
    </NavigationContainer>,
  );

const migrate = async () => {
  const dispatch = jest.fn();
  await act(() => startMigration()(dispatch as AppDispatch, jest.fn()));
  expect(dispatch).toHaveBeenCalledWith({type: 'APP/SET_INTRO_COMPLETED'});
};

const routes = () => navigationRef.getRootState()?.routes.map(({name}) => name);

test.each([
  ['Start', 'OnboardingStart'],
  ['Debug', 'Debug'],
])('a new user on %s is led to %s', async (first, expected) => {
  open(first);
  await migrate();
  // The whole list is compared: had the onboarding been pushed instead of replacing Start, there
  // would be two routes.
  expect(routes()).toEqual([expected]);
});

test('navigation that is ready only later leads to the onboarding too', async () => {
  // No container is mounted yet, so the effect can only leave a listener for the ready event.
  await migrate();
  open('Start');
  await act(async () => {});
  expect(routes()).toEqual(['OnboardingStart']);
});
