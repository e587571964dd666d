/*
 * Puts the slices' state types together under the names they have in the store and in the storage.
 * The imports are types only and vanish at run time, so a slice may import from here in turn
 * without a load cycle. The root reducer keys its tables by SliceName, which makes the compiler
 * ask for a reducer and a black list for each slice.
 */
import type {AppState} from '@/store/app/types';
import type {BuyCryptoState} from '@/store/buy-crypto/types';
import type {CardState} from '@/store/card/types';
import type {CoinbaseState} from '@/store/coinbase/types';
import type {ContactState} from '@/store/contact/types';
import type {LocationState} from '@/store/location/types';
import type {LogState} from '@/store/log/types';
import type {NexoraIdState} from '@/store/nexora-id/types';
import type {RateState} from '@/store/rate/types';
import type {SellCryptoState} from '@/store/sell-crypto/types';
import type {ShopState} from '@/store/shop/types';
import type {SwapCryptoState} from '@/store/swap-crypto/types';
import type {WalletState} from '@/store/wallet/types';
import type {WalletConnectState} from '@/store/wallet-connect/types';
import type {WalletConnectV2State} from '@/store/wallet-connect-v2/types';
import type {ZenledgerState} from '@/store/zenledger/types';

/** All of the app's state, in the order in which it is combined and saved. */
export interface RootState {
  APP: AppState;
  NEXORA_ID: NexoraIdState;
  BUY_CRYPTO: BuyCryptoState;
  CARD: CardState;
  LOCATION: LocationState;
  LOG: LogState;
  SELL_CRYPTO: SellCryptoState;
  SHOP: ShopState;
  SWAP_CRYPTO: SwapCryptoState;
  WALLET: WalletState;
  RATE: RateState;
  CONTACT: ContactState;
  COINBASE: CoinbaseState;
  ZENLEDGER: ZenledgerState;
  WALLET_CONNECT: WalletConnectState;
  WALLET_CONNECT_V2: WalletConnectV2State;
}

/**
 * Derived from the interface, so it can't drift from it, and a misspelt slice name fails to
 * compile.
 */
export type SliceName = keyof RootState;
