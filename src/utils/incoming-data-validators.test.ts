/*
 * Checks which kind of payment target a text is taken for, and that the validators stay quick on
 * long input. The first table gives sample texts with the kind expected, or undefined where none
 * fits. The second part gathers the validators of four modules, adds the combined check and runs
 * them all on long repetitive texts.
 */
import * as addresses from '@/utils/address-validators';
import * as flowLinks from '@/utils/flow-link-validators';
import {ValidateURI} from '@/utils/incoming-data-validators';
import * as keysAndCodes from '@/utils/key-and-code-validators';
import * as paymentUris from '@/utils/payment-uri-validators';

/**
 * This one also needs a coin and a network, so it is taken out here and wrapped below to be called
 * with a text alone.
 */
const {ValidateCoinAddress, ...addressTests} = addresses;

const invoice = 'https://nexora.example/i/Xr9a';
const evmAddress = '0x5aAeb6053F3E94C9b9A09f33669435E7Ef1BeAed';
const cashAddress = 'qpm2qsznhks23z7629mms6s4cwef74vcwvy22gdx6a';
const legacyAddress = '1BpEi6DfDAUFd7GtittLSdBeYJvcoaVggu';

// Some texts pass more than one validator, and these rows fix which kind wins: the legacy address
// behind "bitcoin:" could also be Bitcoin Cash but must come out as BitcoinUri. The legacy address
// with its last letter changed from "u" to "v" is no address any more.
test.each([
  [invoice, 'InvoiceUri'],
  ['https://nexora.example/invoice?id=Xr9a', undefined],
  [`bitcoin:?r=${invoice}`, 'PayPro'],
  [`bchtest:?r=${invoice}`, 'PayPro'],
  [`nexora:?r=${invoice}`, 'PayPro'],
  [`:?r=${invoice}`, 'PayPro'],

  [`bitcoin:${legacyAddress}`, 'BitcoinUri'],
  [`bitcoin:${legacyAddress}?amount=0,5&message=a%20b`, 'BitcoinUri'],
  [`bitcoin:${legacyAddress}?amount=five`, undefined],
  ['BITCOIN:BC1QW508D6QEJXTDG4Y5R3ZARVARY0C5XW7KV8F3T4', 'BitcoinUri'],
  [`bitcoincash:${cashAddress}?amount=0.5`, 'BitcoinCashUri'],
  ['bchtest:pr6m7j9njldwwzlg9v7v53unlr4jkmx6eyvwc0uz5t', 'BitcoinCashUri'],
  [`bitcoincash:${legacyAddress}`, 'BitcoinCashUri'],
  [`bitcoin:${cashAddress}`, undefined],
  [`ethereum:${evmAddress}?value=1000000000000000000&gasPrice=1`, 'EthereumUri'],
  [`matic:${evmAddress}`, 'MaticUri'],
  [`arb:${evmAddress}`, 'ArbUri'],
  [`base:${evmAddress}`, 'BaseUri'],
  [`op:${evmAddress}`, 'OpUri'],
  ['ripple:rEb8TK3gBgk5auZkwc6sHnwrGVJH8DuaLh?amount=2&dt=7', 'RippleUri'],
  ['dogecoin:DH5yaieqoZN36fDVciNyRueRGvGLR3mr7L', 'DogecoinUri'],
  ['litecoin:LM2WMpR1Rp6j3Sa59cMXMs1SPzj9eXpGc1?amount=1', 'LitecoinUri'],
  [`litecoin:${evmAddress}`, undefined],

  [legacyAddress, 'BitcoinAddress'],
  ['3CWFddi6m4ndiGyKqzYvsFYagqDLPVMTzC', 'BitcoinAddress'],
  ['bc1qw508d6qejxtdg4y5r3zarvary0c5xw7kv8f3t4', 'BitcoinAddress'],
  ['bc1p0xlxvlhemja6c4dqv22uapctqupfhlxm9h8z3k2e72q4k9hcz7vqzk5jj0', 'BitcoinAddress'],
  ['tb1qw508d6qejxtdg4y5r3zarvary0c5xw7kxpjzsx', 'BitcoinAddress'],
  [cashAddress, 'BitcoinCashAddress'],
  ['qp63uahgrxged4z5jswyt5dn5v3lzsem6cq85x00dt', 'BitcoinCashAddress'],
  [evmAddress, 'EVMAddress'],
  [evmAddress.toLowerCase(), 'EVMAddress'],
  [evmAddress.slice(0, -1), undefined],
  ['rHb9CJAWyB4rj91VRWn96DkukG4bwdtyTh', 'RippleAddress'],
  ['DH5yaieqoZN36fDVciNyRueRGvGLR3mr7L', 'DogecoinAddress'],
  ['nesRpRaAbTDmZHwmzBkLd2AtF7Z9L9z5S2', 'DogecoinAddress'],
  ['LM2WMpR1Rp6j3Sa59cMXMs1SPzj9eXpGc1', 'LitecoinAddress'],
  ['ltc1qw508d6qejxtdg4y5r3zarvary0c5xw7kgmn4n9', 'LitecoinAddress'],
  ['tltc1qw508d6qejxtdg4y5r3zarvary0c5xw7klfsuq0', 'LitecoinAddress'],
  ['1BpEi6DfDAUFd7GtittLSdBeYJvcoaVggv', undefined],

  [`nexora:${legacyAddress}?coin=btc&amount=0.1`, 'NexoraUri'],
  ['1234', undefined],
  ['', undefined],
  [undefined, undefined],
])('%s is of the kind %s', (text, type) => {
  const result = ValidateURI(text);
  expect(result?.type).toBe(type);
  // The text must come back untouched, even where its scheme is in capitals or its message is
  // percent-encoded.
  if (result) expect(result.data).toBe(text);
});

