import type {Network} from '@/constants/constants';

export type CardProvider = 'galileo' | 'firstView';

export type CardBrand = 'Mastercard' | 'Visa';

/** The card service sends some numbers as numbers and some as digit text. */
export type CardNumeric = number | string;

export interface CardCurrency {
  name: string;
  code: string;
  symbol: string;
  precision: number;
  decimals: number;
}

export interface CardRecord {
  id: string;
  /** The card's own token at the company's API, which top-up invoices are asked for with. */
  token: string;
  currency: CardCurrency;
  lastFourDigits?: string | null;
  provider: CardProvider;
  /** A card without a brand is a Visa card. */
  brand?: CardBrand | null;
  /** "active" once activated; "lost", "stolen" and "canceled" cards are not shown. */
  status: string;
  disabled: boolean;
  activationDate?: CardNumeric | null;
  cardType: 'virtual' | 'physical';
  pagingSupport: boolean;
  nickname?: string | null;
  lockedByUser: boolean;
}

export interface CardMerchant {
  merchantName?: string | null;
  merchantCity?: string | null;
  merchantState?: string | null;
}

export interface CardTransaction {
  id: string;
  /** Milliseconds since the epoch: when it was authorised and when it was posted. */
  dates: {auth: CardNumeric; post: CardNumeric};
  provider: CardProvider;
  /** As the processor reports them; `displayPrice` is what the user sees. */
  amount: CardNumeric;
  currency: string;
  fees: {amount: CardNumeric; currency: string; type: string}[];
  feesTotal: CardNumeric;
  status: string;
  /** The processor's code of the kind of transaction. */
  type: string;
  description: string;
  merchant?: CardMerchant | null;
  displayMerchant: string;
  /** In the card's currency, negative when money leaves the card. */
  displayPrice: CardNumeric;
}

/** Pages count from 1. The list holds the transactions of all pages loaded so far. */
export interface SettledTransactionsPage {
  currentPageNumber: number;
  totalPageCount: number;
  totalRecordCount: number;
  transactionList: CardTransaction[];
}

export interface CardTopUpInvoice {
  id: string;
  status: string;
  merchantStatus?: string | null;
  exceptionStatus?: unknown;
  active?: boolean | null;
  buyerEmailAddress?: string | null;
  currency: CardCurrency;
  price: CardNumeric;
  confirmed?: boolean | null;
  orderId?: string | null;
  itemDesc?: string | null;
  itemCode?: string | null;
  /** Milliseconds since the epoch. */
  invoiceTime: CardNumeric;
  paymentDisplayAmountPaid?: unknown;
  paymentDisplayTotals?: unknown;
  paymentDisplaySubTotals?: unknown;
  paymentDisplayUnderpaidAmount?: unknown;
  paymentDisplayOverpaidAmount?: unknown;
  paymentDisplayDeclinedAmount?: unknown;
  exchangeRate?: CardNumeric | null;
  transactionCurrency?: CardCurrency | null;
  txId?: string | null;
  merchant?: {numericId?: CardNumeric | null; merchantName?: string | null} | null;
  isRefunded?: boolean | null;
  refundType?: string | null;
  networkCost?: CardNumeric | null;
}

/** A load of the card, paid through one of the company's invoices. */
export interface CardTopUp {
  id: string;
  invoice: CardTopUpInvoice;
  /** In the card's currency. */
  amount: CardNumeric;
  appliedDate?: CardNumeric | null;
  debitCard?: unknown;
  user?: unknown;
  provider: CardProvider;
  pending?: boolean | null;
  displayMerchant?: CardMerchant | null;
  referralId?: string | null;
}

export interface ReferredUser {
  givenName?: string | null;
  familyName?: string | null;
  status: string;
  expiration?: CardNumeric | null;
}

export type CardRequestStatus = 'loading' | 'success' | 'failed' | null;

/** Values of single cards, by the card's id. */
type PerCard<Value> = Record<string, Value>;

export interface CardState {
  /** When an overview was last fetched; the time of the start until one was. */
  lastUpdates: {fetchOverview: number};
  cards: Record<Network, CardRecord[]>;
  balances: PerCard<CardNumeric>;
  /** The address of the picture of each virtual card's face. */
  virtualCardImages: PerCard<string>;
  fetchCardsStatus: CardRequestStatus;
  fetchOverviewStatus: PerCard<CardRequestStatus>;
  fetchSettledTransactionsStatus: PerCard<CardRequestStatus>;
  fetchVirtualCardImageUrlsStatus: CardRequestStatus;
  updateCardLockStatus: PerCard<CardRequestStatus>;
  updateCardNameStatus: PerCard<CardRequestStatus>;
  /** The key of the design that the user chose for the virtual card. */
  virtualDesignCurrency: string;
  settledTransactions: PerCard<SettledTransactionsPage>;
  pendingTransactions: PerCard<CardTransaction[]>;
  topUpHistory: PerCard<CardTopUp[]>;
  /** At most one entry: the code, or "loading" or "failed" in its place. */
  referralCode: PerCard<string>;
  /** At most one entry. */
  referredUsers: PerCard<ReferredUser[] | 'loading' | 'failed'>;
  activateCardStatus: CardRequestStatus;
  activateCardError: string | null;
  /** The address of the processor's page on which the PIN is changed. */
  pinChangeRequestInfo: PerCard<string | null>;
  pinChangeRequestInfoStatus: PerCard<CardRequestStatus>;
  pinChangeRequestInfoError: PerCard<string | null>;
  confirmPinChangeStatus: PerCard<CardRequestStatus>;
  confirmPinChangeError: PerCard<string | null>;
  isJoinedWaitlist: boolean;
}
