import type {Coin} from '@/lib/chain/bitcoin/coins';
import {type TransactionFields, virtualSize} from '@/lib/chain/bitcoin/transaction-codec';
import type {Output} from '@/lib/chain/bitcoin/transaction-output';

/** Each leaves out one check. */
export interface SerializeOptions {
  disableSmallFees?: boolean;
  disableLargeFees?: boolean;
  disableDustOutputs?: boolean;
}

interface SignedTransaction extends TransactionFields {
  readonly outputs: readonly Output[];
  readonly paidFee: bigint;
  wantedFee(): bigint;
}

/** Throws unless the transaction pays what it should, and nodes would pass it on. */
export const checkAmounts = (
  coin: Coin,
  transaction: SignedTransaction,
  {disableSmallFees, disableLargeFees, disableDustOutputs}: SerializeOptions,
): void => {
  const {paidFee, outputs} = transaction;
  if (paidFee < 0n) {
    throw new Error(`The outputs hold ${-paidFee} atomic units more than the inputs`);
  }
  const size = virtualSize(transaction);
  const smallest = (coin.minFeePerKb * size) / 1000n;
  const largest = (coin.maxFeePerKb * size) / 1000n;
  // A fee far from the one that was asked for is a mistake, such as a forgotten change address.
  // Change that is too small for an output is added to the fee.
  const wanted = transaction.wantedFee();
  const half = wanted / 2n;
  const twice = 2n * wanted + coin.dustAmount;
  const atLeast = half > smallest ? half : smallest;
  const atMost = wanted > 0n && twice < largest ? twice : largest;
  if (!disableSmallFees && paidFee < atLeast) {
    throw new Error(`Expected a fee of at least ${atLeast} atomic units, got ${paidFee}`);
  }
  if (!disableLargeFees && paidFee > atMost) {
    throw new Error(`Expected a fee of at most ${atMost} atomic units, got ${paidFee}`);
  }
  const dust = outputs.findIndex(
    ({satoshis, script}) => satoshis < coin.dustAmount && !script.isDataOutput(),
  );
  if (!disableDustOutputs && dust >= 0) {
    throw new Error(
      `Output ${dust} holds ${outputs[dust]?.satoshis} atomic units, and no node passes on less than ${coin.dustAmount}`,
    );
  }
};