describe('every test answers at once and without an error', () => {
  // The spreads take in whatever the modules export, so a validator added there is timed without a
  // change here. In return, each of those exports must be callable with a single text.
  const tests = Object.values({
    ...addressTests,
    ...flowLinks,
    ...keysAndCodes,
    ...paymentUris,
    ValidateURI,
    ValidateCoinAddress: (text: string) =>
      ['btc', 'bch', 'eth', 'xrp'].map(coin =>
        ValidateCoinAddress(text, coin, 'livenet'),
      ),
  });

  test.each([
    ['a', ''],
    ['1', ''],
    ['q', 'bitcoincash:'],
    ['1', `bitcoin:${legacyAddress}?amount=`],
    ['&', `bitcoin:${legacyAddress}?`],
    ['&', 'nexora:'],
    ['&a=', 'nexora:'],
    ['&a=1', 'nexora:'],
    ['?', 'nexora:'],
    ['%', 'nexora:?coin='],
    ['\ud800', 'ripple:'],
    ['\n', 'https://'],
    // Links that are broken at their very end.
    ['a', 'matic:', '?\n '],
    ['a', 'ripple:', '?\n '],
  ])('for a long row of %j after "%s"', (piece, start, end = '') => {
    // The row is about 2 ** 17 = 131,072 characters long whatever the piece: "&a=" is repeated
    // 43,690 times, as repeat drops the fraction. A pattern that searched the rest of the row anew
    // from each position would need billions of steps, far beyond the limit below.
    const text = start + piece.repeat(2 ** 17 / piece.length) + end;
    // The time of this process alone: a busy machine must not fail the test.
    const begin = process.cpuUsage();
    // The answers don't matter here, but a validator that throws, for example on half a surrogate
    // pair or a broken percent sign, fails the test.
    for (const isValid of tests) isValid(text);
    // The usage is counted in microseconds, so all validators together have two seconds for one
    // text.
    expect(process.cpuUsage(begin).user).toBeLessThan(2_000_000);
  });
});
