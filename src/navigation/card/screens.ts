/** The screens of the stack inside the card tab. */
export const CardScreens = {
  HOME: 'CardHome',
  PAIRING: 'CardPairingScreen',
  SETTINGS: 'Settings',
  CUSTOMIZE_VIRTUAL_CARD: 'CustomizeVirtualCard',
  UPDATE_CARD_NAME: 'UpdateCardName',
  RESET_PIN: 'CardResetPin',
} as const;

export type CardScreenName = (typeof CardScreens)[keyof typeof CardScreens];
