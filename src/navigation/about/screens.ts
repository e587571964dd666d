/**
 * Names of the about screens, and a union type of their values.
 */
export const AboutScreens = {
  STORAGE_USAGE: 'StorageUsage',
  SESSION_LOGS: 'SessionLogs',
  SEND_FEEDBACK: 'SendFeedback',
} as const;

export type AboutScreenName = (typeof AboutScreens)[keyof typeof AboutScreens];
