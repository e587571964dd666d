/*
 * Supplies the wallet slice's starting values and otherwise returns the state it is given, so
 * changes come from what is loaded and not from actions.
 */
import type {WalletState} from '@/store/wallet/types';

export const walletReduxPersistBlackList: readonly (keyof WalletState)[] = [
  'tokenOptionsByAddress',
  'tokenDataByAddress',
];

/**
 * Built once when the module loads, so createdOn is that moment. On load, initLogs is replaced by
 * the entries of the rebuild if there are keys.
 */
const initialState: WalletState = {
  createdOn: Date.now(),
  keys: {},
  tokenOptionsByAddress: {},
  tokenDataByAddress: {},
  customTokenOptionsByAddress: {},
  customTokenOptions: {},
  customTokenDataByAddress: {},
  customTokenData: {},
  walletTermsAccepted: false,
  portfolioBalance: {current: 0, lastDay: 0, previous: 0},
  balanceCacheKey: {},
  feeLevel: {
    btc: 'normal',
    eth: 'priority',
    matic: 'normal',
    arb: 'normal',
    base: 'normal',
    op: 'normal',
  },
  useUnconfirmedFunds: false,
  customizeNonce: false,
  queuedTransactions: false,
  enableReplaceByFee: false,
  initLogs: [],
  customTokensMigrationComplete: false,
};

export const walletReducer = (state: WalletState = initialState): WalletState => state;
