/**
 * Route names of this group. The prefix in `NexoraIdPairingScreen` keeps it apart from the card
 * stack's `CardPairingScreen`.
 */
export const NexoraIdScreens = {
  PAIRING: 'NexoraIdPairingScreen',
  PROFILE: 'NexoraIdProfile',
  RECEIVE_SETTINGS: 'ReceiveSettings',
  RECEIVING_ENABLED: 'ReceivingEnabled',
  ENABLE_TWO_FACTOR: 'EnableTwoFactor',
  TWO_FACTOR_ENABLED: 'TwoFactorEnabled',
} as const;

/**
 * A union of the six values.
 */
export type NexoraIdScreenName = (typeof NexoraIdScreens)[keyof typeof NexoraIdScreens];
