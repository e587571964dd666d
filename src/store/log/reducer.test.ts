/*
 * Covers the log from action creators to storage, with a map in place of the device's storage and
 * a fixed clock. It checks how messages become text, what goes to memory and what to the store,
 * and how clearing and damaged stored lists are handled.
 */
import {LogActions} from '@/store/log/actions';
import {logReducer} from '@/store/log/reducer';
import {LogLevel} from '@/store/log/types';

/**
 * Jest lifts the mock below above this line and lets its factory use outside variables only when
 * their names start with "mock". The map is read inside the functions, so it exists by the time
 * they are called.
 */
const mockStored = new Map<string, string>();
jest.mock('@/platform/storage', () => ({
  storage: {
    getString: (key: string) => mockStored.get(key),
    set: (key: string, text: string) => mockStored.set(key, text),
  },
}));

const KEY = 'persist:logs';
const now = new Date('2024-05-20T12:00:00.000Z');
const {clear, debug, error, info, persistLog} = LogActions;
const entry = (timestamp: string) => ({timestamp, level: LogLevel.Error, message: 'x'});

// The clock must stand still, because entries are stamped on creation and trimming counts back
// from the current time.
beforeEach(() => {
  mockStored.clear();
  jest.useFakeTimers({now});
});
afterEach(() => jest.useRealTimers());

describe('the message', () => {
  // An object that contains itself can't be written as JSON, so its message falls back to "[object
  // Object]".
  const circle: Record<string, unknown> = {};
  circle.self = circle;

  test.each([
    [info('done'), 'done'],
    [info('failed:', new Error('no network')), 'failed: no network'],
    [info(new Error('no network')), 'no network'],
    [info([new Error('one'), 'two']), '["one","two"]'],
    [info({wei: 10n ** 18n}), '{"wei":"1000000000000000000"}'],
    [info(undefined), 'undefined'],
    [info(circle), '[object Object]'],
  ])('is always a text %#', (action, expected) => {
    expect(action.payload.message).toBe(expected);
  });

  // A nested error is written as its message, although its own toJSON would give the headers.
  test("leaves out the request in a failed request's JSON form", () => {
    const failure = Object.assign(new Error('refused'), {
      toJSON: () => ({headers: {authorization: 'secret'}}),
    });
    expect(info({failure}).payload.message).toBe('{"failure":"refused"}');
  });
});

test('keeps this launch in memory and persisted entries in the store, all masked', () => {
  // Passing undefined makes the reducer start from its initial state.
  let state = logReducer(undefined, debug('opened'));
  state = logReducer(state, persistLog(error('bad key xprv9s21')));

  const persisted = {
    timestamp: '2024-05-20T12:00:00.000Z',
    level: LogLevel.Error,
    message: 'bad key [...]',
  };
  expect(state.logs).toEqual([
    {timestamp: '2024-05-20T12:00:00.000Z', level: LogLevel.Debug, message: 'opened'},
    persisted,
  ]);
  // Only the persisted entry is stored, and masked, so the key is no more in storage than in
  // memory.
  expect(mockStored.get(KEY)).toBe(JSON.stringify([persisted]));
});

test('clearing empties the memory and forgets stored entries of a week ago', () => {
  const cutoff = new Date(now);
  cutoff.setDate(cutoff.getDate() - 7);
  // An entry exactly at the cutoff goes, as only later ones are kept; one second more is enough to
  // stay.
  const atCutoff = entry(cutoff.toISOString());
  const later = entry(new Date(cutoff.getTime() + 1000).toISOString());
  mockStored.set(KEY, JSON.stringify([atCutoff, later]));

  expect(logReducer({logs: [later]}, clear())).toEqual({logs: []});
  expect(mockStored.get(KEY)).toBe(JSON.stringify([later]));
});

// Without stored text trimming returns early, so not even an empty list is written.
test('clearing writes nothing where nothing is stored', () => {
  logReducer(undefined, clear());
  expect(mockStored.size).toBe(0);
});

// The three fail at different points: the first isn't JSON, the second isn't a list, and the null
// entry has no timestamp to read. Each fails before the write.
test.each(['{"cut', '{}', '[null]'])('a damaged list %s stays as it is', damaged => {
  mockStored.set(KEY, damaged);
  logReducer(undefined, clear());
  expect(mockStored.get(KEY)).toBe(damaged);
});

test('an entry reaches the memory even when the stored list is damaged', () => {
  mockStored.set(KEY, '{}');
  const state = logReducer(undefined, persistLog(error('lost')));
  expect(state.logs).toHaveLength(1);
  expect(mockStored.get(KEY)).toBe('{}');
});
