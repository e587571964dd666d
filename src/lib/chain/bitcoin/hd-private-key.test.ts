/*
 * Checks extended private keys against fixed vectors, a second computation and known addresses.
 * The vectors serve twice: once for the standard derivation, and once for the older one, whose
 * result is worked out again here with node's own HMAC. Later tests share one master key made from
 * a test phrase and carry it over to other coins and networks, by way of parts, texts and records.
 * Broken texts and seeds of a wrong length must be refused.
 */
import {createHmac} from 'node:crypto';
import {hexToBytes} from '@noble/hashes/utils.js';
import {mnemonicToSeedSync} from '@scure/bip39';
import {
  QuendraLib,
  QuendraLibCash,
  QuendraLibDoge,
  QuendraLibLtc,
} from '@/lib/chain/bitcoin/libraries';

const {HDPrivateKey} = QuendraLib;

const standardKeys = [
  {
    seed: '000102030405060708090a0b0c0d0e0f',
    path: "m/0'/1/2'/2/1000000000",
    xprv: 'xprvA41z7zogVVwxVSgdKUHDy1SKmdb533PjDz7J6N6mV6uS3ze1ai8FHa8kmHScGpWmj4WggLyQjgPie1rFSruoUihUZREPSL39UNdE3BBDu76',
    xpub: 'xpub6H1LXWLaKsWFhvm6RVpEL9P4KfRZSW7abD2ttkWP3SSQvnyA8FSVqNTEcYFgJS2UaFcxupHiYkro49S8yGasTvXEYBVPamhGW6cFJodrTHy',
  },
  {
    seed: 'fffcf9f6f3f0edeae7e4e1dedbd8d5d2cfccc9c6c3c0bdbab7b4b1aeaba8a5a29f9c999693908d8a8784817e7b7875726f6c696663605d5a5754514e4b484542',
    path: "m/0/2147483647'/1/2147483646'/2",
    xprv: 'xprvA2nrNbFZABcdryreWet9Ea4LvTJcGsqrMzxHx98MMrotbir7yrKCEXw7nadnHM8Dq38EGfSh6dqA9QWTyefMLEcBYJUuekgW4BYPJcr9E7j',
    xpub: 'xpub6FnCn6nSzZAw5Tw7cgR9bi15UV96gLZhjDstkXXxvCLsUXBGXPdSnLFbdpq8p9HmGsApME5hQTZ3emM2rnY5agb9rXpVGyy3bdW6EEgAtqt',
  },
  // In these two, a parent key begins with a zero byte.
  {
    seed: '4b381541583be4423346c643850da4b320e46a87ae3d2a4e6da11eba819cd4acba45d239319ac14f863b8d5ab5a0d0c64d2e8a1e7d1457df2e5a3c51c73235be',
    path: "m/0'",
    xprv: 'xprv9uPDJpEQgRQfDcW7BkF7eTya6RPxXeJCqCJGHuCJ4GiRVLzkTXBAJMu2qaMWPrS7AANYqdq6vcBcBUdJCVVFceUvJFjaPdGZ2y9WACViL4L',
    xpub: 'xpub68NZiKmJWnxxS6aaHmn81bvJeTESw724CRDs6HbuccFQN9Ku14VQrADWgqbhhTHBaohPX4CjNLf9fq9MYo6oDaPPLPxSb7gwQN3ih19Zm4Y',
  },
  {
    seed: '3ddd5602285899a946114506157c7997e5444528f3003f6134712147db19b678',
    path: "m/0'/1'",
    xprv: 'xprv9xJocDuwtYCMNAo3Zw76WENQeAS6WGXQ55RCy7tDJ8oALr4FWkuVoHJeHVAcAqiZLE7Je3vZJHxspZdFHfnBEjHqU5hG1Jaj32dVoS6XLT1',
    xpub: 'xpub6BJA1jSqiukeaesWfxe6sNK9CCGaujFFSJLomWHprUL9DePQ4JDkM5d88n49sMGJxrhpjazuXYWdMf17C9T5XnxkopaeS7jGk1GyyVziaMt',
  },
];

