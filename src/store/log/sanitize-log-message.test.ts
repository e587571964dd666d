/*
 * Checks which parts of a message are masked and that the lines around them survive.
 */
import {sanitizeLogMessage} from '@/store/log/sanitize-log-message';

/**
 * Swapping the first letter for "t" gives the tprv form.
 */
const key = 'xprv9s21ZrQH143K3QTDL4LXw2F7HEK3wJUD2nW2nRk4stbPy6cq3jPPqjiChkVvvNKm';

// Matching is case-sensitive and stops at a line break, "\r" included. The xpriv rule runs first,
// so it swallows a walletPrivKey later on the same line.
test.each([
  ['Restored the mnemonic of a key', 'Restored the mnemonic of a key'],
  ['one\nxpriv abc\nthree', 'one\n[...]\nthree'],
  ['XPRIV abc', 'XPRIV abc'],
  ['join walletPrivKey=abc and more', 'join walletPrivKey:[...]'],
  ['join xpriv abc walletPrivKey=abc', 'join [...]'],
  ['walletPrivKey: a\r\nwalletPrivKey: b', 'walletPrivKey:[...]\r\nwalletPrivKey:[...]'],
  [`key ${key}\nnext\ntest ${key.replace('x', 't')}`, 'key [...]\nnext\ntest [...]'],
  ['{"id":"1","xPrivKey":"abc"}', '{"id":"1","[...]'],
  ['{"id":"1","requestPrivKey":"abc"}', '{"id":"1","[...]'],
  ['{"id":"1","mnemonic":"abandon about"}', '{"id":"1",[...]'],
  ['{\n  "mnemonic" : "abandon about"\n}', '{\n  [...]\n}'],
  [String.raw`{"body":"{\"mnemonic\":\"abandon about\"}"}`, '{"body":"{[...]'],
])('%j becomes %j', (message, expected) => {
  expect(sanitizeLogMessage(message)).toBe(expected);
});
