/**
 * Names the WalletConnect routes. With "as const" the values stay literal types, so the union
 * below follows when an entry is added.
 */
export const WalletConnectScreens = {
  WC_ROOT: 'WalletConnectRoot',
  WC_START: 'WalletConnectStart',
  WC_CONNECTIONS: 'WalletConnectConnections',
  WC_HOME: 'WalletConnectHome',
  WC_REQUEST_DETAILS: 'WalletConnectRequestDetails',
  WC_CONFIRM: 'WalletConnectConfirm',
} as const;

export type WalletConnectScreenName =
  (typeof WalletConnectScreens)[keyof typeof WalletConnectScreens];
