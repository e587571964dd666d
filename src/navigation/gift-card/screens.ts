/**
 * Route names of the gift card screens, kept as literals for the type below.
 */
export const GiftCardScreens = {
  BUY_GIFT_CARD: 'BuyGiftCard',
  ENTER_EMAIL: 'EnterEmail',
  ENTER_PHONE: 'EnterPhone',
  GIFT_CARD_DETAILS: 'GiftCardDetails',
  GIFT_CARD_CONFIRM: 'GiftCardConfirm',
  GIFT_CARD_DEEPLINK: 'GiftCardDeeplink',
  ARCHIVED_GIFT_CARDS: 'ArchivedGiftCards',
} as const;

/**
 * Takes in a new route as soon as the object has it.
 */
export type GiftCardScreenName = (typeof GiftCardScreens)[keyof typeof GiftCardScreens];
