/*
 * Checks the call data word by word against the ABI standard's example and at the edge of 256
 * bits, then that unfit values are refused with a message that tells the reason.
 */
import {encodeCall} from '@/lib/chain/evm/abi';

const MAX = 2n ** 256n - 1n;

test("the standard's example of values of fixed and of free length", () => {
  // sam("dave", true, [1, 2, 3]), with a number for the flag.
  const data = encodeCall('sam(bytes,uint256,uint256[])', '0x64617665', 1, [1, '2', 3n]);
  // Drops "0x" and the 8 digits of the selector, then cuts the rest into words of 32 bytes. The
  // three heads take 96 bytes, so the first tail is at 0x60; it is 64 bytes long, which puts the
  // second at 160, or 0xa0.
  expect(data.slice(10).match(/.{64}/g)).toEqual([
    '0000000000000000000000000000000000000000000000000000000000000060',
    '0000000000000000000000000000000000000000000000000000000000000001',
    '00000000000000000000000000000000000000000000000000000000000000a0',
    '0000000000000000000000000000000000000000000000000000000000000004',
    '6461766500000000000000000000000000000000000000000000000000000000',
    '0000000000000000000000000000000000000000000000000000000000000003',
    '0000000000000000000000000000000000000000000000000000000000000001',
    '0000000000000000000000000000000000000000000000000000000000000002',
    '0000000000000000000000000000000000000000000000000000000000000003',
  ]);
});

test('the largest number fits, the next one does not', () => {
  expect(encodeCall('f(uint256)', MAX).slice(10)).toBe('f'.repeat(64));
  expect(() => encodeCall('f(uint256)', MAX + 1n)).toThrow('below 2^256');
});

// The values of a row should be wrong in one respect only, or another check could throw first.
test.each([
  ['a value too few', 'f(uint256,uint256)', [1], 'Expected 2 values'],
  ['a list for a number', 'f(uint256)', [[1]], 'Expected one uint256'],
  ['a number for a list', 'f(uint256[])', [1], 'Expected a list'],
  ['a number for an address', 'f(address)', [1], 'Expected an EVM address'],
  ['half a byte', 'f(bytes)', ['0x123'], 'Expected bytes as hex text'],
  ['an unknown type', 'f(string)', ['a'], 'type "string"'],
] as const)('%s is refused', (_name, signature, values, message) => {
  expect(() => encodeCall(signature, ...values)).toThrow(message);
});
