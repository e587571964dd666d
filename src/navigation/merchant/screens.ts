/**
 * Route names of the merchant screens, kept as literals.
 */
export const MerchantScreens = {
  MERCHANT_CATEGORY: 'MerchantCategory',
  MERCHANT_DETAILS: 'MerchantDetails',
} as const;

/**
 * Resolves to `'MerchantCategory' | 'MerchantDetails'`.
 */
export type MerchantScreenName = (typeof MerchantScreens)[keyof typeof MerchantScreens];
