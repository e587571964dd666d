/**
 * Names the tab routes, including the middle slot without a page.
 */
export const TabsScreens = {
  HOME: 'Home',
  SHOP: 'Shop',
  TRANSACT_BUTTON: 'TransactButton',
  BILLS: 'Bills',
  CARD: 'Card',
} as const;

export type TabsScreenName = (typeof TabsScreens)[keyof typeof TabsScreens];
