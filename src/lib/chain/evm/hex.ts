import {bytesToHex, hexToBytes} from '@noble/hashes/utils.js';

/** Bytes as the EVM world writes them. */
export const writeHex = (bytes: Uint8Array): string => `0x${bytesToHex(bytes)}`;

/** Reads hex text with or without its "0x". The error shows the text: never read a secret so. */
export const readHex = (text: string, what: string): Uint8Array => {
  try {
    return hexToBytes(text.replace(/^0x/, ''));
  } catch (error) {
    throw new Error(`Expected ${what} as hex text, got "${text}"`, {cause: error});
  }
};
