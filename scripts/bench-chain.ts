// Measures the chains' code beside other libraries. `npm run bench` runs it.
import {secp256k1} from '@noble/curves/secp256k1.js';
import {BIP32Factory} from 'bip32';
import {address, Psbt, payments, script, Transaction} from 'bitcoinjs-lib';
import {ECPairFactory} from 'ecpair';
import * as wasmCurve from 'tiny-secp256k1';
import {privateKeyToAccount} from 'viem/accounts';
import {Core} from '@/lib/chain/core';

/**
 * Odd, so the sorted times have one exact middle: index 15 >> 1 = 7, with seven times on either
 * side.
 */
const RUNS = 15;
const WARM_UP_RUNS = 5;
const ADDRESSES = 1000;
const INPUTS = 100;
const PAYMENTS = 100;

const {QuendraLib, Transactions} = Core;
const {Point} = secp256k1;

/**
 * Both libraries start from this seed and so derive the same keys. Its 32 bytes also stand in for
 * a message hash where only the curve is timed.
 */
const seed = new Uint8Array(32).fill(7);
const accountPath = "m/84'/0'/0'";
const account = QuendraLib.HDPrivateKey.fromSeed(seed).derive(accountPath);
const sameAccount = BIP32Factory(wasmCurve).fromSeed(seed).derivePath(accountPath);

const txid = '5e'.repeat(32);
const recipient = 'bc1qcr8te4kr609gcawutmrza0j4xv80jy8z306fyu';
/**
 * Prepared once, outside the timed tasks. Each input holds one private key in the form of both
 * libraries, so the time for deriving and converting keys doesn't count as signing.
 */
const inputs = Array.from({length: INPUTS}, (_, at) => {
  const {privateKey} = account.derive(`m/0/${at}`);
  const pubkey = privateKey.publicKey.toBuffer();
  return {
    privateKey,
    sameKey: ECPairFactory(wasmCurve).fromPrivateKey(privateKey.toBuffer()),
    from: new QuendraLib.Address(privateKey.publicKey, 'livenet', 'P2WPKH').toString(),
    scriptCode: payments.p2pkh({pubkey}).output ?? seed,
  };
});

const privKey = '4c'.repeat(32);
const sameEvmAccount = privateKeyToAccount(`0x${privKey}`);
const evmRecipient = '0x3535353535353535353535353535353535353535';
const ether = 10n ** 18n;

type Task = () => unknown;

