/**
 * Names the routes for selling; no other group may reuse them.
 */
export const SellCryptoScreens = {
  ROOT: 'SellCryptoRoot',
  MOONPAY_SELL_CHECKOUT: 'MoonpaySellCheckout',
} as const;

export type SellCryptoScreenName =
  (typeof SellCryptoScreens)[keyof typeof SellCryptoScreens];
