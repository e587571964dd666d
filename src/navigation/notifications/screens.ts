/**
 * Route names of the notification settings, both distinct from onboarding's `Notifications`.
 */
export const NotificationsSettingsScreens = {
  EMAIL_NOTIFICATIONS: 'EmailNotifications',
  PUSH_NOTIFICATIONS: 'PushNotifications',
} as const;

/**
 * Resolves to `'EmailNotifications' | 'PushNotifications'`.
 */
export type NotificationsSettingsScreenName =
  (typeof NotificationsSettingsScreens)[keyof typeof NotificationsSettingsScreens];