/** Each task of ours, the same one by others, and what the curve alone takes of ours. */
const tasks: {name: string; ours: Task; others: Record<string, Task>; curve: Task}[] = [
  {
    name: `${ADDRESSES} addresses of one account`,
    ours() {
      // A new key each time, which knows none of its branches yet.
      const {hdPublicKey} = account;
      return Array.from({length: ADDRESSES}, (_, at) => {
        const {publicKey} = hdPublicKey.derive(`m/0/${at}`);
        return new QuendraLib.Address(publicKey, 'livenet', 'P2WPKH').toString();
      });
    },
    others: {
      'bitcoinjs-lib'() {
        // neutered() drops the private key, so the children come from public keys alone, as in our
        // task. Branch 0 is derived once, and its child 5 is what ours reaches as m/0/5.
        const branch = sameAccount.neutered().derive(0);
        return Array.from(
          {length: ADDRESSES},
          (_, at) => payments.p2wpkh({pubkey: branch.derive(at).publicKey}).address,
        );
      },
    },
    // An address by public derivation takes one multiplication of the base point, one addition to
    // the parent and one encoding. The parent may be any point. Numbers just below the curve's
    // order have full length, as the hashes of a real derivation do.
    curve() {
      const parent = Point.BASE.multiply(1n << 200n);
      for (let at = 1; at <= ADDRESSES; at += 1) {
        Point.BASE.multiplyUnsafe(Point.Fn.ORDER - BigInt(at))
          .add(parent)
          .toBytes();
      }
    },
  },
  {
    name: `a transaction with ${INPUTS} signed inputs`,
    ours() {
      // The sums must come out even: 100 inputs of 1e5 are 1e7, and 99e5 for the recipient with a
      // fee of 1e5 is 1e7 too. Nothing is left for a change output, which the other libraries'
      // transactions don't have either.
      const transaction = new QuendraLib.Transaction()
        .from(inputs.map(({from}, vout) => ({txid, vout, satoshis: 1e5, address: from})))
        .to(recipient, 99e5)
        .fee(1e5);
      for (const {privateKey} of inputs) transaction.sign(privateKey);
      return transaction.serialize();
    },
    others: {
      'bitcoinjs-lib'() {
        const transaction = new Transaction();
        // The version is part of what is signed and written out, so it must be the one our
        // transaction has, or the results differ.
        transaction.version = 2;
        // The txid as bytes. A transaction holds them in reverse order, which makes no difference
        // here as all 32 are alike.
        const hash = new Uint8Array(32).fill(0x5e);
        for (const at of inputs.keys()) transaction.addInput(hash, at);
        transaction.addOutput(address.toOutputScript(recipient), BigInt(99e5));
        inputs.forEach(({sameKey, scriptCode}, at) => {
          const type = Transaction.SIGHASH_ALL;
          // A witness signature also covers the amount of the input it spends, so 1e5 must be
          // repeated here exactly.
          const signed = transaction.hashForWitnessV0(at, scriptCode, BigInt(1e5), type);
          const signature = script.signature.encode(sameKey.sign(signed), type);
          transaction.setWitness(at, [signature, sameKey.publicKey]);
        });
        return transaction.toHex();
      },
      'its Psbt'() {
        const psbt = new Psbt();
        inputs.forEach(({from}, index) => {
          const witnessUtxo = {script: address.toOutputScript(from), value: BigInt(1e5)};
          psbt.addInput({hash: txid, index, witnessUtxo});
        });
        psbt.addOutput({address: recipient, value: BigInt(99e5)});
        for (const [at, {sameKey}] of inputs.entries()) psbt.signInput(at, sameKey);
        return psbt.finalizeAllInputs().extractTransaction().toHex();
      },
    },
    // One signature for each input. With prehash off the 32 bytes are signed as they are, so no
    // hashing is timed.
    curve() {
      for (const {privateKey} of inputs) {
        secp256k1.sign(seed, privateKey.toBuffer(), {prehash: false});
      }
    },
  },
  {
    name: `${PAYMENTS} signed EVM payments`,
    ours: () =>
      Array.from({length: PAYMENTS}, (_, nonce) => {
        // Every payment has its own nonce, 0 to 99, so no two signed texts are the same. The viem
        // task must use the same fields, down to the gas price.
        const tx = Transactions.create({
          chain: 'ETH',
          network: 'livenet',
          recipients: [{address: evmRecipient, amount: ether}],
          nonce,
          gasPrice: 20e9,
          gasLimit: 21_000,
        });
        return Transactions.sign({chain: 'ETH', tx, key: {privKey, pubKey: ''}});
      }),
    others: {
      viem: () =>
        Promise.all(
          Array.from({length: PAYMENTS}, (_, nonce) =>
            sameEvmAccount.signTransaction({
              type: 'legacy',
              chainId: 1,
              to: evmRecipient,
              value: ether,
              nonce,
              gasPrice: BigInt(20e9),
              gas: 21_000n,
            }),
          ),
        ),
    },
    curve() {
      for (let at = 0; at < PAYMENTS; at += 1) {
        secp256k1.sign(seed, seed, {prehash: false});
      }
    },
  },
];

/** Runs the tasks in turns, so that whatever else the machine does hits all of them alike. */
const medians = async (runs: readonly Task[]): Promise<number[]> => {
  const times = runs.map((): number[] => []);
  // Rounds -5 to -1 only warm up: they run in full, but their times are dropped. Rounds 0 to 14
  // count.
  for (let round = -WARM_UP_RUNS; round < RUNS; round += 1) {
    for (const [at, run] of runs.entries()) {
      const start = performance.now();
      // Some tasks return a promise, and without the await only their start would be timed.
      await run();
      if (round >= 0) times[at]?.push(performance.now() - start);
    }
  }
  return times.map(all => all.toSorted((a, b) => a - b)[RUNS >> 1] ?? Number.NaN);
};

const bench = async (): Promise<void> => {
  console.log(`\nThe chains' code, median of ${RUNS} runs in Node after warming up:`);
  for (const {name, ours, others, curve} of tasks) {
    // Before anything is timed, every library must come to the same text as ours, signatures
    // included. That works only while all of them sign deterministically; a random nonce in one
    // would end the run here.
    const expected = JSON.stringify(await ours());
    for (const [other, run] of Object.entries(others)) {
      if (JSON.stringify(await run()) === expected) continue;
      throw new Error(`${other} comes to another result: ${name}`);
    }
    // The medians come back in the order of the tasks given: ours, the curve, then the others in
    // the order of their keys, which the names below rely on.
    const [own = 0, ownCurve = 0, ...rest] = await medians([
      ours,
      curve,
      ...Object.values(others),
    ]);
    const beside = Object.keys(others).map(
      (other, at) => `${other} ${rest[at]?.toFixed(0)} ms`,
    );
    // The curve's time is measured in a task of its own, not inside ours, so its share is an
    // estimate.
    console.log(
      `${name.padEnd(42)} ${own.toFixed(0).padStart(4)} ms` +
        `, ${ownCurve.toFixed(0)} ms of it for the curve   ${beside.join(', ')}`,
    );
  }
};

// Nothing catches an error here: Node then ends with a failing exit code, which makes
// scripts/bench.mjs stop as well.
void bench();
