import {hmac} from '@noble/hashes/hmac.js';
import {sha256} from '@noble/hashes/sha2.js';
import {bytesToHex, utf8ToBytes} from '@noble/hashes/utils.js';
import {classicAddressToXAddress} from 'ripple-address-codec';
import {decode, encode, encodeForSigning} from 'ripple-binary-codec';
import {TRANSACTION_FLAGS} from 'ripple-binary-codec/dist/enums/definitions.json';
import {deriveAddress, deriveKeypair, sign, verify} from 'ripple-keypairs';
import {QuendraLib} from '@/lib/chain/bitcoin/libraries';
import type {CreateOptions} from '@/lib/chain/transactions/provider';
import {XRPTxProvider} from '@/lib/chain/transactions/xrp-tx-provider';

const provider = new XRPTxProvider();

const sender = 'rHb9CJAWyB4rj91VRWn96DkukG4bwdtyTh';
const recipient = 'rHsMGQEkVNJmpGWs8XUBoTBiAAbwxZN5v3';
const ALL_XRP = 10n ** 17n;
const INVOICE = 'AB'.repeat(32);

const payment: CreateOptions = {
  recipients: [{address: recipient, amount: 2_500_000n}],
  from: sender,
  fee: 12,
  nonce: 41,
};
const paymentOf = (amount: bigint | number | string, address = recipient) => ({
  recipients: [{address, amount}],
});

describe('create', () => {
  const fields = {
    TransactionType: 'Payment',
    Account: sender,
    Destination: recipient,
    Amount: '2500000',
    Fee: '12',
    Sequence: 41,
    Flags: 0x8000_0000,
  };

  test.each<[string, Partial<CreateOptions>, object]>([
    ['a plain payment', {}, {}],
    ['another type', {type: 'Payment'}, {}],
    ['flags of 0', {flags: 0}, {Flags: 0}],
    ['a tag of 0, which is left out', {tag: 0}, {}],
    ['the smallest tag', {tag: 1}, {DestinationTag: 1}],
    ['the largest tag', {tag: 2 ** 32 - 1}, {DestinationTag: 2 ** 32 - 1}],
    ['an invoice', {invoiceID: INVOICE}, {InvoiceID: INVOICE}],
    ['no invoice', {invoiceID: ''}, {}],
    ['one drop as text', paymentOf('1'), {Amount: '1'}],
    ['all XRP', paymentOf(ALL_XRP), {Amount: '100000000000000000'}],
    ['a number that prints with an exponent', {fee: 1e16}, {Fee: '10000000000000000'}],
  ])('%s', (_case, options, expected) => {
    const tx = provider.create({...payment, ...options});
    expect(decode(tx)).toEqual({...fields, ...expected});
  });

  test.each<[string, string | number, number]>([
    // The ledger's own table.
    ...Object.entries(TRANSACTION_FLAGS.AccountSet).map(
      ([flag, value]): [string, string, number] => ['AccountSet', flag, value],
    ),
    ['accountset', 65536, 65536],
    ['ACCOUNTSET', '2097152', 2097152],
  ])('%s with the flag %s', (type, flags, expected) => {
    expect(decode(provider.create({...payment, type, flags}))).toEqual({
      TransactionType: 'AccountSet',
      Account: sender,
      Fee: '12',
      Sequence: 41,
      Flags: expected,
    });
  });

  test.each<[string, Partial<CreateOptions>, string]>([
    ['more than all XRP', paymentOf(ALL_XRP + 1n), 'illegal amount'],
    ['a fee above all XRP', {fee: 1e21}, 'illegal amount'],
    ['a part of a drop', paymentOf(0.5), 'whole number'],
    ['an exponent', paymentOf('1e6'), 'whole number'],
    ['an amount without digits', paymentOf(''), 'whole number'],
    ['no fee', {fee: undefined}, 'as the fee'],
    ['no sequence', {nonce: undefined}, 'as the sequence'],
    ['a tag that is too large', {tag: 2 ** 32}, 'as the destination tag'],
    ['a tag that was no number', {tag: Number('x')}, 'as the destination tag'],
    ['flags that are too large', {flags: 2 ** 32}, 'as the flags'],
    ['flags by name', {flags: 'tfPartialPayment'}, 'as the flags'],
    ['a long invoice id', {invoiceID: `${INVOICE}A`}, 'as the invoice id'],
    ['no recipient', {recipients: []}, 'as the destination'],
    ['an empty address', paymentOf(1, ''), 'as the destination'],
    ['a wrong letter', paymentOf(1, recipient.replace('M', 'N')), 'as the destination'],
    [
      'an address that holds a tag and a network',
      paymentOf(1, classicAddressToXAddress(recipient, 5, true)),
      'as the destination',
    ],
    ['no sender', {from: undefined}, 'as the sender'],
    ['no account flag', {type: 'AccountSet'}, 'Invalid tfAccountSet flag'],
    [
      'two account flags at once',
      {type: 'AccountSet', flags: 0x30000},
      'Invalid tfAccountSet flag',
    ],
    [
      'a name that every object has',
      {type: 'AccountSet', flags: 'constructor'},
      'Invalid tfAccountSet flag',
    ],
  ])('refuses %s', (_case, options, message) => {
    expect(() => provider.create({...payment, ...options})).toThrow(message);
  });
});