// Each vector is reached in two ways, from its seed and from its own text, and both must give the
// same public key.
test.each(standardKeys)('the standard keys at $path', ({seed, path, xprv, xpub}) => {
  const key = HDPrivateKey.fromSeed(hexToBytes(seed)).deriveChild(path);
  expect(key.toString()).toBe(xprv);
  expect(key.hdPublicKey.toString()).toBe(xpub);
  expect(new HDPrivateKey(xprv, 'livenet').hdPublicKey.toString()).toBe(xpub);
});

// Each text has one thing wrong with it. The test asks for a refusal and not for a certain
// message, so a change in the order of the checks doesn't break it.
test.each([
  [
    'a public key',
    'xprv9s21ZrQH143K24Mfq5zL5MhWK9hUhhGbd45hLXo2Pq2oqzMMo63oStZzFGTQQD3dC4H2D5GBj7vWvSQaaBv5cxi9gafk7NF3pnBju6dwKvH',
  ],
  [
    'another first byte',
    'xprv9s21ZrQH143K24Mfq5zL5MhWK9hUhhGbd45hLXo2Pq2oqzMMo63oStZzFGpWnsj83BHtEy5Zt8CcDr1UiRXuWCmTQLxEK9vbz5gPstX92JQ',
  ],
  [
    'a parent of the master key',
    'xprv9s2SPatNQ9Vc6GTbVMFPFo7jsaZySyzk7L8n2uqKXJen3KUmvQNTuLh3fhZMBoG3G4ZW1N2kZuHEPY53qmbZzCHshoQnNf4GvELZfqTUrcv',
  ],
  [
    'an index of the master key',
    'xprv9s21ZrQH4r4TsiLvyLXqM9P7k1K3EYhA1kkD6xuquB5i39AU8KF42acDyL3qsDbU9NmZn6MsGSUYZEsuoePmjzsB3eFKSUEh3Gu1N3cqVUN',
  ],
  [
    'an unknown version',
    'DMwo58pR1QLEFihHiXPVykYB6fJmsTeHvyTp7hRThAtCX8CvYzgPcn8XnmdfHGMQzT7ayAmfo4z3gY5KfbrZWZ6St24UVf2Qgo6oujFktLHdHY4',
  ],
  [
    'the key 0',
    'xprv9s21ZrQH143K24Mfq5zL5MhWK9hUhhGbd45hLXo2Pq2oqzMMo63oStZzF93Y5wvzdUayhgkkFoicQZcP3y52uPPxFnfoLZB21Teqt1VvEHx',
  ],
  [
    'a key beyond the curve',
    'xprv9s21ZrQH143K24Mfq5zL5MhWK9hUhhGbd45hLXo2Pq2oqzMMo63oStZzFAzHGBP2UuGCqWLTAPLcMtD5SDKr24z3aiUvKr9bJpdrcLg1y3G',
  ],
  [
    'a wrong checksum',
    'xprv9s21ZrQH143K3QTDL4LXw2F7HEK3wJUD2nW2nRk4stbPy6cq3jPPqjiChkVvvNKmPGJxWUtg6LnF5kejMRNNU3TGtRBeJgk33yuGBxrMPHL',
  ],
])('a text with %s is no extended private key', (_, text) => {
  expect(() => new HDPrivateKey(text)).toThrow();
});

