/**
 * Which path of a link opens which route. What follows a "?" in a link goes to the route as
 * parameters, and the tabs stand below every route of the root stack.
 */
const config = {
  initialRouteName: 'Tabs',
  screens: {
    Debug: 'debug/:name',
    NexoraIdPairingScreen: 'id/pair',
    ReceiveSettings: 'receive-settings',
    Tabs: {
      path: undefined,
      screens: {
        Card: {
          path: 'wallet-card',
          initialRouteName: 'CardHome',
          screens: {CardPairingScreen: 'pairing'},
        },
      },
    },
    GiftCardDeeplink: 'giftcard',
    BuyCryptoRoot: 'buy/:amount?',
    SwapCryptoRoot: 'swap',
    SellCryptoRoot: 'sell',
    CoinbaseRoot: 'coinbase',
  },
};

export const getLinkingConfig = () => config;
