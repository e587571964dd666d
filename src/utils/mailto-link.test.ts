/*
 * Checks mail links by parsing them again: subject and body must survive the encoding, and only
 * the log may be shortened to fit the limit.
 */
import {mailtoLink} from '@/utils/mailto-link';

const bodyOf = (link: string) => new URL(link).searchParams.get('body');

test('a text comes through whole, whatever characters it holds', () => {
  const link = mailtoLink(
    {subject: 'Fees & more', body: '100% sure?\n#1 + 🙂 = \uD83D', log: '[info] a=b&c\n'},
    2000,
  );
  expect(new URL(link).searchParams.get('subject')).toBe('Fees & more');
  expect(bodyOf(link)).toBe('100% sure?\r\n#1 + 🙂 = \uFFFD[info] a=b&c\r\n');
});

// Each "é" takes six characters once encoded, so cutting the log by its plain length would
// overshoot the limit.
test.each([
  // what is too long      log                               its end that must still be there
  ['many lines', 'old line\n'.repeat(50_000), 'old line\r\n'],
  ['one line', `${'{"a":"é"}'.repeat(50_000)}the cause`, 'the cause'],
])('%s: the oldest part of the log is left out, the body never', (_, log, newest) => {
  const link = mailtoLink({subject: 'Log', body: 'Careful.\n', log}, 2000);
  expect(link.length).toBeLessThanOrEqual(2000);
  // The lower bound shows that the room is used; a link that dropped the whole log would pass the
  // upper one too.
  expect(link.length).toBeGreaterThan(1900);
  expect(bodyOf(link)).toMatch(/^Careful\.\r\n/);
  expect(bodyOf(link)?.endsWith(newest)).toBe(true);
});

test('a body beyond the limit is still whole', () => {
  // The body alone exceeds the limit, so not even the short log is added.
  const body = 'x'.repeat(3000);
  expect(bodyOf(mailtoLink({subject: 'Backup', body, log: 'line'}, 2000))).toBe(body);
});
