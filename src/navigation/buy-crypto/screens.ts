/**
 * Route names for buying crypto, kept as literal types.
 */
export const BuyCryptoScreens = {
  ROOT: 'BuyCryptoRoot',
  OFFERS: 'BuyCryptoOffers',
} as const;

/**
 * Resolves to `'BuyCryptoRoot' | 'BuyCryptoOffers'`.
 */
export type BuyCryptoScreenName =
  (typeof BuyCryptoScreens)[keyof typeof BuyCryptoScreens];
