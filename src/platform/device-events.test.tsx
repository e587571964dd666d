/*
 * Puts the phone's and the browser's hub through the same tests, so that code using either can
 * rely on the same behaviour.
 */
import {deviceEvents as phoneHub} from '@/platform/device-events';

/**
 * The file extension picks the browser's hub, where the plain import above gives the phone's.
 */
const {deviceEvents: browserHub} =
  jest.requireActual<typeof import('./device-events')>('./device-events.ts');

// A listener's error is thrown again from a timer, so fake timers let the test decide when it
// comes out.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

describe.each([
  ['phone', phoneHub],
  ['browser', browserHub],
])("the %s's hub", (_, hub) => {
  test('a failing listener silences nobody, and its error still comes out', () => {
    const heard = jest.fn();
    const failing = hub.addListener('EVENT', () => {
      throw new Error('broken listener');
    });
    const healthy = hub.addListener('EVENT', heard);

    hub.emit('EVENT', {accepted: true});

    expect(heard.mock.calls).toEqual([[{accepted: true}]]);
    expect(() => jest.runAllTimers()).toThrow('broken listener');
    failing.remove();
    healthy.remove();
  });

  test('a listener that removes itself is not called by what it emits', () => {
    const heard: unknown[] = [];
    const once = hub.addListener('EVENT', value => {
      once.remove();
      heard.push(`once ${value}`);
      hub.emit('EVENT', 2);
    });
    const always = hub.addListener('EVENT', value => heard.push(`always ${value}`));

    hub.emit('OTHER', 0);
    hub.emit('EVENT', 1);
    always.remove();
    hub.emit('EVENT', 3);

    // Emitting 1 reaches "once" first, which emits 2 before "always" has had the 1. By the time of
    // 3 both are removed.
    expect(heard).toEqual(['once 1', 'always 2', 'always 1']);
  });
});
