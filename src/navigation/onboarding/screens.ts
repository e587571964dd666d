export const OnboardingScreens = {
  ONBOARDING_START: 'OnboardingStart',
  NOTIFICATIONS: 'Notifications',
  PIN: 'Pin',
  CREATE_KEY: 'CreateKey',
  // The steps from here on are registered by the wallet group.
  TERMS_OF_USE: 'TermsOfUse',
  CURRENCY_SELECTION: 'CurrencySelection',
  BACKUP_KEY: 'BackupKey',
  RECOVERY_PHRASE: 'RecoveryPhrase',
  VERIFY_PHRASE: 'VerifyPhrase',
  IMPORT: 'Import',
} as const;

export type OnboardingScreenName =
  (typeof OnboardingScreens)[keyof typeof OnboardingScreens];
