import {hmac} from '@noble/hashes/hmac.js';
import {ripemd160} from '@noble/hashes/legacy.js';
import {sha256, sha512} from '@noble/hashes/sha2.js';
import {createBase58check} from '@scure/base';

export const sha256sha256 = (bytes: Uint8Array): Uint8Array => sha256(sha256(bytes));

/** The short hash that stands for a public key or a script. */
export const hash160 = (bytes: Uint8Array): Uint8Array => ripemd160(sha256(bytes));

export const hmacSha512 = (key: Uint8Array, data: Uint8Array): Uint8Array =>
  hmac(sha512, key, data);

/** Reads and writes base58 texts that end with a checksum. */
export const base58check = createBase58check(sha256);

/** Nothing when a letter or the checksum is wrong. */
export const readBase58check = (text: string): Uint8Array | undefined => {
  try {
    return base58check.decode(text);
  } catch {
    return undefined;
  }
};
