import {bytesToHex} from '@noble/hashes/utils.js';
import {type AtomicAmount, atomicAmount} from '@/lib/chain/atomic-amount';
import type {CoinLibrary} from '@/lib/chain/bitcoin/coin-library';
import {QuendraLib} from '@/lib/chain/bitcoin/libraries';
import type {Transaction} from '@/lib/chain/bitcoin/transaction';
import type {UnspentOutputRecord} from '@/lib/chain/bitcoin/unspent-output';
import type {
  ApplyOptions,
  CreateOptions,
  HashOptions,
  Recipient,
  SignOptions,
  TransactionProvider,
  Utxo,
} from '@/lib/chain/transactions/provider';

/** The whole fee when the caller names none. */
export const DEFAULT_FEE = 20_000n;

/** Recipients' amounts may come with decimals, which are cut off. */
const wholeAmount = (amount: AtomicAmount): bigint =>
  atomicAmount(`${amount}`.replace(/\.\d*$/, ''));

const total = (amounts: readonly bigint[]): bigint =>
  amounts.reduce((sum, amount) => sum + amount, 0n);

const unspentOutput = (utxo: Utxo): UnspentOutputRecord => ({
  txid: utxo.mintTxid,
  outputIndex: utxo.mintIndex,
  satoshis: utxo.value,
  address: utxo.address,
  script: utxo.script,
});

/** Transactions of single-key addresses. Those of its kin differ by their coin library. */
export class BTCTxProvider implements TransactionProvider {
  readonly lib: CoinLibrary = QuendraLib;

  /** The largest outputs that cover the amounts and the fee together, so the fewest. */
  selectCoins(
    recipients: readonly Recipient[],
    utxos: readonly Utxo[],
    fee: AtomicAmount,
  ): Utxo[] {
    const needed =
      total(recipients.map(({amount}) => wholeAmount(amount))) + atomicAmount(fee);
    const largestFirst = [...utxos].sort((a, b) =>
      Number(atomicAmount(b.value) - atomicAmount(a.value)),
    );
    const selected: Utxo[] = [];
    let sum = 0n;
    for (const utxo of largestFirst) {
      if (sum >= needed) break;
      selected.push(utxo);
      sum += atomicAmount(utxo.value);
    }
    if (sum < needed) {
      throw new Error(
        `The payment and its fee need ${needed} atomic units, but there are only ${sum}`,
      );
    }
    return selected;
  }

  /** A fee rate per byte beats a whole fee. */
  create(options: CreateOptions): string {
    const {fee = DEFAULT_FEE, feeRate} = options;
    return this.cover(options, transaction => {
      transaction.fee(fee);
      if (Number(feeRate)) transaction.feePerByte(Number(feeRate));
    });
  }

  sign(options: SignOptions): string {
    return this.applySignature({...options, signature: this.getSignature(options)});
  }

  /** One text for all inputs that the key can sign: "input:public key:signature,…". */
  getSignature({tx, key, utxos}: SignOptions): string {
    const signatures = this.read(tx, utxos).getSignatures(
      new this.lib.PrivateKey(key.privKey),
    );
    if (signatures.length === 0) {
      throw new Error('The key can sign none of the inputs whose outputs were given');
    }
    return signatures
      .map(({inputIndex, publicKey, signature}) =>
        [inputIndex, bytesToHex(publicKey.toBuffer()), signature].join(':'),
      )
      .join(',');
  }

  /** The last signature makes the transaction complete, and then it must be a sound one. */
  applySignature({tx, signature: text, utxos}: ApplyOptions): string {
    const {PublicKey, crypto} = this.lib;
    const transaction = this.read(tx, utxos);
    for (const entry of text.split(',')) {
      const [index = '', publicKey = '', signature = ''] = entry.split(':');
      const input = transaction.inputs[Number(index)];
      if (!input) throw new Error(`The transaction has no input ${index}`);
      input.addSignature(transaction, {
        inputIndex: Number(index),
        publicKey: new PublicKey(publicKey),
        signature: crypto.Signature.fromString(signature),
        sigtype: crypto.Signature.SIGHASH_ALL | crypto.Signature.SIGHASH_FORKID,
      });
    }
    return transaction.inputs.every(({isSigned}) => isSigned)
      ? transaction.serialize()
      : transaction.uncheckedSerialize();
  }

  getHash({tx}: HashOptions): string {
    return new this.lib.Transaction(tx).id;
  }

  /** Spends as many outputs as the payment and its fee take, which grows with their number. */
  protected cover(
    options: CreateOptions,
    setFee: (transaction: Transaction) => void,
  ): string {
    const {recipients, utxos = []} = options;
    let fee = 0n;
    for (;;) {
      const coins = this.selectCoins(recipients, utxos, fee);
      const transaction = this.spend(coins, options, setFee);
      const wantedFee = transaction.wantedFee();
      if (transaction.paidFee >= wantedFee) return transaction.uncheckedSerialize();
      fee = wantedFee;
    }
  }

  protected spend(
    coins: readonly Utxo[],
    {recipients, change}: CreateOptions,
    setFee: (transaction: Transaction) => void,
  ): Transaction {
    const transaction = new this.lib.Transaction().from(coins.map(unspentOutput));
    setFee(transaction);
    if (change) transaction.change(change);
    for (const {address, amount} of recipients) {
      transaction.to(address, wholeAmount(amount));
    }
    return transaction;
  }

  /** The transaction alone doesn't say what it spends. */
  private read(tx: string, utxos: readonly Utxo[] = []): Transaction {
    return new this.lib.Transaction(tx).addSpentOutputs(utxos.map(unspentOutput));
  }
}
