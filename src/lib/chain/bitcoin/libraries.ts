/*
 * Calls createCoinLibrary once for each coin as the module loads, so importers share the same
 * classes and instanceof works between them.
 */
import {createCoinLibrary} from '@/lib/chain/bitcoin/coin-library';
import {bitcoin, bitcoinCash, dogecoin, litecoin} from '@/lib/chain/bitcoin/coins';

export const QuendraLib = createCoinLibrary(bitcoin);
export const QuendraLibCash = createCoinLibrary(bitcoinCash);
export const QuendraLibDoge = createCoinLibrary(dogecoin);
export const QuendraLibLtc = createCoinLibrary(litecoin);
