/*
 * Joins the slice reducers into one and gathers, under the same names, the fields that persistence
 * leaves out. Both tables are keyed by SliceName, so a slice added to RootState doesn't compile
 * until it has a reducer and a list here. The names reach the storage as well: each slice is
 * sealed together with its name, so after a renaming the text saved under the old name no longer
 * loads into the slice.
 */
import {combineReducers, type Reducer, type ReducersMapObject} from 'redux';
import {appPersistBlackList, appReducer} from '@/store/app/reducer';
import {
  buyCryptoReducer,
  buyCryptoReduxPersistBlackList,
} from '@/store/buy-crypto/reducer';
import {cardPersistBlacklist, cardReducer} from '@/store/card/reducer';
import {CoinbaseReduxPersistBlackList, coinbaseReducer} from '@/store/coinbase/reducer';
import {contactReducer, contactReduxPersistBlackList} from '@/store/contact/reducer';
import {locationPersistBlackList, locationReducer} from '@/store/location/reducer';
import {logPersistBlackList, logReducer} from '@/store/log/reducer';
import {nexoraIdPersistBlackList, nexoraIdReducer} from '@/store/nexora-id/reducer';
import {rateReducer, rateReduxPersistBlackList} from '@/store/rate/reducer';
import type {RootState, SliceName} from '@/store/root-state';
import {
  sellCryptoReducer,
  sellCryptoReduxPersistBlackList,
} from '@/store/sell-crypto/reducer';
import {shopReducer, shopReduxPersistBlackList} from '@/store/shop/reducer';
import {
  swapCryptoReducer,
  swapCryptoReduxPersistBlackList,
} from '@/store/swap-crypto/reducer';
import {walletReducer, walletReduxPersistBlackList} from '@/store/wallet/reducer';
import {walletConnectReducer} from '@/store/wallet-connect/reducer';
import {
  walletConnectV2Reducer,
  walletConnectV2ReduxPersistBlackList,
} from '@/store/wallet-connect-v2/reducer';
import {
  ZenledgerReduxPersistBlackList,
  zenledgerReducer,
} from '@/store/zenledger/reducer';

/** A reducer's type may name only its own slice's actions, although all actions come by. */
type SliceReducers = {
  /**
   * A reducer for any action type fits a parameter of type `never`, and so does one that takes no
   * action. The state is still checked against the slice's own type.
   */
  [Slice in SliceName]: (
    state: RootState[Slice] | undefined,
    action: never,
  ) => RootState[Slice];
};

/**
 * The order of the keys counts, since combineReducers builds the state in it; a test holds the
 * exact list.
 */
const sliceReducers: SliceReducers = {
  APP: appReducer,
  NEXORA_ID: nexoraIdReducer,
  BUY_CRYPTO: buyCryptoReducer,
  CARD: cardReducer,
  LOCATION: locationReducer,
  LOG: logReducer,
  SELL_CRYPTO: sellCryptoReducer,
  SHOP: shopReducer,
  SWAP_CRYPTO: swapCryptoReducer,
  WALLET: walletReducer,
  RATE: rateReducer,
  CONTACT: contactReducer,
  COINBASE: coinbaseReducer,
  ZENLEDGER: zenledgerReducer,
  WALLET_CONNECT: walletConnectReducer,
  WALLET_CONNECT_V2: walletConnectV2Reducer,
};

/**
 * The cast is needed because no real action can be passed as `never`. From here on the compiler
 * doesn't check actions, so each reducer must return its state for an action it doesn't know:
 * combineReducers throws when a slice comes back undefined.
 */
export const rootReducer: Reducer<RootState> = combineReducers(
  sliceReducers as ReducersMapObject<RootState>,
);

/** The fields of each slice that are never saved. */
export const persistBlackLists: Record<SliceName, readonly string[]> = {
  APP: appPersistBlackList,
  NEXORA_ID: nexoraIdPersistBlackList,
  BUY_CRYPTO: buyCryptoReduxPersistBlackList,
  CARD: cardPersistBlacklist,
  LOCATION: locationPersistBlackList,
  LOG: logPersistBlackList,
  SELL_CRYPTO: sellCryptoReduxPersistBlackList,
  SHOP: shopReduxPersistBlackList,
  SWAP_CRYPTO: swapCryptoReduxPersistBlackList,
  WALLET: walletReduxPersistBlackList,
  RATE: rateReduxPersistBlackList,
  CONTACT: contactReduxPersistBlackList,
  COINBASE: CoinbaseReduxPersistBlackList,
  ZENLEDGER: ZenledgerReduxPersistBlackList,
  WALLET_CONNECT: [],
  WALLET_CONNECT_V2: walletConnectV2ReduxPersistBlackList,
};
