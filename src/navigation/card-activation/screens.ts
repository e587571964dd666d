/**
 * Route names of card activation, kept as literal types.
 */
export const CardActivationScreens = {
  ACTIVATE: 'CardActivate',
  COMPLETE: 'CardComplete',
} as const;

/**
 * Resolves to `'CardActivate' | 'CardComplete'`.
 */
export type CardActivationScreenName =
  (typeof CardActivationScreens)[keyof typeof CardActivationScreens];
