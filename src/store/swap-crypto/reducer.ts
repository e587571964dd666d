/*
 * Keeps the swap records just as they were loaded: no action changes them, and the black list
 * names no field.
 */
import type {SwapCryptoState} from '@/store/swap-crypto/types';

export const swapCryptoReduxPersistBlackList: readonly (keyof SwapCryptoState)[] = [];

const initialState: SwapCryptoState = {changelly: {}};

export const swapCryptoReducer = (
  state: SwapCryptoState = initialState,
): SwapCryptoState => state;