describe('signing', () => {
  const {privateKey, publicKey} = deriveKeypair('snoPBrXtMeMyMHUVTgbuqAfg1SUTb', {
    algorithm: 'ecdsa-secp256k1',
  });
  const key = {privKey: privateKey.slice(2), pubKey: publicKey};

  test('signs random payments as the ledger expects it', () => {
    const random = (name: string) => hmac(sha256, utf8ToBytes('xrp'), utf8ToBytes(name));
    for (let at = 0; at < 200; at += 1) {
      // Every third key is a small number: its text begins with zeros.
      const zeros = at % 3 === 0 ? '0'.repeat(1 + (at % 40)) : '';
      const privKey = (zeros + bytesToHex(random(`key ${at}`))).slice(0, 64);
      const pubKey = new QuendraLib.PrivateKey(privKey).publicKey.toString();
      const numbers = new DataView(random(`numbers ${at}`).buffer);
      const unsigned = provider.create({
        ...paymentOf(numbers.getBigUint64(0) % (ALL_XRP + 1n)),
        from: deriveAddress(pubKey),
        fee: numbers.getUint16(8),
        nonce: numbers.getUint32(12),
        tag: numbers.getUint32(16),
      });

      const {signedTransaction, hash} = provider.getSignatureObject({
        tx: unsigned,
        key: {privKey, pubKey},
      });

      const {TxnSignature, SigningPubKey, ...fields} = decode(signedTransaction);
      expect(encode(fields)).toBe(unsigned);
      expect(SigningPubKey).toBe(pubKey.toUpperCase());
      const signedForm = encodeForSigning({...fields, SigningPubKey});
      expect(TxnSignature).toBe(sign(signedForm, privKey));
      expect(verify(signedForm, String(TxnSignature), pubKey)).toBe(true);
      expect(hash).toBe(provider.getHash({tx: signedTransaction}));
    }
  });

  test('what travels as the signature is the signed transaction', () => {
    const tx = provider.create(payment);
    const signature = provider.getSignature({tx, key});
    expect(provider.applySignature({tx, signature})).toBe(signature);
    expect(provider.sign({tx, key})).toBe(signature);
  });

  test('refuses what it must not sign', () => {
    const tx = provider.create(payment);
    const signed = provider.sign({tx, key});
    expect(() => provider.sign({tx: signed, key})).toThrow('signed already');
    expect(() => provider.sign({tx: '', key})).toThrow('no XRP transaction');
    const {pubKey} = key;
    const privKey = '7'.repeat(64);
    expect(() => provider.sign({tx, key: {pubKey, privKey}})).toThrow(
      /^(?!.*7777).*private key isn't the one/,
    );
  });
});

test('the id of a published transaction', () => {
  const tx =
    '1200002280000000240000000361D4838D7EA4C680000000000000000000000000005553440000000000' +
    '4B4E9C06F24296074F7BC48F92A97916C6DC5EA968400000000000000A732103AB40A0490F9B7ED8DF29' +
    'D246BF2D6269820A0EE7742ACDD457BEA7C7D0931EDB74473045022100D184EB4AE5956FF600E7536EE4' +
    '59345C7BBCF097A84CC61A93B9AF7197EDB98702201CEA8009B7BEEBAA2AACC0359B41C427C1C5B550A4' +
    'CA4B80CF2174AF2D6D5DCE81144B4E9C06F24296074F7BC48F92A97916C6DC5EA983143E9D4A2B8AA078' +
    '0F682D136F7A56D6724EF53754';
  const id = '82230B9D489370504B39BC2CE46216176CAC9E752E5C1774A8CBEC9FBB819208';
  expect(provider.getHash({tx})).toBe(id);
  expect(provider.getHash({tx, network: 'livenet'})).toBe(id);
  expect(provider.getHash({tx, network: 'testnet'})).toBe(
    provider.sha512Half(`73747800${tx}`),
  );
  expect(() => provider.getHash({tx, network: 'regtest'})).toThrow('regtest');
});
