/*
 * Checks how scripts are built from addresses or data, read back and shown as text. The scripts
 * for addresses are compared with those of bitcoinjs-lib, then turned back into the address. Other
 * tests feed in scripts that miss the form of an address by little, mix the classes of several
 * coins, and change the caller's bytes afterwards.
 */
import {address as bitcoinjs, initEccLib, networks} from 'bitcoinjs-lib';
import * as ecc from 'tiny-secp256k1';
import {QuendraLib, QuendraLibCash, QuendraLibDoge} from '@/lib/chain/bitcoin/libraries';

const {Address, Script} = QuendraLib;

// bitcoinjs-lib needs curve arithmetic from outside to handle the taproot address, the last in the
// list below.
beforeAll(() => initEccLib(ecc));

const hash = '751e76e8199196d454941c45d1b3a323f1433bd6';

// One address for each type that has a frame in the script code.
test.each([
  '1BgGZ9tcN4rm9KBzDn7KprQz87SZ26SAMH',
  '3JvL6Ymt8MVWiCNHC7oWU6nLeHNJKLZGLN',
  'bc1qw508d6qejxtdg4y5r3zarvary0c5xw7kv8f3t4',
  'bc1qrp33g0q5c5txsp9arysrx4k6zdkfs4nce4xj0gdcccefvpysxf3qccfmv3',
  'bc1p0xlxvlhemja6c4dqv22uapctqupfhlxm9h8z3k2e72q4k9hcz7vqzk5jj0',
])('the script that pays %s', text => {
  const script = Script.fromAddress(text);
  expect(script.toBuffer()).toEqual(
    Uint8Array.from(bitcoinjs.toOutputScript(text, networks.bitcoin)),
  );
  // The way back alone would miss a mistake that both directions share, hence the other library
  // above.
  expect(script.toAddress()?.toString()).toBe(text);
});

test('one script stands for the address on every network, and on every coin that has it', () => {
  const script = Script.fromAddress(new Address('1BgGZ9tcN4rm9KBzDn7KprQz87SZ26SAMH'));
  expect(script.toAddress('testnet')?.toString()).toBe(
    'mrCDrCybB6J1vRfbwM5hemdJz73FwDBC8r',
  );
  // A script of another coin's class is taken over through its `toBuffer`. The class that reads it
  // decides which coin the address belongs to.
  const toDogecoin = new QuendraLibDoge.Script(script).toAddress();
  expect(toDogecoin?.toObject()).toEqual({hash, type: 'pubkeyhash', network: 'livenet'});
});

// The witness with a byte too few passes the comparison of start and end, as nothing has to follow
// its hash. Only the length gives it away: the frame needs 4 + 40 = 44 hex digits, and there are
// 42.
test.each([
  ['nothing', QuendraLib, ''],
  ['a hash with one byte too few', QuendraLib, `76a913${hash.slice(2)}88ac`],
  ['a hash with one byte too many', QuendraLib, `76a914${hash}0088ac`],
  ['a script that goes on', QuendraLib, `0014${hash}00`],
  ['a witness with one byte too few', QuendraLib, `0014${hash.slice(2)}`],
  ['a witness of an unknown version', QuendraLib, `5214${hash}`],
  ['a script that breaks off', QuendraLib, '76a914751e'],
  ['a witness on a coin without witnesses', QuendraLibCash, `0014${hash}`],
])('%s is no address', (_, {Script}, hex) => {
  expect(new Script(hex).toAddress()).toBeUndefined();
});

test('an address of another coin has no script here', () => {
  // Both coins accept this address as text, so it must be the object's coin that causes the
  // refusal.
  const cash = new QuendraLibCash.Address('1BgGZ9tcN4rm9KBzDn7KprQz87SZ26SAMH');
  expect(() => Script.fromAddress(cash)).toThrow('another coin');
});

test('a data output keeps its bytes and shows them', () => {
  const script = Script.fromData(new Uint8Array(80).fill(0xab));
  // 80 bytes are too many for a push by a bare length, which ends at 75. So 4c (OP_PUSHDATA1)
  // comes first, then 50, which is 80 in hex.
  expect(script.toString()).toBe(`6a4c50${'ab'.repeat(80)}`);
  expect(script.isDataOutput()).toBe(true);
  expect(script.parts).toEqual(['OP_RETURN', new Uint8Array(80).fill(0xab)]);
});

// Buffer is in the list because its `slice` gives a view, where that of a Uint8Array copies.
test.each([Uint8Array, Buffer])(
  'stays as it is when the $name that it came from or was written to changes',
  bytes => {
    const source = bytes.from([0x51, 0x52]);
    const script = new Script(source);
    source.fill(0);
    script.toBuffer().fill(0);
    expect(script.toString()).toBe('5152');
  },
);

test('the text form names commands and shows bytes', () => {
  expect(new Script(`76a914${hash}88ac`).toText()).toBe(
    `OP_DUP OP_HASH160 ${hash} OP_EQUALVERIFY OP_CHECKSIG`,
  );
  expect(new Script('0051ff').toText()).toBe('OP_0 OP_1 OP_UNKNOWN_255');
  // The same byte, with its length written in all four ways.
  expect(new Script('01ab4c01ab4d0100ab4e01000000ab').toText()).toBe('ab ab ab ab');
  // The byte 14 announces 20 bytes. The constructor doesn't parse, so a broken script can be held,
  // and the error comes when its parts are read.
  expect(() => new Script('76a914751e').toText()).toThrow(
    'Expected 20 more bytes, got 2',
  );
});
