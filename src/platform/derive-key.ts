import {hkdf} from '@noble/hashes/hkdf.js';
import {sha256} from '@noble/hashes/sha2.js';

const utf8 = (text: string) => new TextEncoder().encode(text);

/** The 32-byte key that belongs to a secret text. */
export const deriveKey = (secret: string): Uint8Array =>
  hkdf(sha256, utf8(secret), undefined, utf8('nexora state'), 32);
