/**
 * Route names of the Coinbase screens, prefixed so that `CoinbaseSettings` differs from the card
 * stack's `Settings`.
 */
export const CoinbaseScreens = {
  ROOT: 'CoinbaseRoot',
  SETTINGS: 'CoinbaseSettings',
  ACCOUNT: 'CoinbaseAccount',
  TRANSACTION: 'CoinbaseTransaction',
  WITHDRAW: 'CoinbaseWithdraw',
} as const;

/**
 * A union of the values, not of the keys.
 */
export type CoinbaseScreenName = (typeof CoinbaseScreens)[keyof typeof CoinbaseScreens];
