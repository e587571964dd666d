import {
  bufferToString,
  createCipheriv,
  createDecipheriv,
  randomBytes,
  stringToBuffer,
  toArrayBuffer,
} from 'react-native-quick-crypto';
import {deriveKey} from '@/platform/derive-key';
import {createNodeTextCipher} from '@/platform/node-text-cipher';
import type {TextCipher} from '@/platform/text-cipher';

/** Native code does the work: the script engine of a phone is too slow for it. */
export const createTextCipher = (secret: string): TextCipher =>
  createNodeTextCipher(
    {
      randomBytes,
      createCipheriv,
      createDecipheriv,
      toBytes: (text, encoding) => new Uint8Array(stringToBuffer(text, encoding)),
      toText: (bytes, encoding) => bufferToString(toArrayBuffer(bytes), encoding),
    },
    deriveKey(secret),
  );
