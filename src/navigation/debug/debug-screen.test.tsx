/*
 * Draws the debug screen in a real navigator over a fixed store, then goes through the path from
 * the button to the mail. The alert and the mail composer are mocks, so the test answers the alert
 * itself.
 */
import {NavigationContainer} from '@react-navigation/native';
import {fireEvent, render, screen} from '@testing-library/react-native';
import {Provider} from 'react-redux';
import {createStore} from 'redux';
import {DebugScreen} from '@/navigation/debug/debug-screen';
import {Root} from '@/navigation/root/root-stack';
import {type AlertContent, showAlert} from '@/platform/alert';
import {composeMail} from '@/platform/mail-composer';
import {LogActions} from '@/store/log/actions';

jest.mock('@/platform/alert', () => ({showAlert: jest.fn()}));
jest.mock('@/platform/mail-composer', () => ({composeMail: jest.fn()}));

/**
 * Plays the user's answer by running the handler of the button with that text in the latest alert.
 * Without such an alert, button or handler it does nothing.
 */
const answer = (text: string) => {
  const alert: AlertContent | undefined = jest.mocked(showAlert).mock.lastCall?.[0];
  alert?.buttons.find(button => button.text === text)?.onPress?.();
};

test('the log of this launch is shown, and mailed only after a warning', () => {
  const logs = [LogActions.debug('starting'), LogActions.error('no keys')];
  // The reducer returns the same state for every action. It holds the payloads, since the log
  // keeps entries and not actions.
  const store = createStore(() => ({LOG: {logs: logs.map(({payload}) => payload)}}));
  const log = '[debug] starting\n[error] no keys\n';
  render(
    <Provider store={store}>
      <NavigationContainer>
        <Root.Navigator>
          <Root.Screen
            name="Debug"
            component={DebugScreen}
            initialParams={{name: 'Failed app init'}}
          />
        </Root.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  expect(screen.getByText('Failed app init')).toBeVisible();
  // The default normalizer collapses white space, so the line breaks would go unchecked.
  expect(screen.getByText(log, {normalizer: text => text})).toBeVisible();

  fireEvent.press(screen.getByText('Send Logs By Email'));
  answer('Cancel');
  expect(composeMail).not.toHaveBeenCalled();

  // The mock still holds the same alert after "Cancel", so no second press is needed.
  answer('Continue');
  expect(composeMail).toHaveBeenCalledWith(
    {
      subject: 'Nexora Log',
      body: 'Session Logs.\nBe careful, this could contain sensitive private data\n\n\n\n',
      log,
    },
    expect.any(Function),
  );
});
