/**
 * Route names of the intro, kept as literal types.
 */
export const IntroScreens = {
  START: 'Start',
  WHATS_NEW: 'WhatsNew',
  CUSTOMIZE_HOME: 'CustomizeHome',
  SHOP: 'Shop',
} as const;

/**
 * Derived from the values above.
 */
export type IntroScreenName = (typeof IntroScreens)[keyof typeof IntroScreens];
