export type CoinbaseEnvironment = 'production' | 'sandbox';

/** The chains that an invoice can be paid on from Coinbase. */
export type CoinbaseSupportedNetwork = 'eth' | 'matic';

/** The records are stored as Coinbase sent them; these are the fields that the app reads. */
export interface CoinbaseAccessToken {
  access_token: string;
  refresh_token: string;
}

export interface CoinbaseUserData {
  data: {
    id: string;
    name: string;
    email: string;
    country: {name: string};
    native_currency: string;
    created_at: string;
    time_zone: string;
  };
}

/** The amount is decimal text in whole units. */
export interface CoinbaseMoney {
  amount: string;
  currency: string;
}

export interface CoinbaseAccountData {
  id: string;
  name: string;
  primary: boolean;
  /** "wallet" for a crypto wallet. */
  type: string;
  currency: {code: string; name: string};
  balance: CoinbaseMoney;
  allow_deposits: boolean;
  allow_withdrawals: boolean;
}

export interface CoinbaseTransaction {
  id: string;
  type: string;
  status: string;
  created_at: string;
  amount: CoinbaseMoney;
  native_amount: CoinbaseMoney;
  details: {title: string; subtitle: string};
  to?: {address?: string};
  from?: unknown;
}

export interface CoinbaseTransactionPage {
  /** The id after which the next page starts; empty on the last page. */
  pagination: {next_starting_after?: string | null};
  /** Newest first. */
  data: CoinbaseTransaction[];
}

export interface CoinbaseExchangeRates {
  data: {
    currency: string;
    /** How many units of each currency one unit of `currency` buys, as decimal text. */
    rates: Record<string, string>;
  };
}

/** What a failed request ends with; without an answer it carries neither of the two forms. */
export interface CoinbaseErrorBody {
  errors?: {id: string; message: string}[];
  error?: string;
  error_description?: string;
}

export type CoinbaseRequestStatus = 'success' | 'failed' | null;

type PerEnvironment<Value> = Record<CoinbaseEnvironment, Value | null>;

export interface CoinbaseState {
  /** One flag for all requests. */
  isApiLoading: boolean;
  getAccessTokenStatus: CoinbaseRequestStatus;
  getAccessTokenError: CoinbaseErrorBody | null;
  getRefreshTokenStatus: CoinbaseRequestStatus;
  getRefreshTokenError: CoinbaseErrorBody | null;
  getUserStatus: CoinbaseRequestStatus;
  getUserError: CoinbaseErrorBody | null;
  getAccountsStatus: CoinbaseRequestStatus;
  getAccountsError: CoinbaseErrorBody | null;
  getTransactionsStatus: CoinbaseRequestStatus;
  getTransactionsError: CoinbaseErrorBody | null;
  createAddressStatus: CoinbaseRequestStatus;
  createAddressError: CoinbaseErrorBody | null;
  sendTransactionStatus: CoinbaseRequestStatus;
  sendTransactionError: CoinbaseErrorBody | null;
  payInvoiceStatus: CoinbaseRequestStatus;
  payInvoiceError: CoinbaseErrorBody | null;
  /** Based on the display currency of the time at which they were fetched. */
  exchangeRates: CoinbaseExchangeRates | null;
  blockchainNetwork: CoinbaseSupportedNetwork;
  /** An account is linked while there is a token. */
  token: PerEnvironment<CoinbaseAccessToken>;
  user: PerEnvironment<CoinbaseUserData>;
  accounts: PerEnvironment<CoinbaseAccountData[]>;
  /** By account id; only the account that was loaded last. */
  transactions: PerEnvironment<Record<string, CoinbaseTransactionPage>>;
  /** The total of the accounts in the display currency. */
  balance: PerEnvironment<number>;
}
