/*
 * Tests the addresses of Bitcoin, Bitcoin Cash, Dogecoin and Litecoin: how they are made from
 * keys, read from text, converted between coins and refused. Generated addresses are compared with
 * those of bitcoinjs-lib, and fixed texts cover the segwit and cash formats. Two helpers carry
 * much of the work: `privateKey` gives repeatable keys, and `homes` asks every library and network
 * whether a text is an address there. The last tests cover scripts and keys that must get no
 * address, the network a key brings along, and the order of keys in shared wallets.
 */
import {createHash} from 'node:crypto';
import {hexToBytes} from '@noble/hashes/utils.js';
import {payments} from 'bitcoinjs-lib';
import {
  QuendraLib,
  QuendraLibCash,
  QuendraLibDoge,
  QuendraLibLtc,
} from '@/lib/chain/bitcoin/libraries';

/**
 * These are Bitcoin's own; the first test shadows them with the classes of the coin in its row.
 */
const {Address, PrivateKey} = QuendraLib;

/**
 * The keys are matched against the first column of the tables below and begin each entry that
 * `homes` returns.
 */
const libraries = {
  btc: QuendraLib,
  bch: QuendraLibCash,
  doge: QuendraLibDoge,
  ltc: QuendraLibLtc,
};

/** Looks random, but is the same in every run. */
const privateKey = (number: number): Uint8Array =>
  Uint8Array.from(createHash('sha256').update(`key ${number}`).digest());

// The networks' own numbers, written down a second time for the other library.
const others = {messagePrefix: '', bip32: {public: 0, private: 0}, wif: 0};
// An empty `bech32` marks a coin without segwit addresses, and the witness comparisons are skipped
// for it. Dogecoin's regtest has 111 for public keys where its testnet has 113.
test.each([
  ['btc', 'livenet', {...others, bech32: 'bc', pubKeyHash: 0, scriptHash: 5}],
  ['btc', 'testnet', {...others, bech32: 'tb', pubKeyHash: 111, scriptHash: 196}],
  ['btc', 'regtest', {...others, bech32: 'bcrt', pubKeyHash: 111, scriptHash: 196}],
  ['ltc', 'livenet', {...others, bech32: 'ltc', pubKeyHash: 48, scriptHash: 50}],
  ['ltc', 'testnet', {...others, bech32: 'tltc', pubKeyHash: 111, scriptHash: 58}],
  ['ltc', 'regtest', {...others, bech32: 'rltc', pubKeyHash: 111, scriptHash: 58}],
  ['doge', 'livenet', {...others, bech32: '', pubKeyHash: 30, scriptHash: 22}],
  ['doge', 'testnet', {...others, bech32: '', pubKeyHash: 113, scriptHash: 196}],
  ['doge', 'regtest', {...others, bech32: '', pubKeyHash: 111, scriptHash: 196}],
] as const)(
  '%s %s: 50 keys have the addresses that another library gives them',
  (coin, name, network) => {
    const {Address, PrivateKey} = libraries[coin];
    for (let at = 0; at < 50; at += 1) {
      // The network is given to the private key, and its public key carries it on; `new
      // Address(key)` below relies on that.
      const key = new PrivateKey(privateKey(at), name).publicKey;
      // The second key is made without a network, so for shared addresses the name passed to
      // `createMultisig` has to decide.
      const keys = [key, new PrivateKey(privateKey(at + 1)).publicKey];
      // Even runs need one signature of the two keys, odd runs need both.
      const m = 1 + (at % 2);
      const pubkey = key.toBuffer();
      // The other library puts the keys into the script in the order given, while `createMultisig`
      // sorts them itself. Without this sort the two scripts, and so their addresses, would differ
      // for some pairs.
      const pubkeys = keys.map(each => each.toBuffer()).sort(Buffer.compare);
      const redeem = payments.p2ms({m, pubkeys, network});
      const pairs = [
        [new Address(key), payments.p2pkh({pubkey, network})],
        [Address.createMultisig(keys, m, name), payments.p2sh({redeem, network})],
      ] as const;
      // A function, so that nothing in it runs for Dogecoin, where making a witness address
      // throws.
      const witnessPairs = () => {
        const script = payments.p2wsh({redeem, network});
        // The witness script wrapped in an ordinary script address, which is what `createMultisig`
        // makes when its fourth argument is true and no type is given.
        const {address} = payments.p2sh({redeem: script, network});
        return [
          [new Address(key, name, 'P2WPKH'), payments.p2wpkh({pubkey, network})],
          [Address.createMultisig(keys, m, name, false, 'P2WSH'), script],
          [Address.createMultisig(keys, m, name, true), {address}],
        ] as const;
      };
      for (const [own, other] of [...pairs, ...(network.bech32 ? witnessPairs() : [])]) {
        expect(own.toString()).toBe(other.address);
        // The name is needed to read the text back: Bitcoin's testnet and regtest share the
        // numbers 111 and 196, so such an address does not tell which of the two it belongs to.
        expect(Address.fromString(own.toString(), name).toObject()).toEqual(
          own.toObject(),
        );
      }
    }
  },
);