describe('the derivation from before the standard', () => {
  test.each(standardKeys)('at $path', ({seed, path, xprv}) => {
    const master = HDPrivateKey.fromSeed(hexToBytes(seed));
    // Cuts off the last level to get the parent: "m/0'/1'" becomes "m/0'", and "m/0'" becomes "m",
    // the master itself.
    const parent = master.deriveChild(path.replace(/\/[^/]+$/, ''));
    const parentKey = parent.privateKey.toString();
    const key = master.deriveNonCompliantChild(path);
    // Without a leading zero byte in the parent key both derivations hash the same bytes, so the
    // standard text is expected.
    if (!parentKey.startsWith('00')) {
      expect(key.toString()).toBe(xprv);
      return;
    }
    // parseInt stops at the apostrophe, so "1'" gives 1.
    const index = Number.parseInt(path.slice(path.lastIndexOf('/') + 1), 10);
    // The hashed data is put together by hand: the byte 00, the parent key without its own zero
    // byte, then the hardened index in four bytes. Index 1 gives 80000001. This way of writing
    // holds for an index of one digit, and for a parent key with a single leading zero byte, as in
    // these vectors.
    const digest = createHmac('sha512', parent.chainCode)
      .update(`00${parentKey.slice(2)}8000000${index}`, 'hex')
      .digest('hex');
    // The order of the secp256k1 group; private keys are added modulo this number.
    const order = 0xfffffffffffffffffffffffffffffffebaaedce6af48a03bbfd25e8cd0364141n;
    const sum = (BigInt(`0x${digest.slice(0, 64)}`) + BigInt(`0x${parentKey}`)) % order;
    // A sum may have leading zeros that toString(16) leaves out, so it is filled up to 64 digits
    // again.
    expect(key.privateKey.toString()).toBe(sum.toString(16).padStart(64, '0'));
    expect(key.toString()).not.toBe(xprv);
    // Only hardened keys are made from the private key.
    const plain = `m/${index}`;
    // Below the hardened range the parent's public key is hashed, so leaving out zeros of the
    // private key must change nothing.
    expect(parent.deriveNonCompliantChild(plain).toString()).toBe(
      parent.deriveChild(plain).toString(),
    );
  });
});

// The lengths just outside the allowed range, one byte below 16 and one above 64.
test.each([15, 65])('a seed of %i bytes is refused', length => {
  expect(() => HDPrivateKey.fromSeed(new Uint8Array(length))).toThrow(
    `A seed has 16 to 64 bytes, not ${length}`,
  );
});

/**
 * Eleven times "abandon" and then "about": twelve words, the last of which carries the checksum.
 */
const phrase = `${'abandon '.repeat(11)}about`;
/**
 * No passphrase goes into the seed, and the key is made for livenet. The tests below take it over
 * to their own coin and network.
 */
const master = HDPrivateKey.fromSeed(mnemonicToSeedSync(phrase));

test.each([
  [
    QuendraLib,
    'livenet',
    "m/84'/0'/0'/0/0",
    'P2WPKH',
    'bc1qcr8te4kr609gcawutmrza0j4xv80jy8z306fyu',
  ],
  [
    QuendraLib,
    'livenet',
    "m/84'/0'/0'/1/0",
    'P2WPKH',
    'bc1q8c6fshw2dlwun7ekn9qwf37cu2rn755upcp6el',
  ],
  [
    QuendraLib,
    'livenet',
    "m/44'/0'/0'/0/0",
    'P2PKH',
    '1LqBGSKuX5yYUonjxT5qGfpUsXKYYWeabA',
  ],
  [
    QuendraLib,
    'testnet',
    "m/44'/1'/0'/0/0",
    'P2PKH',
    'mkpZhYtJu2r87Js3pDiWJDmPte2NRZ8bJV',
  ],
  [
    QuendraLibCash,
    'livenet',
    "m/44'/145'/0'/0/0",
    'P2PKH',
    'bitcoincash:qqyx49mu0kkn9ftfj6hje6g2wfer34yfnq5tahq3q6',
  ],
  [
    QuendraLibDoge,
    'livenet',
    "m/44'/3'/0'/0/0",
    'P2PKH',
    'DBus3bamQjgJULBJtYXpEzDWQRwF5iwxgC',
  ],
  [
    QuendraLibLtc,
    'livenet',
    "m/44'/2'/0'/0/0",
    'P2PKH',
    'LUWPbpM43E2p7ZSh8cyTBEkvpHmr3cB8Ez',
  ],
])(
  'the well-known test phrase leads to its well-known addresses (%#)',
  (library, network, path, type, expected) => {
    // Splits the path after its last hardened level: "m/84'/0'/0'/1/0" gives "m/84'/0'/0'" for the
    // private side and "/1/0" for the public one. The second part must have no hardened level,
    // since a public key can't derive one.
    const split = path.lastIndexOf("'") + 1;
    // The Bitcoin key is passed as parts, so the constructor keeps its key material and depth
    // while coin and network change to those of the row.
    const account = new library.HDPrivateKey(
      master.deriveChild(path.slice(0, split)),
      network,
    );
    // The account's public key travels as a text, and the other side derives from that.
    const shared = new library.HDPublicKey(account.hdPublicKey.toString(), network);
    const {publicKey} = shared.deriveChild(`m${path.slice(split)}`);
    expect(new library.Address(publicKey, network, type).toString()).toBe(expected);
    // The owner of the private key must reach the same public key as the side that has only the
    // shared text.
    expect(account.deriveChild(`m${path.slice(split)}`).publicKey.toString()).toBe(
      `${publicKey}`,
    );
  },
);

