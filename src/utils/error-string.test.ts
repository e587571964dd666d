import {getErrorString} from '@/utils/error-string';

test.each([
  [new TypeError('no network'), 'no network'],
  ['password canceled', '"password canceled"'],
  [
    {type: 'GENERAL_ERROR', error: new Error('gap')},
    '{"type":"GENERAL_ERROR","error":"gap"}',
  ],
  [undefined, 'Unknown error'],
])('%p reads %s', (thrown, expected) => {
  expect(getErrorString(thrown)).toBe(expected);
});
