/*
 * Sets the shop slice's starting values behind a reducer that returns its state as it is; no field
 * is kept out of the storage.
 */
import type {ShopState} from '@/store/shop/types';

export const shopReduxPersistBlackList: readonly (keyof ShopState)[] = [];

/**
 * Bills, payments and gift cards have an empty list for each network, so code can go through them
 * without a check.
 */
export const initialShopState: ShopState = {
  availableCardMap: {},
  supportedCardMap: {},
  categoriesAndCurations: {curated: {}, categories: {}},
  integrations: {},
  email: '',
  phone: '',
  phoneCountryInfo: {phoneCountryCode: '', countryIsoCode: ''},
  billPayAccounts: {livenet: [], testnet: [], regtest: []},
  billPayPayments: {livenet: [], testnet: [], regtest: []},
  giftCards: {livenet: [], testnet: [], regtest: []},
  syncGiftCardPurchasesWithNexoraId: true,
  isJoinedWaitlist: false,
};

export const shopReducer = (state: ShopState = initialShopState): ShopState => state;
