/** A paid swap at Changelly. Amounts are in whole units. */
export interface ChangellySwapTx {
  /** Changelly's id of the exchange and the record's key in the slice. */
  exchangeTxId: string;
  /** When the record was stored, in milliseconds since the epoch. */
  date: number;
  amountTo: number;
  coinTo: string;
  /** Swaps of the older app may lack both chains. */
  chainTo?: string;
  addressTo: string;
  walletIdTo: string;
  amountFrom: number;
  coinFrom: string;
  chainFrom?: string;
  refundAddress: string;
  /** Changelly's deposit address, and the destination tag that it asked for. */
  payinAddress: string;
  payinExtraId?: string;
  totalExchangeFee?: number;
  status: string;
  /** Only on swaps of the older app. */
  env?: string;
}

export interface SwapCryptoState {
  changelly: Record<string, ChangellySwapTx>;
}
