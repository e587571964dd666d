/*
 * Takes one seed through Core for each listed chain: path, account key, address, unsigned
 * transaction, signature, signed transaction and hash. Later steps use what earlier ones return,
 * so a break between two parts shows even when each works alone. A second test pins the order of
 * Core's entries.
 */
import {Core} from '@/lib/chain/core';

const {Deriver, QuendraLib, Transactions, Validation} = Core;
const master = QuendraLib.HDPrivateKey.fromSeed(new Uint8Array(32).fill(7));

test.each(['BTC', 'BCH', 'ETH', 'XRP', 'DOGE', 'LTC', 'MATIC', 'ARB', 'BASE', 'OP'])(
  '%s: from a seed to a signed payment',
  chain => {
    const network = 'livenet';
    const account = master.deriveChild(Deriver.pathFor(chain, network));
    const key = Deriver.derivePrivateKey(chain, network, account, 0, false);
    const {address} = key;
    expect(Validation.validateAddress(chain, network, address)).toBe(true);

    // Neither output covers the amount of 1,000,000,000 alone; together they hold 1,100,000,000,
    // which leaves room for the fee.
    const utxos = [
      {mintTxid: '0a'.repeat(32), mintIndex: 1, value: 500_000_000, address},
      {mintTxid: '0b'.repeat(32), mintIndex: 0, value: 600_000_000, address},
    ];
    const tx = Transactions.create({
      chain,
      network,
      recipients: [{address, amount: 1_000_000_000}],
      from: address,
      nonce: 1,
      gasPrice: 1,
      gasLimit: 21_000,
      fee: 10,
      feeRate: 10,
      utxos,
      change: address,
    });
    const signature = Transactions.getSignature({chain, tx, key, utxos});
    const signed = Transactions.applySignature({chain, tx, signature, utxos});
    expect(signed).not.toBe(tx);
    // Signing in one call must give exactly what the two steps gave, so signatures have to be
    // repeatable.
    expect(Transactions.sign({chain, tx, key, utxos})).toBe(signed);
    expect(Transactions.getHash({chain, tx: signed, network})).toMatch(
      /^(0x)?[0-9a-f]{64}$/i,
    );
  },
);

test('the entries stand in their order', () => {
  expect(Object.keys(Core).join(' ')).toBe(
    'QuendraLib QuendraLibCash QuendraLibDoge QuendraLibLtc EvmLib EvmContracts XrpLib Constants Deriver Transactions Validation',
  );
});
