/**
 * Names of the auth screens; "as const" keeps them literal, so the type below lists exactly these
 * values.
 */
export const AuthScreens = {
  LOGIN: 'Login',
  CREATE_ACCOUNT: 'CreateAccount',
  VERIFY_EMAIL: 'VerifyEmail',
  TWO_FACTOR_AUTH: 'TwoFactorAuthentication',
  TWO_FACTOR_PAIR: 'TwoFactorPairing',
  EMAIL_AUTH: 'EmailAuthentication',
  FORGOT_PASSWORD: 'ForgotPassword',
} as const;

export type AuthScreenName = (typeof AuthScreens)[keyof typeof AuthScreens];
