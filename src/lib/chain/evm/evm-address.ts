import {keccak_256} from '@noble/hashes/sha3.js';
import {bytesToHex, concatBytes, hexToBytes, utf8ToBytes} from '@noble/hashes/utils.js';

/** Writes the address so that the case of its letters is a checksum (EIP-55). */
const withChecksum = (digits: string): string => {
  const hash = bytesToHex(keccak_256(utf8ToBytes(digits)));
  const letters = Array.from(digits, (digit, at) =>
    (hash[at] ?? '') >= '8' ? digit.toUpperCase() : digit,
  );
  return `0x${letters.join('')}`;
};

/** All letters in one case are an address without a checksum, which is fine too. */
export const isEvmAddress = (text: string): boolean => {
  const digits = /^0x([0-9a-f]{40})$/i.exec(text)?.[1];
  if (!digits) return false;
  const lower = digits.toLowerCase();
  return (
    digits === lower || digits === digits.toUpperCase() || text === withChecksum(lower)
  );
};

export const evmAddressBytes = (address: string): Uint8Array => {
  if (!isEvmAddress(address)) {
    throw new Error(`Expected an EVM address without a mistake in it, got "${address}"`);
  }
  return hexToBytes(address.slice(2));
};

/** The address of a public key, from the coordinates of its point, 32 bytes each. */
export const evmAddressOf = ({x, y}: {x: Uint8Array; y: Uint8Array}): string =>
  withChecksum(bytesToHex(keccak_256(concatBytes(x, y)).subarray(-20)));
