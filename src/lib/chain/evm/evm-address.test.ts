/*
 * Checks which texts count as an EVM address, and that reading the bytes refuses exactly the
 * examples that the yes-or-no check refuses.
 */
import {evmAddressBytes, isEvmAddress} from '@/lib/chain/evm/evm-address';

const ADDRESS = '0x5aAeb6053F3E94C9b9A09f33669435E7Ef1BeAed';
/** Without a checksum, which would find any mistake. */
const PLAIN = ADDRESS.toLowerCase();

test.each([
  // The standard's own examples: all upper, all lower and mixed.
  '0x52908400098527886E0F7030069857D2E4169EE7',
  '0x8617E340B3D01FA5F11F306F4090FD50E238070D',
  '0xde709f2102306220921060314715629080e2fb77',
  '0x27b1fdb04752bbc536007a920d24acb045561c26',
  ADDRESS,
  '0xfB6916095ca1df60bB79Ce92cE3Ea74c37c5d359',
  '0xdbF03B407c01E7cD3CBea99509d93f8DDDC8C6FB',
  '0xD1220A0cf47c7B9Be7A2E6BA89F429762e7b9aDb',
  // A mixed one without its checksum.
  PLAIN,
  `0x${ADDRESS.slice(2).toUpperCase()}`,
])('%s is an address', address => {
  expect(isEvmAddress(address)).toBe(true);
});

// A changed digit changes the hash, so the old mix of cases no longer fits. The cases built on
// `PLAIN` have no checksum to break, so only length, prefix and characters can refuse them.
test.each([
  ['nothing', ''],
  ['one letter in the wrong case', ADDRESS.replace('aA', 'AA')],
  ['one wrong digit', ADDRESS.replace('6053', '6153')],
  ['a digit too few', PLAIN.slice(0, -1)],
  ['a byte too many', `${PLAIN}00`],
  ['no 0x', PLAIN.slice(2)],
  ['a blank before', ` ${PLAIN}`],
  ['a blank behind', `${PLAIN}\n`],
  ['another letter', `${PLAIN.slice(0, -1)}g`],
])('%s: no address', (_name, text) => {
  expect(isEvmAddress(text)).toBe(false);
  // The quotes in the message make a blank or a line break at either end visible.
  expect(() => evmAddressBytes(text)).toThrow(`got "${text}"`);
});
