/*
 * Renders the tabs as the only screen of the root stack and moves between them as a user would, by
 * pressing their accessibility labels. The focused tab is read from the navigation ref.
 */
import {NavigationContainer} from '@react-navigation/native';
import {render, screen, userEvent} from '@testing-library/react-native';
import {Root, RootStacks} from '@/navigation/root/root-stack';
import {TabsStack} from '@/navigation/tabs/tabs-stack';
import {onHardwareBack} from '@/platform/hardware-back';
import {navigationRef} from '@/store/navigation-ref';

// Nothing is registered with the phone, but the mock records the handler. It returns a function
// because the focus effect uses that as its cleanup.
jest.mock('@/platform/hardware-back', () => ({onHardwareBack: jest.fn(() => () => {})}));

const user = userEvent.setup();
const focusedTab = () => navigationRef.getCurrentRoute()?.name;

beforeEach(() => {
  // On a busy machine a press that lasts real time becomes a long one, which does nothing.
  jest.useFakeTimers();
  render(
    <NavigationContainer ref={navigationRef}>
      <Root.Navigator>
        <Root.Screen name={RootStacks.TABS} component={TabsStack} />
      </Root.Navigator>
    </NavigationContainer>,
  );
});

test('each tab opens its page, and the middle of the bar opens none', async () => {
  expect(focusedTab()).toBe('Home');
  for (const name of ['Shop', 'Bills', 'Card']) {
    await user.press(screen.getByLabelText(name));
    expect(focusedTab()).toBe(name);
  }
  // `Card` is still focused from the loop, so a slot that navigated would show up as another name.
  await user.press(screen.getByTestId('transact-slot'));
  expect(focusedTab()).toBe('Card');
});

test("the phone's back button changes nothing on a tab", async () => {
  await user.press(screen.getByLabelText('Shop'));
  // Takes the handler from the latest registration. If there was none, the empty array leaves it
  // undefined and the expectation below fails.
  const [handlePress] = jest.mocked(onHardwareBack).mock.lastCall ?? [];

  // True tells the phone that the press was dealt with, so its default action doesn't follow.
  expect(handlePress?.()).toBe(true);
  expect(navigationRef.canGoBack()).toBe(false);
});
