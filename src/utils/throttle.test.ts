/*
 * Steps a fake clock, which Date.now follows too, and counts the runs after each call.
 */
import {throttle} from '@/utils/throttle';

test('runs at once, then drops calls until the time has passed since the last run', () => {
  jest.useFakeTimers();
  const run = jest.fn();
  const throttled = throttle(run, 10_000);
  const runsAfter = (seconds: number) => {
    jest.advanceTimersByTime(seconds * 1000);
    throttled();
    return run.mock.calls.length;
  };
  // The waits add up: 9.9 seconds after the first run is dropped, 0.1 more makes 10 and runs.
  expect([0, 3, 6.9, 0.1, 9.9].map(runsAfter)).toEqual([1, 1, 1, 2, 2]);

  jest.setSystemTime(Date.now() - 3_600_000); // the user sets the clock back an hour
  expect(runsAfter(0)).toBe(3);
  jest.useRealTimers();
});
