/*
 * Starts the sell orders as an empty record and leaves no field out of the storage.
 */
import type {SellCryptoState} from '@/store/sell-crypto/types';

export const sellCryptoReduxPersistBlackList: readonly (keyof SellCryptoState)[] = [];

const initialState: SellCryptoState = {moonpay: {}};

export const sellCryptoReducer = (
  state: SellCryptoState = initialState,
): SellCryptoState => state;