// The letter after the separator "1" is the witness version: "q" is 0 and "p" is 1. Version 0 with
// 20 bytes pays to a public key hash and with 32 bytes to a script hash; version 1 with 32 bytes
// is taproot.
test.each([
  [
    'BC1QW508D6QEJXTDG4Y5R3ZARVARY0C5XW7KV8F3T4',
    'witnesspubkeyhash',
    'livenet',
    '751e76e8199196d454941c45d1b3a323f1433bd6',
  ],
  [
    'tb1qqqqqp399et2xygdj5xreqhjjvcmzhxw4aywxecjdzew6hylgvsesrxh6hy',
    'witnessscripthash',
    'testnet',
    '000000c4a5cad46221b2a187905e5266362b99d5e91c6ce24d165dab93e86433',
  ],
  [
    'tb1pqqqqp399et2xygdj5xreqhjjvcmzhxw4aywxecjdzew6hylgvsesf3hn0c',
    'taproot',
    'testnet',
    '000000c4a5cad46221b2a187905e5266362b99d5e91c6ce24d165dab93e86433',
  ],
  [
    'bc1p0xlxvlhemja6c4dqv22uapctqupfhlxm9h8z3k2e72q4k9hcz7vqzk5jj0',
    'taproot',
    'livenet',
    '79be667ef9dcbbac55a06295ce870b07029bfcdb2dce28d959f2815b16f81798',
  ],
])('the standard address %s', (text, type, network, hash) => {
  // No network is passed, so it has to come from the prefix, "bc" or "tb". Text in capitals is
  // accepted but comes back in lower case.
  const address = new Address(text);
  expect(address.toObject()).toEqual({type, network, hash});
  expect(address.toString()).toBe(text.toLowerCase());
});

// Version 0 goes with the older checksum and later versions with the newer one, so a checksum that
// is right for one version is wrong for the other. The other rows break the rules on prefix,
// characters, version, length, case or padding.
test.each([
  ['another prefix', 'tc1p0xlxvlhemja6c4dqv22uapctqupfhlxm9h8z3k2e72q4k9hcz7vq5zuyut'],
  ['the old checksum', 'bc1p0xlxvlhemja6c4dqv22uapctqupfhlxm9h8z3k2e72q4k9hcz7vqh2y7hd'],
  ['the new checksum', 'bc1qw508d6qejxtdg4y5r3zarvary0c5xw7kemeawh'],
  ['a wrong character', 'bc1p38j9r5y49hruaue7wxjce0updqjuyyx0kh56v8s25huc6995vvpql3jow4'],
  ['version 17', 'BC130XLXVLHEMJA6C4DQV22UAPCTQUPFHLXM9H8Z3K2E72Q4K9HCZ7VQ7ZWS8R'],
  ['1 byte', 'bc1pw5dgrnzv'],
  ['16 bytes', 'BC1QR508D6QEJXTDG4Y5R3ZARVARYV98GJ9P'],
  ['mixed case', 'tb1p0xlxvlhemja6c4dqv22uapctqupfhlxm9h8z3k2e72q4k9hcz7vq47Zagq'],
  ['a zero too many', 'bc1p0xlxvlhemja6c4dqv22uapctqupfhlxm9h8z3k2e72q4k9hcz7v07qwwzcrf'],
  [
    'bits behind the end',
    'tb1p0xlxvlhemja6c4dqv22uapctqupfhlxm9h8z3k2e72q4k9hcz7vpggkg4j',
  ],
  ['nothing in it', 'bc1gmk9yu'],
  // These are good by the standard, but what is paid to them is anybody's.
  ['version 2', 'bc1zw508d6qejxtdg4y5r3zarvaryvaxxpcs'],
  ['version 16', 'BC1SW50QGDZ25J'],
])('an address with %s is none', (_, text) => {
  // The same refusal comes in two forms: `isValid` answers false, while the constructor throws.
  expect(Address.isValid(text)).toBe(false);
  expect(() => new Address(text)).toThrow('The text is no Bitcoin address');
});

