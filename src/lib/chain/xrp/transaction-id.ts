import {sha512} from '@noble/hashes/sha2.js';
import {bytesToHex, hexToBytes} from '@noble/hashes/utils.js';

/** Stand before a signed transaction when its id is made. */
const PREFIXES = new Map([
  ['livenet', '54584E00'],
  ['mainnet', '54584E00'],
  ['testnet', '73747800'],
]);

/** The ledger's hash: the first half of a SHA-512 digest, as hex text like its input. */
export const sha512Half = (hex: string): string =>
  bytesToHex(sha512(hexToBytes(hex)).subarray(0, 32)).toUpperCase();

export const transactionId = (signedTransaction: string, network: string): string => {
  const prefix = PREFIXES.get(network);
  if (!prefix)
    throw new Error(`XRP transactions have no ids on the network "${network}"`);
  return sha512Half(prefix + signedTransaction);
};
