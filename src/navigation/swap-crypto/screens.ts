/**
 * Names the routes for swapping; no other group may reuse them.
 */
export const SwapCryptoScreens = {
  SWAPCRYPTO_ROOT: 'SwapCryptoRoot',
  CHANGELLY_CHECKOUT: 'ChangellyCheckout',
} as const;

export type SwapCryptoScreenName =
  (typeof SwapCryptoScreens)[keyof typeof SwapCryptoScreens];
