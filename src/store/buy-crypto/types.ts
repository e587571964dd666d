/** A buy order at one of today's partners. Which fields it has depends on the partner. */
export interface BuyPaymentRequest {
  /** The app's own id of the order; the record's key, except at Simplex. */
  external_id?: string;
  /** Simplex's id of the payment, and the record's key there. */
  payment_id?: string;
  order_id?: string;
  transaction_id?: string;
  /** Banxa's reference of the order, in whatever form Banxa reports it. */
  ref?: unknown;
  /** The id of the wallet that receives the coins. */
  user_id?: string;
  address?: string;
  chain?: string;
  coin?: string;
  /** In whole coins. */
  crypto_amount?: number;
  /** Without the partner's fees. */
  fiat_base_amount?: number;
  fiat_total_amount?: number;
  fiat_total_amount_currency?: string;
  /** Milliseconds since the epoch. */
  created_on?: number;
  /** "paymentRequestSent" at first, then what the partner reports. */
  status?: string;
  /** Order lists show only "prod". */
  env?: string;
}

/** An order of the older app at Wyre, kept for display; further fields stay as they were. */
export interface WyrePaymentRequest {
  orderId: string;
  transferId?: string;
  status?: string;
  created_on?: number;
  env?: string;
  sourceAmount?: number | string;
  sourceCurrency?: string;
  purchaseAmount?: number | string;
  destAmount?: number | string;
  destCurrency?: string;
  destChain?: string;
  dest?: string;
  paymentMethodName?: string;
  blockchainNetworkTx?: string;
}

/** The buy orders of each partner, by the order's key. */
export interface BuyCryptoState {
  banxa: Record<string, BuyPaymentRequest>;
  moonpay: Record<string, BuyPaymentRequest>;
  ramp: Record<string, BuyPaymentRequest>;
  sardine: Record<string, BuyPaymentRequest>;
  simplex: Record<string, BuyPaymentRequest>;
  transak: Record<string, BuyPaymentRequest>;
  wyre: Record<string, WyrePaymentRequest>;
}
