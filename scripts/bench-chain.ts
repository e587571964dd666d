// Measures the chains' code beside other libraries. Run by bench.mjs.
import {secp256k1} from '@noble/curves/secp256k1.js';
import {BIP32Factory} from 'bip32';
import {Psbt, payments} from 'bitcoinjs-lib';
import {ECPairFactory} from 'ecpair';
import * as wasmCurve from 'tiny-secp256k1';
import {privateKeyToAccount} from 'viem/accounts';
import {Core} from '@/lib/chain/core';

const RUNS = 15;
const ADDRESSES = 1000;
const INPUTS = 100;
const PAYMENTS = 100;

const {QuendraLib, Transactions} = Core;
const bytes = (fill: number) => new Uint8Array(32).fill(fill);

const seed = bytes(7);
const accountPath = "m/84'/0'/0'";
const account = QuendraLib.HDPrivateKey.fromSeed(seed).derive(accountPath);
const otherAccount = BIP32Factory(wasmCurve).fromSeed(seed).derivePath(accountPath);

const privateKeys = Array.from({length: INPUTS}, (_, at) => {
  const key = account.derive(`m/0/${at}`).privateKey;
  const publicKey = key.publicKey.toBuffer();
  return {
    key,
    other: ECPairFactory(wasmCurve).fromPrivateKey(key.toBuffer()),
    address: new QuendraLib.Address(key.publicKey, 'livenet', 'P2WPKH').toString(),
    script: payments.p2wpkh({pubkey: publicKey}).output,
  };
});
const txid = '5e'.repeat(32);
const recipient = 'bc1qcr8te4kr609gcawutmrza0j4xv80jy8z306fyu';

const evmKey = {privKey: '4c'.repeat(32), pubKey: ''};
const evmAccount = privateKeyToAccount(`0x${evmKey.privKey}`);
const evmRecipient = '0x3535353535353535353535353535353535353535';

/** Each task with both libraries, and the part of ours that is nothing but the curve. */
const tasks = [
  {
    name: `${ADDRESSES} addresses of one account`,
    beside: 'bitcoinjs-lib',
    ours() {
      // Every run begins with an account that knows none of its branches yet.
      const {hdPublicKey} = account;
      for (let at = 0; at < ADDRESSES; at += 1) {
        const {publicKey} = hdPublicKey.derive(`m/0/${at}`);
        new QuendraLib.Address(publicKey, 'livenet', 'P2WPKH').toString();
      }
    },
    theirs() {
      const branch = otherAccount.neutered().derive(0);
      for (let at = 0; at < ADDRESSES; at += 1) {
        payments.p2wpkh({pubkey: branch.derive(at).publicKey}).address;
      }
    },
    curve() {
      const point = secp256k1.Point.BASE;
      const other = point.multiply(1n << 200n);
      for (let at = 1; at <= ADDRESSES; at += 1) {
        point
          .multiplyUnsafe(secp256k1.Point.Fn.neg(BigInt(at)))
          .add(other)
          .toBytes();
      }
    },
  },
  {
    name: `signing a transaction with ${INPUTS} inputs`,
    beside: 'bitcoinjs-lib',
    ours() {
      const transaction = new QuendraLib.Transaction()
        .from(
          privateKeys.map(({address}, vout) => ({
            txid,
            vout,
            satoshis: 100_000,
            address,
          })),
        )
        .to(recipient, 9_900_000)
        .fee(100_000);
      for (const {key} of privateKeys) transaction.sign(key);
      transaction.serialize();
    },
    theirs() {
      const psbt = new Psbt();
      privateKeys.forEach(({script}, index) => {
        if (script) {
          psbt.addInput({hash: txid, index, witnessUtxo: {script, value: 100_000n}});
        }
      });
      psbt.addOutput({address: recipient, value: 9_900_000n});
      privateKeys.forEach(({other}, index) => {
        psbt.signInput(index, other);
      });
      psbt.finalizeAllInputs().extractTransaction().toHex();
    },
    curve() {
      for (const {key} of privateKeys) {
        secp256k1.sign(seed, key.toBuffer(), {prehash: false});
      }
    },
  },
  {
    name: `signing ${PAYMENTS} EVM payments`,
    beside: 'viem',
    ours() {
      for (let nonce = 0; nonce < PAYMENTS; nonce += 1) {
        const tx = Transactions.create({
          chain: 'ETH',
          network: 'livenet',
          recipients: [{address: evmRecipient, amount: 10n ** 18n}],
          nonce,
          gasPrice: 20_000_000_000,
          gasLimit: 21_000,
        });
        Transactions.sign({chain: 'ETH', tx, key: evmKey});
      }
    },
    async theirs() {
      for (let nonce = 0; nonce < PAYMENTS; nonce += 1) {
        await evmAccount.signTransaction({
          type: 'legacy',
          chainId: 1,
          to: evmRecipient,
          value: 10n ** 18n,
          nonce,
          gasPrice: 20_000_000_000n,
          gas: 21_000n,
        });
      }
    },
    curve() {
      for (let at = 0; at < PAYMENTS; at += 1) {
        secp256k1.sign(seed, seed, {prehash: false});
      }
    },
  },
];

const median = (numbers: readonly number[]): number =>
  numbers.toSorted((a, b) => a - b)[numbers.length >> 1] ?? Number.NaN;

const time = async (task: () => unknown): Promise<number> => {
  const start = performance.now();
  await task();
  return performance.now() - start;
};

const bench = async () => {
  console.log(`\nThe chains' code, median of ${RUNS} runs in Node after warming up:`);
  for (const {name, beside, ours, theirs, curve} of tasks) {
    const times = {ours: [] as number[], theirs: [] as number[], curve: [] as number[]};
    // In turns, so that whatever else the machine does hits all three alike.
    for (let run = -5; run < RUNS; run += 1) {
      const round = [await time(ours), await time(theirs), await time(curve)] as const;
      if (run < 0) continue;
      times.ours.push(round[0]);
      times.theirs.push(round[1]);
      times.curve.push(round[2]);
    }
    const show = (numbers: readonly number[]) => `${median(numbers).toFixed(1)} ms`;
    console.log(
      `${name.padEnd(42)} ${show(times.ours).padStart(9)}   ${beside} ${show(times.theirs)}` +
        `   of ours the curve alone ${show(times.curve)}`,
    );
  }
};

void bench();
