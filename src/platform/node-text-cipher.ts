import type {TextCipher} from '@/platform/text-cipher';

const ALGORITHM = 'chacha20-poly1305';
const NONCE_LENGTH = 12;
const TAG_LENGTH = 16;

type Encoding = 'utf8' | 'base64';

interface AeadCipher {
  setAAD(label: Uint8Array, options: {plaintextLength: number}): unknown;
  update(data: Uint8Array): Uint8Array;
  final(): Uint8Array;
}

/** What Node's crypto module and the phone's native one have in common, and two codecs. */
export interface NodeCrypto {
  randomBytes(size: number): Uint8Array;
  createCipheriv(
    algorithm: typeof ALGORITHM,
    key: Uint8Array,
    nonce: Uint8Array,
    options: {authTagLength: number},
  ): AeadCipher & {getAuthTag(): Uint8Array};
  createDecipheriv(
    algorithm: typeof ALGORITHM,
    key: Uint8Array,
    nonce: Uint8Array,
    options: {authTagLength: number},
  ): AeadCipher & {setAuthTag(tag: Uint8Array): unknown};
  toBytes(text: string, encoding: Encoding): Uint8Array;
  toText(bytes: Uint8Array, encoding: Encoding): string;
}

const join = (...parts: Uint8Array[]): Uint8Array => {
  const whole = new Uint8Array(parts.reduce((sum, part) => sum + part.length, 0));
  let at = 0;
  for (const part of parts) {
    whole.set(part, at);
    at += part.length;
  }
  return whole;
};

/** The same sealed texts as the browser's cipher makes, by native code. */
export const createNodeTextCipher = (crypto: NodeCrypto, key: Uint8Array): TextCipher => {
  const options = {authTagLength: TAG_LENGTH};
  return {
    seal(text, label) {
      const plain = crypto.toBytes(text, 'utf8');
      const nonce = crypto.randomBytes(NONCE_LENGTH);
      const cipher = crypto.createCipheriv(ALGORITHM, key, nonce, options);
      cipher.setAAD(crypto.toBytes(label, 'utf8'), {plaintextLength: plain.length});
      const body = cipher.update(plain);
      const end = cipher.final();
      return crypto.toText(join(nonce, body, end, cipher.getAuthTag()), 'base64');
    },
    open(sealed, label) {
      const whole = crypto.toBytes(sealed, 'base64');
      if (whole.length < NONCE_LENGTH + TAG_LENGTH) {
        throw new Error('The sealed text is too short');
      }
      const nonce = whole.slice(0, NONCE_LENGTH);
      const body = whole.slice(NONCE_LENGTH, -TAG_LENGTH);
      const cipher = crypto.createDecipheriv(ALGORITHM, key, nonce, options);
      cipher.setAAD(crypto.toBytes(label, 'utf8'), {plaintextLength: body.length});
      cipher.setAuthTag(whole.slice(-TAG_LENGTH));
      return crypto.toText(join(cipher.update(body), cipher.final()), 'utf8');
    },
  };
};
