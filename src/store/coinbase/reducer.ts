/*
 * Supplies the starting values of the Coinbase state and the list of its fields that are not to be
 * persisted. The reducer returns a given state as the same object, so comparing by identity shows
 * no change.
 */
import type {CoinbaseState} from '@/store/coinbase/types';

/**
 * Covers the loading flag and each request's status and error, which describe a running session;
 * tokens, accounts and rates are not listed. The `keyof` type rejects a misspelt name, but a newly
 * added field has to be entered by hand.
 */
export const CoinbaseReduxPersistBlackList: readonly (keyof CoinbaseState)[] = [
  'isApiLoading',
  'getAccessTokenStatus',
  'getAccessTokenError',
  'getRefreshTokenStatus',
  'getRefreshTokenError',
  'getUserStatus',
  'getUserError',
  'getAccountsStatus',
  'getAccountsError',
  'getTransactionsStatus',
  'getTransactionsError',
  'createAddressStatus',
  'createAddressError',
  'sendTransactionStatus',
  'sendTransactionError',
  'payInvoiceStatus',
  'payInvoiceError',
];

const initialState: CoinbaseState = {
  isApiLoading: false,
  getAccessTokenStatus: null,
  getAccessTokenError: null,
  getRefreshTokenStatus: null,
  getRefreshTokenError: null,
  getUserStatus: null,
  getUserError: null,
  getAccountsStatus: null,
  getAccountsError: null,
  getTransactionsStatus: null,
  getTransactionsError: null,
  createAddressStatus: null,
  createAddressError: null,
  sendTransactionStatus: null,
  sendTransactionError: null,
  payInvoiceStatus: null,
  payInvoiceError: null,
  exchangeRates: null,
  blockchainNetwork: 'eth',
  token: {production: null, sandbox: null},
  user: {production: null, sandbox: null},
  accounts: {production: null, sandbox: null},
  transactions: {production: null, sandbox: null},
  balance: {production: null, sandbox: null},
};

export const coinbaseReducer = (state: CoinbaseState = initialState): CoinbaseState =>
  state;
