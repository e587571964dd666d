/*
 * Checks the order in which a setting's sources count: the page's value at run time, then the
 * values from the build.
 */
import {pickSetting, setting} from '@/constants/settings';

// An empty string counts as not set, and so does a value that isn't a string, such as 8080.
test.each([
  // at run time         built                  result
  ['http://run.example', 'http://built.example', 'http://run.example'],
  [undefined, 'http://built.example', 'http://built.example'],
  ['', '', 'http://stand-in.example'],
  [undefined, undefined, 'http://stand-in.example'],
  [8080, undefined, 'http://stand-in.example'],
])('of %p at run time and %p built, %s counts', (atRunTime, built, expected) => {
  expect(pickSetting(atRunTime, [built, 'http://stand-in.example'])).toBe(expected);
});

test('reads what the page has set', () => {
  globalThis.nexoraSettings = {EXPO_PUBLIC_QWS_URL: 'http://page.example/qws/api'};
  expect(setting('EXPO_PUBLIC_QWS_URL')).toBe('http://page.example/qws/api');
  // Cleared again, which also shows that the page's value is read at each call and not kept.
  globalThis.nexoraSettings = undefined;
  expect(setting('EXPO_PUBLIC_QWS_URL')).not.toContain('page.example');
});
