/**
 * Route names of the general settings. `CustomizeHomeSettings` is a different route from the
 * intro's `CustomizeHome`.
 */
export const GeneralSettingsScreens = {
  THEME: 'Theme',
  CUSTOMIZE_HOME: 'CustomizeHomeSettings',
  ALT_CURRENCY_SETTTINGS: 'AltCurrencySettings',
  LANGUAGE_SETTINGS: 'LanguageSettings',
} as const;

/**
 * Derived from the values above.
 */
export type GeneralSettingsScreenName =
  (typeof GeneralSettingsScreens)[keyof typeof GeneralSettingsScreens];
