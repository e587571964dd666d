/*
 * Checks that a phrase is split at blanks, line breaks and the wide Japanese blank, and that a
 * missing phrase gives an empty list.
 */
import {getMnemonic} from '@/utils/mnemonic';

test.each([
  [' abandon  ability able\n', ['abandon', 'ability', 'able']],
  ['あいこくしん\u3000あいさつ', ['あいこくしん', 'あいさつ']],
  [null, []],
  [undefined, []],
])('the words of %j', (mnemonic, words) => {
  expect(getMnemonic({properties: {id: '1', version: 1, mnemonic}})).toEqual(words);
});

test('a read-only key has none', () => {
  expect(getMnemonic({})).toEqual([]);
});
