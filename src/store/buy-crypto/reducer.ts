/*
 * Starts every partner with an empty record of orders and returns a given state unchanged; no
 * field is blacklisted.
 */
import type {BuyCryptoState} from '@/store/buy-crypto/types';

export const buyCryptoReduxPersistBlackList: readonly (keyof BuyCryptoState)[] = [];

const initialState: BuyCryptoState = {
  banxa: {},
  moonpay: {},
  ramp: {},
  sardine: {},
  simplex: {},
  transak: {},
  wyre: {},
};

export const buyCryptoReducer = (state: BuyCryptoState = initialState): BuyCryptoState =>
  state;
