/*
 * Keeps the ZenLedger state as it was given, beginning with the initial values. The listed keys
 * describe requests in progress; `token` and `portfolios` stay off that list.
 */
import type {ZenledgerState} from '@/store/zenledger/types';

export const ZenledgerReduxPersistBlackList: readonly (keyof ZenledgerState)[] = [
  'isApiLoading',
  'getAccessTokenStatus',
  'getAccessTokenError',
  'createPortfoliosStatus',
];

const initialState: ZenledgerState = {
  isApiLoading: false,
  getAccessTokenStatus: null,
  getAccessTokenError: null,
  createPortfoliosStatus: null,
  token: null,
  portfolios: null,
};

export const zenledgerReducer = (state: ZenledgerState = initialState): ZenledgerState =>
  state;
