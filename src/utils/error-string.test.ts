/*
 * Pins the text made from each kind of thrown value: a bare string keeps its JSON quotes, and
 * undefined, which has no JSON, gets the fallback.
 */
import {getErrorString} from '@/utils/error-string';

test.each([
  [new TypeError('no network'), 'no network'],
  ['password canceled', '"password canceled"'],
  [
    {type: 'GENERAL_ERROR', error: new Error('gap'), amount: 10n},
    '{"type":"GENERAL_ERROR","error":"gap","amount":"10"}',
  ],
  [undefined, 'Unknown error'],
])('%p reads %s', (thrown, expected) => {
  expect(getErrorString(thrown)).toBe(expected);
});