// Both texts hold the same hash. A legacy address starting with "1" matches a cash address
// starting with "q", one starting with "3" a cash address starting with "p".
test.each([
  ['1BpEi6DfDAUFd7GtittLSdBeYJvcoaVggu', 'qpm2qsznhks23z7629mms6s4cwef74vcwvy22gdx6a'],
  ['1KXrWXciRDZUpQwQmuM1DbwsKDLYAYsVLR', 'qr95sy3j9xwd2ap32xkykttr4cvcu7as4y0qverfuy'],
  ['16w1D5WRVKJuZUsSRzdLp9w3YGcgoxDXb', 'qqq3728yw0y47sqn6l2na30mcw6zm78dzqre909m2r'],
  ['3CWFddi6m4ndiGyKqzYvsFYagqDLPVMTzC', 'ppm2qsznhks23z7629mms6s4cwef74vcwvn0h829pq'],
  ['3LDsS579y7sruadqu11beEJoTjdFiFCdX4', 'pr95sy3j9xwd2ap32xkykttr4cvcu7as4yc93ky28e'],
  ['31nwvkZwyPdgzjBJZXfDmSWsC4ZLKpYyUw', 'pqq3728yw0y47sqn6l2na30mcw6zm78dzq5ucqzc37'],
])('%s and the cash address %s are one', (legacy, cash) => {
  // The prefix may be left out, and capitals are read as well, but `toString` gives lower case
  // with the prefix unless it is passed true.
  for (const text of [legacy, cash, `bitcoincash:${cash}`, cash.toUpperCase()]) {
    const address = new QuendraLibCash.Address(text, 'livenet');
    expect(address.toString()).toBe(`bitcoincash:${cash}`);
    expect(address.toString(true)).toBe(cash);
    // Conversion between coins goes through the plain record of type, network and hash, because
    // the constructor refuses an address object of another coin.
    expect(Address.fromObject(address.toObject()).toString()).toBe(legacy);
  }
  const {Address: CashAddress} = QuendraLibCash;
  const record = new Address(legacy).toObject();
  expect(CashAddress.fromObject(record).toCashAddress()).toBe(`bitcoincash:${cash}`);
});

/** Where the text is an address, such as "btc livenet". */
const homes = (text: string): string[] =>
  Object.entries(libraries).flatMap(([coin, library]) =>
    ['livenet', 'testnet', 'regtest']
      .filter(network => library.Address.isValid(text, network))
      .map(network => `${coin} ${network}`),
  );

// Bitcoin and Bitcoin Cash share their legacy numbers, so one text can have two homes. The
// expected lists follow the order of `libraries` and then of the networks. Spaces are not trimmed:
// the address with one in front has no home.
test.each([
  ['1BpEi6DfDAUFd7GtittLSdBeYJvcoaVggu', ['btc livenet', 'bch livenet']],
  ['3CWFddi6m4ndiGyKqzYvsFYagqDLPVMTzC', ['btc livenet', 'bch livenet']],
  ['bc1qcr8te4kr609gcawutmrza0j4xv80jy8z306fyu', ['btc livenet']],
  ['bitcoincash:qpm2qsznhks23z7629mms6s4cwef74vcwvy22gdx6a', ['bch livenet']],
  ['pr6m7j9njldwwzlg9v7v53unlr4jkmx6eyvwc0uz5t', ['bch testnet']],
  ['bchreg:qpm2qsznhks23z7629mms6s4cwef74vcwv6ycwvz78', ['bch regtest']],
  // The prefix of one network before an address of another.
  ['bitcoincash:pr6m7j9njldwwzlg9v7v53unlr4jkmx6eyvwc0uz5t', []],
  // The first byte announces a longer hash than there is.
  ['q9m2qsznhks23z7629mms6s4cwef74vcwvtn0d2s8a', []],
  ['DBus3bamQjgJULBJtYXpEzDWQRwF5iwxgC', ['doge livenet']],
  ['LUWPbpM43E2p7ZSh8cyTBEkvpHmr3cB8Ez', ['ltc livenet']],
  ['', []],
  [' 1BpEi6DfDAUFd7GtittLSdBeYJvcoaVggu', []],
  // With a good checksum, but a byte more than an address has.
  ['13q1P3NyDM6J9SNKPaBC7rMQ9NMEabXocoX', []],
  ['0x9858EfFD232B4033E47d90003D41EC34EcaEda94', []],
])('"%s" is an address of %j', (text, expected) => {
  expect(homes(text)).toEqual(expected);
  for (const [coin, library] of Object.entries(libraries)) {
    // Without a network, an address of any of the coin's networks counts as valid.
    const good = expected.some(home => home.startsWith(coin));
    expect(library.Address.isValid(text)).toBe(good);
    // An unknown network makes the answer false instead of throwing, and "mainnet" is taken as
    // another name for "livenet".
    expect(library.Address.isValid(text, 'moonnet')).toBe(false);
    expect(library.Address.isValid(text, 'mainnet')).toBe(
      expected.includes(`${coin} livenet`),
    );
  }
});

