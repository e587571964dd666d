import type {Network} from '@/constants/constants';
import type {CurrencyIcon, SupportedCurrencyInfo} from '@/constants/currency-types';
import type {LogAction} from '@/store/log/actions';
import type {
  KeyProperties,
  KeyPublicFields,
  WalletClientFields,
} from '@/store/wallet/client-types';

export type FeeLevels = 'urgent' | 'priority' | 'normal' | 'economy' | 'superEconomy';

/** A token as token lists name it. */
export interface TokenOpts {
  address: string;
  symbol: string;
  name: string;
  decimals: number;
  /** Only tokens of a list have a picture. */
  logoURI?: string;
}

/** Last known balance: in atomic units, as text in whole units, and in the display currency. */
export interface WalletBalance {
  sat: number;
  satConfirmed: number;
  satLocked: number;
  satConfirmedLocked: number;
  satAvailable: number;
  satConfirmedAvailable: number;
  satSpendable: number;
  satPending: number;
  crypto: string;
  cryptoLocked: string;
  cryptoConfirmedLocked: string;
  cryptoSpendable: string;
  cryptoPending: string;
  fiat: number;
  fiatLastDay: number;
  fiatLocked: number;
  fiatConfirmedLocked: number;
  fiatSpendable: number;
  fiatPending: number;
}

/** The first page of a wallet's history, kept in memory and never saved. */
export interface TransactionHistory {
  transactions: unknown[];
  loadMore: boolean;
  hasConfirmingTxs: boolean;
}

/** A wallet: the client that talks to the wallet service about it, with the app's fields. */
export interface WalletRecord extends WalletClientFields {
  /** A token wallet's is its chain wallet's, "-" and the contract address. */
  id: string;
  /** "readonly" when no key owns it. */
  keyId: string;
  chain: string;
  network: Network;
  currencyName: string;
  currencyAbbreviation: string;
  /** In lower case; tokens only. */
  tokenAddress?: string;
  walletName: string;
  /** Icons are not saved; the address of a token's picture is. */
  img?: CurrencyIcon | string;
  /** The chain's icon, shown on the icon of its tokens. */
  badgeImg?: CurrencyIcon | string;
  balance: WalletBalance;
  /** The ids of the token wallets that belong to this chain wallet. */
  tokens?: string[];
  /** Signatures required, of `n` members. */
  m: number;
  n: number;
  isRefreshing: boolean;
  isScanning: boolean;
  hideWallet: boolean;
  hideBalance: boolean;
  pendingTxps: unknown[];
  isHardwareWallet: boolean;
  hardwareData: {accountPath?: string};
  receiveAddress?: string;
  singleAddress?: boolean;
  transactionHistory?: TransactionHistory;
  preferences?: Record<string, unknown>;
}

/** A key of the user with its wallets; read-only and hardware keys have no secrets here. */
export interface KeyRecord {
  id: string;
  keyName: string;
  /** In the order in which they are shown. */
  wallets: WalletRecord[];
  properties?: KeyProperties;
  methods?: KeyPublicFields;
  /** In the display currency, as is `totalBalanceLastDay`. */
  totalBalance: number;
  totalBalanceLastDay: number;
  isPrivKeyEncrypted?: boolean;
  /** The user has confirmed the recovery phrase. */
  backupComplete: boolean;
  hideKeyBalance: boolean;
  isReadOnly: boolean;
  /** Such as "ledger". */
  hardwareSource?: string;
}

/** Tokens are kept by contract address and chain ("0x...ab_e"), times in milliseconds. */
export interface WalletState {
  createdOn: number;
  keys: Record<string, KeyRecord>;
  tokenOptionsByAddress: Record<string, TokenOpts>;
  tokenDataByAddress: Record<string, SupportedCurrencyInfo>;
  customTokenOptionsByAddress: Record<string, TokenOpts>;
  customTokenDataByAddress: Record<string, SupportedCurrencyInfo>;
  /** The user's tokens as earlier versions kept them; nothing writes these two any more. */
  customTokenOptions: Record<
    string,
    {name: string; symbol: string; decimals: number | string; address: string}
  >;
  customTokenData: Record<string, {chain?: string}>;
  walletTermsAccepted: boolean;
  /** In the display currency. */
  portfolioBalance: {current: number; lastDay: number; previous: number};
  /** When a wallet, a key or "all" was last refreshed. */
  balanceCacheKey: Record<string, number>;
  feeLevel: Record<string, FeeLevels>;
  useUnconfirmedFunds: boolean;
  customizeNonce: boolean;
  queuedTransactions: boolean;
  enableReplaceByFee: boolean;
  /** What loading the keys and wallets had to say, logged once the app has started. */
  initLogs: LogAction[];
  customTokensMigrationComplete: boolean;
}
