/**
 * Route names for the external services, in pairs of settings and details, with Moonpay's sell
 * details as the one extra. The service's name as prefix keeps the pairs distinct.
 */
export const ExternalServicesSettingsScreens = {
  BANXA_SETTINGS: 'BanxaSettings',
  BANXA_DETAILS: 'BanxaDetails',
  MOONPAY_SETTINGS: 'MoonpaySettings',
  MOONPAY_DETAILS: 'MoonpayDetails',
  MOONPAY_SELL_DETAILS: 'MoonpaySellDetails',
  RAMP_SETTINGS: 'RampSettings',
  RAMP_DETAILS: 'RampDetails',
  SARDINE_SETTINGS: 'SardineSettings',
  SARDINE_DETAILS: 'SardineDetails',
  SIMPLEX_SETTINGS: 'SimplexSettings',
  SIMPLEX_DETAILS: 'SimplexDetails',
  TRANSAK_SETTINGS: 'TransakSettings',
  TRANSAK_DETAILS: 'TransakDetails',
  WYRE_SETTINGS: 'WyreSettings',
  WYRE_DETAILS: 'WyreDetails',
  CHANGELLY_SETTINGS: 'ChangellySettings',
  CHANGELLY_DETAILS: 'ChangellyDetails',
} as const;

/**
 * A union of the 17 values, so a misspelt route name fails to compile where this type is asked
 * for.
 */
export type ExternalServicesSettingsScreenName =
  (typeof ExternalServicesSettingsScreens)[keyof typeof ExternalServicesSettingsScreens];
