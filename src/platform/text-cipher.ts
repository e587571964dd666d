import {chacha20poly1305} from '@noble/ciphers/chacha.js';
import {randomBytes} from '@noble/ciphers/utils.js';
import {deriveKey} from '@/platform/derive-key';
import {base64ToBytes, bytesToBase64} from '@/utils/base64';

const NONCE_LENGTH = 12;

/**
 * Seals texts so that only who knows the secret can read them, and nobody can change them
 * unseen. The label (which part of the state it is) must be the same to open a text.
 * A sealed text is the base64 form of nonce, ciphertext and tag; the nonce is new each time.
 */
export interface TextCipher {
  seal(text: string, label: string): string;
  /** Throws when the text was damaged, or sealed with another secret or label. */
  open(sealed: string, label: string): string;
}

export const createTextCipher = (secret: string): TextCipher => {
  const key = deriveKey(secret);
  const encoder = new TextEncoder();
  const decoder = new TextDecoder('utf-8', {fatal: true, ignoreBOM: true});
  return {
    seal(text, label) {
      const nonce = randomBytes(NONCE_LENGTH);
      const sealed = chacha20poly1305(key, nonce, encoder.encode(label)).encrypt(
        encoder.encode(text),
      );
      const whole = new Uint8Array(NONCE_LENGTH + sealed.length);
      whole.set(nonce);
      whole.set(sealed, NONCE_LENGTH);
      return bytesToBase64(whole);
    },
    open(sealed, label) {
      const whole = base64ToBytes(sealed);
      const nonce = whole.subarray(0, NONCE_LENGTH);
      return decoder.decode(
        chacha20poly1305(key, nonce, encoder.encode(label)).decrypt(
          whole.subarray(NONCE_LENGTH),
        ),
      );
    },
  };
};