test.each([
  '1BpEi6DfDAUFd7GtittLSdBeYJvcoaVggu',
  'bc1qcr8te4kr609gcawutmrza0j4xv80jy8z306fyu',
  'qpm2qsznhks23z7629mms6s4cwef74vcwvy22gdx6a',
])('no wrong letter turns %s into another address', text => {
  // Puts each of the letters in turn at each place; the empty string drops the character instead.
  // The first text has 34 characters, one of them a "7", so it gives 34 × 4 − 1 = 135 variants.
  for (let at = 0; at < text.length; at += 1) {
    for (const letter of ['q', '7', 'Q', '']) {
      // Putting back the same letter would leave a good address, which does have a home.
      if (letter === text[at]) continue;
      expect(homes(text.slice(0, at) + letter + text.slice(at + 1))).toEqual([]);
    }
  }
});

describe('what nobody could spend gets no address', () => {
  const key = new PrivateKey(privateKey(0));
  const {publicKey} = key;
  // The same point on the curve in its 65-byte form. Witness addresses take compressed keys only,
  // so both witness rows with this key must throw.
  const uncompressed = new QuendraLib.PublicKey(publicKey.curvePoint, 'livenet', false);
  // Each call is wrapped in a function so that it throws inside `expect` and not while the table
  // is built. The limit of 520 bytes falls between 15 and 16 compressed keys: each takes 34 bytes
  // in the script and three more bytes frame them, which makes 513 for 15 keys and 547 for 16.
  test.each([
    ['A public key has 33 or 65 bytes, not 32', () => new Address(key)],
    [
      'A public key has 33 or 65 bytes, not 32',
      () => Address.createMultisig([publicKey, key], 1),
    ],
    ['Expected 1 to 1 required', () => Address.createMultisig([publicKey], 2)],
    ['Expected 1 to 1 required', () => Address.createMultisig([publicKey], 0)],
    ['at most 520 bytes', () => Address.createMultisig(Array(16).fill(publicKey), 1)],
    [
      'A script has no address of the type "pubkeyhash"',
      () => Address.createMultisig([publicKey], 1, 'livenet', false, 'P2PKH'),
    ],
    [
      'A single public key has no address of the type "P2SH"',
      () => new Address(publicKey, 'livenet', 'P2SH'),
    ],
    ['compressed', () => new Address(uncompressed, 'livenet', 'P2WPKH')],
    ['compressed', () => Address.createMultisig([uncompressed], 1, 'livenet', true)],
    [
      'Dogecoin has no addresses of the type "witnesspubkeyhash"',
      () => new QuendraLibDoge.Address(publicKey, 'livenet', 'P2WPKH'),
    ],
    [
      'Dogecoin has no addresses of the type "witnessscripthash"',
      () => QuendraLibDoge.Address.createMultisig([publicKey], 1, 'livenet', true),
    ],
    [
      'Bitcoin Cash has no addresses of the type "witnesspubkeyhash"',
      () =>
        QuendraLibCash.Address.fromObject(
          new Address(publicKey, 'livenet', 'P2WPKH').toObject(),
        ),
    ],
    ['Bitcoin has no escrow', () => Address.createEscrow([publicKey], publicKey)],
    [
      'too long or too short',
      () => Address.fromObject({type: 'pubkeyhash', network: 'livenet', hash: '00ff'}),
    ],
    [
      'The address is of another coin than Bitcoin',
      () => new Address(new QuendraLibDoge.Address(publicKey)),
    ],
  ])('%s', (message, make) => {
    // A string given to `toThrow` need only occur in the message, so some rows hold just a part of
    // it.
    expect(make).toThrow(message);
  });
});

// No network is named when the addresses are made: it has to come from the key, and also survive
// copying one public key into another.
test('a key of a test network has addresses there', () => {
  const {publicKey} = new PrivateKey(privateKey(0), 'testnet');
  for (const address of [
    publicKey.toAddress(),
    new Address(publicKey),
    new QuendraLib.PublicKey(publicKey).toAddress(),
  ]) {
    expect(address.network.name).toBe('testnet');
  }
});

test('shared wallets have one address whatever order the keys come in', () => {
  const keys = [
    '022df8750480ad5b26950b25c7ba79d3e37d75f640f8e5d9bcd5b150a0f85014da',
    '03e3818b65bcc73a7d64064106a859cc1a5a728c4345ff0b641209fba0d90de6e9',
    '021f2f6e1e50cb6a953935c3601284925decd3fd21bc445712576873fb8c6ebc18',
  ].map(each => new QuendraLib.PublicKey(hexToBytes(each)));
  // Neither order is the sorted one, which starts with "021f", then "022d", then "03e3", so both
  // runs depend on the sorting in `createMultisig`. The copy is there because `reverse` changes an
  // array in place.
  for (const order of [keys, [...keys].reverse()]) {
    expect(Address.createMultisig(order, 2, 'livenet').toString()).toBe(
      '3Q4sF6tv9wsdqu2NtARzNCpQgwifm2rAba',
    );
  }
});
