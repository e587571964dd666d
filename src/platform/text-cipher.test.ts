import crypto from 'node:crypto';
import {deriveKey} from '@/platform/derive-key';
import {createNodeTextCipher, type NodeCrypto} from '@/platform/node-text-cipher';
import {createTextCipher} from '@/platform/text-cipher';

const ciphers = {
  browser: createTextCipher('device-1'),
  phone: createNodeTextCipher(
    {
      ...(crypto as Pick<
        NodeCrypto,
        'randomBytes' | 'createCipheriv' | 'createDecipheriv'
      >),
      toBytes: (text, encoding) => Buffer.from(text, encoding),
      toText: (bytes, encoding) => Buffer.from(bytes).toString(encoding),
    },
    deriveKey('device-1'),
  ),
};

describe.each([
  ['browser', 'phone'],
  ['phone', 'browser'],
] as const)('a text sealed by the %s', (by, other) => {
  const text = `${'{"name":"Zürich 財布 🔑","n":1}'.repeat(5000)}\uFEFF`;

  test('opens on both sides and is new each time', () => {
    const sealed = ciphers[by].seal(text, 'WALLET');
    expect(ciphers[by].open(sealed, 'WALLET')).toBe(text);
    expect(ciphers[other].open(sealed, 'WALLET')).toBe(text);
    expect(ciphers[by].seal(text, 'WALLET')).not.toBe(sealed);
    expect(ciphers[by].open(ciphers[by].seal('', 'APP'), 'APP')).toBe('');
  });

  test('opens for nobody else and not after a change', () => {
    const sealed = ciphers[by].seal('secret', 'WALLET');
    const changed = Buffer.from(sealed, 'base64');
    changed[14] = (changed[14] ?? 0) ^ 1;
    const refused: [string, string][] = [
      [sealed, 'APP'],
      [changed.toString('base64'), 'WALLET'],
      [sealed.slice(0, 20), 'WALLET'],
      ['', 'WALLET'],
      ['{"plain":true}', 'WALLET'],
    ];
    for (const [given, label] of refused) {
      expect(() => ciphers[by].open(given, label)).toThrow();
    }
    expect(() => createTextCipher('device-2').open(sealed, 'WALLET')).toThrow();
  });
});
