/*
 * Builds Bitcoin Cash payments on the inherited coin selection and signing, with a fee rule of its
 * own and a sweep that skips the selection.
 */
import {QuendraLibCash} from '@/lib/chain/bitcoin/libraries';
import type {Transaction} from '@/lib/chain/bitcoin/transaction';
import {BTCTxProvider, DEFAULT_FEE} from '@/lib/chain/transactions/btc-tx-provider';
import type {CreateOptions} from '@/lib/chain/transactions/provider';

export class BCHTxProvider extends BTCTxProvider {
  override readonly lib = QuendraLibCash;

  /** Here a given fee is a rate per byte, to which 2 are added. A sweep spends everything. */
  override create(options: CreateOptions): string {
    const {fee, isSweep, utxos = []} = options;
    // A fee of 1 makes 3 units per byte, and a fee of 0 still makes 2.
    const setFee = (transaction: Transaction) => {
      if (fee === undefined) transaction.fee(DEFAULT_FEE);
      else transaction.feePerByte(Number(fee) + 2);
    };
    if (!isSweep) return this.cover(options, setFee);
    const transaction = this.spend(utxos, options, setFee);
    // With 49000 units in and 50000 paid out, the fee is -1000, so 1000 are needed.
    if (transaction.paidFee < 0n) {
      throw new Error(
        `The payment needs ${-transaction.paidFee} atomic units more than there are`,
      );
    }
    return transaction.uncheckedSerialize();
  }
}
