/**
 * The one route name of the fee policy settings.
 */
export const NetworkFeePolicySettingsScreens = {
  NETWORK_FEE_POLICY: 'NetworkFeePolicy',
} as const;

/**
 * Resolves to `'NetworkFeePolicy'`.
 */
export type NetworkFeePolicySettingsScreenName =
  (typeof NetworkFeePolicySettingsScreens)[keyof typeof NetworkFeePolicySettingsScreens];
