/**
 * Names the settings route, which other code uses to navigate there.
 */
export const SettingsScreens = {
  SETTINGS_HOME: 'SettingsHome',
} as const;

export type SettingsScreenName = (typeof SettingsScreens)[keyof typeof SettingsScreens];
