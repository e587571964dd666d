/** A sell order at MoonPay. Amounts are in whole units, times in milliseconds since the epoch. */
export interface MoonpaySellOrder {
  /** The app's own id of the order and its key in the slice. */
  external_id: string;
  /** Order lists show only "prod". */
  env: string;
  wallet_id: string;
  coin: string;
  chain: string;
  created_on: number;
  crypto_amount: number;
  refund_address: string;
  fiat_currency: string;
  payment_method: string;
  fiat_fee_amount: number;
  fiat_receiving_amount: number;
  /**
   * The app's own: "createdOrder", "nexoraPending", "nexoraTxSent", "nexoraCanceled".
   * Any other one is MoonPay's.
   */
  status: string;
  /** The wallet's whole spendable balance is sold. */
  send_max: boolean;
  /** MoonPay's id of the order. */
  transaction_id?: string;
  /** Where MoonPay waits for the coins. */
  address_to?: string;
  tx_sent_on?: number;
  tx_sent_id?: string;
  failure_reason?: string;
}

export interface SellCryptoState {
  moonpay: Record<string, MoonpaySellOrder>;
}
