/** The app's own token at ZenLedger, stored whole as it came. Both times are in seconds. */
export interface ZenLedgerAccessToken {
  access_token: string;
  /** Since the epoch. */
  created_at?: number;
  /** A token without an end is used for ever. */
  expires_in?: number;
}

/** A wallet in the form that is sent to ZenLedger. */
export interface ZenLedgerPortfolioEntry {
  address: string;
  blockchain: string;
  coin: string;
  display_name: string;
}

export interface ZenLedgerPortfolioAnswer {
  /** The page on which the user goes on. */
  signup_url?: string;
}

export type ZenledgerRequestStatus = 'success' | 'failed' | null;

export interface ZenledgerState {
  isApiLoading: boolean;
  getAccessTokenStatus: ZenledgerRequestStatus;
  getAccessTokenError: string | null;
  createPortfoliosStatus: ZenledgerRequestStatus;
  token: ZenLedgerAccessToken | null;
  /** The last export that succeeded. */
  portfolios: {
    wallets: ZenLedgerPortfolioEntry[];
    data: ZenLedgerPortfolioAnswer;
  } | null;
}
