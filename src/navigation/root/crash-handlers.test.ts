/*
 * Checks what the two crash handlers report, log and show. A small dispatch stands in for the
 * store: effects are run and plain actions are collected in `logged`.
 */
import {createCrashHandlers} from '@/navigation/root/crash-handlers';
import {showAlert} from '@/platform/alert';
import {waitingCalls} from '@/store/analytics/analytics';
import type {AppDispatch} from '@/store/effect';
import {LogActionTypes} from '@/store/log/actions';

jest.mock('@/platform/alert', () => ({showAlert: jest.fn()}));

const logged: unknown[] = [];
const dispatch: AppDispatch = (action: unknown) =>
  typeof action === 'function' ? action() : logged.push(action);
const {errorHandler, exceptionHandler} = createCrashHandlers(dispatch);

// `waitingCalls` belongs to the analytics module and outlives a test, so it is emptied in place
// along with the log.
beforeEach(() => {
  logged.length = 0;
  waitingCalls.length = 0;
  jest.clearAllMocks();
});

/**
 * An object that contains itself makes `JSON.stringify` throw, which tests the fallback to
 * `[object Object]`.
 */
const circle: {self?: object} = {};
circle.self = circle;
// An `Error` gives its bare message, whereas a thrown text is shown as JSON and so keeps its
// quotes.
test.each([
  [new Error('Out of luck'), 'Out of luck'],
  ['a text', '"a text"'],
  [{code: 7}, '{"code":7}'],
  [undefined, 'Unknown error'],
  [circle, '[object Object]'],
])('a fatal error is reported, kept in the log and shown: %p', (error, message) => {
  errorHandler(error, true);
  expect(waitingCalls).toMatchObject([{kind: 'track', name: 'Crashed App'}]);
  expect(logged).toMatchObject([
    {type: LogActionTypes.ADD_PERSISTED_LOG, payload: {message}},
  ]);
  expect(showAlert).toHaveBeenCalledWith({
    title: 'Unexpected error occurred',
    message: `\n        Error: ${message}\n        `,
    buttons: [{text: 'Close'}],
  });
});

test('an error that is not fatal leaves no trace, a native crash only a report', () => {
  errorHandler(new Error('quiet'), false);
  expect(waitingCalls).toHaveLength(0);
  exceptionHandler();
  expect(waitingCalls).toHaveLength(1);
  expect(logged).toHaveLength(0);
  expect(showAlert).not.toHaveBeenCalled();
});