test('Dogecoin writes extended keys in a form of its own', () => {
  // Depth, index and chain code come from the Bitcoin master unchanged; what differs for this coin
  // is the way the text is written.
  const account = new QuendraLibDoge.HDPrivateKey(master.deriveChild("m/44'/3'/0'"));
  expect(account.toString()).toBe(
    'dgpv57bftCH9z6cEAdAY9SCDV9NfVsygaQWdi5LuCXdumz5qUPWnw1S3YBM7PdHXMvA8oSGS6Pbes1xEHMd5Zi2qHVK45y5FKKXzBXsZcTtYmX5',
  );
  expect(account.hdPublicKey.toString()).toBe(
    'dgub8rUhDtD3YFGZTUphBfpBbzvFxSMKQXYLzg87Me2ta78r2SdVLmypBUkkxrrn9RTnchsyiJSkHZyLWxD13ibBiXtuFWktBoDaGaZjQUBLNLs',
  );
});

test('an account key is rebuilt for a test network from its record', () => {
  const account = master.deriveChild("m/44'/1'/0'");
  // The text and its checksum are taken out, so that the key has to be rebuilt from the single
  // fields.
  const {xprivkey, checksum, ...record} = account.toObject();
  expect(xprivkey).toBe(account.toString());
  // The network stands after the spread and so replaces the livenet of the record.
  const rebuilt = new HDPrivateKey({...record, network: 'testnet'});
  expect(rebuilt.toString()).toBe(
    'tprv8fPDJN9UQqg6pFsQsrVxTwHZmXLvHpfGGcsCA9rtnatUgVtBKxhtFeqiyaYKSWydunKpjhvgJf6PwTwgirwuCbFq8YKgpQiaVJf3JCrNmkR',
  );
  expect(rebuilt.hdPublicKey.toString()).toBe(
    'tpubDC5FSnBiZDMmhiuCmWAYsLwgLYrrT9rAqvTySfuCCrgsWz8wxMXUS9Tb9iVMvcRbvFcAHGkMD5Kx8koh4GquNGNTfohfk7pgjhaPCdXpoba',
  );
  expect(rebuilt.deriveChild('m/0/0').publicKey.toAddress().toString()).toBe(
    'mkpZhYtJu2r87Js3pDiWJDmPte2NRZ8bJV',
  );
  // One byte stands in for a part that needs 32 bytes, or 4 for the fingerprint. It must be
  // refused, not filled up with zeros.
  for (const part of ['privateKey', 'chainCode', 'parentFingerPrint']) {
    expect(() => new HDPrivateKey({...record, [part]: 'ab'})).toThrow('too short');
  }
  // The text and the key itself lead there too, and back again.
  for (const source of [xprivkey, account, record]) {
    // All three sources belong to livenet and are asked for testnet. A private key moves between
    // networks without complaint, unlike the text or record of a public key.
    const moved = new HDPrivateKey(source, 'testnet');
    expect(moved.toString()).toBe(rebuilt.toString());
    expect(HDPrivateKey.fromString(moved.toString(), 'livenet').toString()).toBe(
      xprivkey,
    );
  }
});
