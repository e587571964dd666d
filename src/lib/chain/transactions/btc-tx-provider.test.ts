/*
 * Runs the four single-key coin providers through creating, signing and hashing payments. The
 * first tables build transactions from made-up outputs and read them back with the coin's own
 * library, to compare what is spent, paid and left as change. The last block builds one
 * transaction per coin, which its first two tests share, and signs it key by key, with wrong keys
 * and with missing outputs.
 */
import {
  QuendraLib,
  QuendraLibCash,
  QuendraLibDoge,
  QuendraLibLtc,
} from '@/lib/chain/bitcoin/libraries';
import {BCHTxProvider} from '@/lib/chain/transactions/bch-tx-provider';
import {BTCTxProvider} from '@/lib/chain/transactions/btc-tx-provider';
import {DOGETxProvider} from '@/lib/chain/transactions/doge-tx-provider';
import {LTCTxProvider} from '@/lib/chain/transactions/ltc-tx-provider';
import type {CreateOptions} from '@/lib/chain/transactions/provider';

const kinds = {
  BTC: {provider: new BTCTxProvider(), lib: QuendraLib},
  BCH: {provider: new BCHTxProvider(), lib: QuendraLibCash},
  DOGE: {provider: new DOGETxProvider(), lib: QuendraLibDoge},
  LTC: {provider: new LTCTxProvider(), lib: QuendraLibLtc},
};
type Chain = keyof typeof kinds;

const privKey = '1'.repeat(64);
const addressOf = (chain: Chain, key: string) =>
  new kinds[chain].lib.PrivateKey(key).publicKey.toAddress().toString();

/**
 * The position in `values` becomes the output index, so `created` can look up a spent value by the
 * index it reads back.
 */
const utxosOf = (chain: Chain, ...values: number[]) =>
  values.map((value, mintIndex) => ({
    mintTxid: 'ab'.repeat(32),
    mintIndex,
    value,
    address: addressOf(chain, privKey),
    coinbase: false,
  }));

/** What is spent and paid, the change last. */
const created = (chain: Chain, values: number[], options: Partial<CreateOptions>) => {
  const {provider, lib} = kinds[chain];
  // The row's options come last and win: `change: undefined` takes the change address away.
  const hex = provider.create({
    recipients: [{address: addressOf(chain, '2'.repeat(64)), amount: 50_000}],
    utxos: utxosOf(chain, ...values),
    change: addressOf(chain, '3'.repeat(64)),
    ...options,
  });
  const {inputs, outputs} = new lib.Transaction(hex);
  return [
    inputs.map(({outputIndex}) => values[outputIndex]),
    outputs.map(({satoshis}) => Number(satoshis)),
  ];
};

// One input and two outputs to single keys have 226 bytes, and each further input 148.
test.each([
  ['BTC', [5e6], {}, [5e6], [50_000, 4_930_000]],
  ['BCH', [5e6], {}, [5e6], [50_000, 4_930_000]],
  ['DOGE', [5e6], {}, [5e6], [50_000, 4_930_000]],
  ['LTC', [5e6], {fee: 1000}, [5e6], [50_000, 4_949_000]],
  ['BCH', [5e6], {fee: 1}, [5e6], [50_000, 4_950_000 - 3 * 226]],
  ['LTC', [5e6], {fee: 0, feeRate: 2}, [5e6], [50_000, 4_950_000 - 2 * 226]],
  ['BTC', [5e6], {feeRate: 2}, [5e6], [50_000, 4_950_000 - 2 * 226]],
  ['BTC', [5e6], {change: undefined}, [5e6], [50_000]],
  // A second coin is needed only for the fee.
  [
    'BTC',
    [10_000, 50_001, 300],
    {feeRate: 2},
    [50_001, 10_000],
    [50_000, 10_001 - 2 * 374],
  ],
  [
    'BCH',
    [10_000, 50_000, 300],
    {isSweep: true, fee: 1},
    [10_000, 50_000, 300],
    [50_000, 10_300 - 3 * 522],
  ],
] as const)('%s with %p and %p', (chain, values, options, spent, paid) => {
  // For the row with a second coin, the selection starts with a fee of 0 and takes 50001 alone.
  // The one unit left is below the wanted fee, so the next round adds 10000, and the 300 stay
  // unspent.
  expect(created(chain, [...values], options)).toEqual([spent, paid]);
});

// Decimals are cut off, not rounded: 12.7 pays 12. With the default fee of 20000, the change is
// 29988.
test.each([
  ['12.7', 12],
  [12.7, 12],
  [12n, 12],
  ['12.', 12],
])('the amount %p pays %i units', (amount, paid) => {
  const recipients = [{address: addressOf('BTC', privKey), amount}];
  expect(created('BTC', [50_000], {recipients})[1]).toEqual([
    paid,
    50_000 - 20_000 - paid,
  ]);
});

// The first row asks for 50000 and not 70000, because the selection begins without a fee. In the
// DOGE row the outputs cover the amount, but 69999 is one short of amount plus fee.
test.each([
  ['too little for the payment', 'BTC', [49_999], {}, 'need 50000 atomic units'],
  ['too little for the whole fee', 'DOGE', [50_000, 19_999], {}, 'only 69999'],
  ['too little for the fee rate', 'BCH', [50_000, 100], {fee: 1}, 'only 50100'],
  [
    'too little for a sweep',
    'BCH',
    [49_000],
    {isSweep: true},
    'needs 1000 atomic units more',
  ],
  ['no outputs to spend', 'LTC', [], {}, 'only 0'],
  [
    'an amount below zero',
    'BTC',
    [5e6],
    {recipients: [{address: addressOf('BTC', privKey), amount: -0.5}]},
    'Expected an amount',
  ],
  [
    'a change address of another coin',
    'BTC',
    [5e6],
    {change: addressOf('LTC', privKey)},
    'no Bitcoin',
  ],
] as const)('%s fails', (_, chain, values, options, message) => {
  expect(() => created(chain, [...values], options)).toThrow(message);
});

describe.each(['BTC', 'BCH', 'DOGE', 'LTC'] as const)('a payment of %s', chain => {
  const {provider, lib} = kinds[chain];
  // The first key owns inputs 0 and 2, the second key input 1, so neither can complete the
  // transaction alone.
  const [first, second] = [privKey, '5'.repeat(64)].map(key => ({
    privKey: key,
    pubKey: new lib.PrivateKey(key).publicKey.toString(),
  }));
  // The check narrows both types for the code below.
  if (!first || !second) throw new Error('Two keys are needed');
  // Where the network has bech32 addresses, input 0 is a witness output and input 2 a legacy one
  // of the same key.
  const type = lib.Networks.livenet.bech32 ? 'P2WPKH' : 'P2PKH';
  const {publicKey} = new lib.PrivateKey(first.privKey);
  const ofSecond = lib.Script.fromAddress(addressOf(chain, second.privKey)).toString();
  // The second owner is given by script only; its undefined address overrides the one from
  // `utxosOf`.
  const owners = [
    {address: new lib.Address(publicKey, 'livenet', type).toString()},
    {address: undefined, script: ofSecond},
    {address: addressOf(chain, first.privKey)},
  ];
  const utxos = utxosOf(chain, 6e6, 4e6, 2e6).map((utxo, at) => ({
    ...utxo,
    ...owners[at],
  }));
  // The outputs hold 12000000, so exactly the default fee of 20000 is left. All three must be
  // spent, and nothing is lost without a change address.
  const recipients = [{address: addressOf(chain, '2'.repeat(64)), amount: 11_980_000}];
  const tx = provider.create({recipients, utxos});

  test('is signed by one key after the other', () => {
    // Input 1 is still open here, so the half-signed text is written unchecked. The second
    // signature completes it and brings the library's checks.
    const half = provider.sign({tx, key: first, utxos});
    const signature = provider.getSignature({tx: half, key: second, utxos});
    const signed = provider.applySignature({tx: half, signature, utxos});

    // The library signs with both keys in one go, as a yardstick for the separate steps. Equal
    // text needs signatures that come out the same each time.
    const direct = new lib.Transaction(tx)
      .addSpentOutputs(
        utxos.map(({mintTxid, mintIndex, value, ...utxo}) => ({
          ...utxo,
          txid: mintTxid,
          vout: mintIndex,
          satoshis: value,
        })),
      )
      .sign(new lib.PrivateKey(first.privKey))
      .sign(new lib.PrivateKey(second.privKey));
    expect(signed).toBe(direct.serialize());
    expect(provider.getHash({tx: signed})).toBe(direct.id);
  });

  test('is not signed blindly', () => {
    const stranger = {privKey: '7'.repeat(64), pubKey: ''};
    expect(() => provider.sign({tx, key: stranger, utxos})).toThrow('none of the inputs');
    // Without the spent outputs, even the right key finds no input to sign.
    expect(() => provider.sign({tx, key: first})).toThrow('none of the inputs');
    const signature = provider.getSignature({tx, key: first, utxos});
    expect(() => provider.applySignature({tx, signature})).toThrow("isn't known");
    // This moves the first key's signature for input 0 to input 1, which belongs to the second
    // key.
    const elsewhere = signature.replace(/^0:/, '1:');
    expect(() => provider.applySignature({tx, signature: elsewhere, utxos})).toThrow();
  });

  test('without a change address is not signed if the rest would go to the miners', () => {
    // A single output of the first key, so one signature completes the transaction and triggers
    // the check of the fee. Creating it succeeds, although nearly all of the 3e11 units would be
    // the fee.
    const utxo = utxosOf(chain, 3e11);
    const wasteful = provider.create({recipients, utxos: utxo});
    expect(() => provider.sign({tx: wasteful, key: first, utxos: utxo})).toThrow(
      'Expected a fee of at most',
    );
  });
});
