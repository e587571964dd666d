import type {Network} from '@/constants/constants';

/** The session with the company's website, as its session endpoint answers. */
export interface AuthSession {
  /** Goes with every later request that changes something. */
  csrfToken: string;
  isAuthenticated: boolean;
  captchaKey: string;
  noCaptchaKey: string;
  captchaDisabled?: boolean;
  /** The account's e-mail address is verified. */
  verified?: boolean;
}

/** The account's user as the company's API gives it; a field without a value may be null. */
export interface NexoraIdUser {
  /** The user's id at the engagement and analytics services. */
  eid: string;
  email: string;
  verified: boolean;
  /** Both names may be empty when only `name` is set. */
  givenName?: string | null;
  familyName?: string | null;
  name?: string | null;
  phone?: string | null;
  country?: string | null;
  state?: string | null;
  incentiveLevel?: string | null;
  /** Selects the user's variant of the gift-card catalogue. */
  incentiveLevelId?: string | number | null;
  /** The user's id at the bill connector, once bill pay is linked. */
  methodEntityId?: string | null;
  methodVerified?: boolean | null;
  userSettings?: {
    agreedCardholderAgreement?: boolean | null;
    acknowledgePrivacyNotice?: boolean | null;
    optInEmailMarketing?: boolean | null;
  } | null;
  experiments?: unknown;
  referralCode?: string | null;
  /** These four are there only after a request for the data that bill pay confirms. */
  address?: string | null;
  dateOfBirth?: string | null;
  legalFamilyName?: string | null;
  legalGivenName?: string | null;
}

/** An address that receives what is sent to the account's e-mail address. */
export interface ReceivingAddress {
  id: string;
  /** Absent when the currency code names a chain that the app doesn't know. */
  coin?: string;
  chain?: string;
  label: string;
  address: string;
  provider: string;
  /** The invoice currency code of coin and chain, such as "USDC_m". */
  currency: string;
  status: {isActive: boolean};
  usedFor: {payToEmail?: boolean};
}

export interface SecuritySettings {
  otpEnabled: boolean;
  /** The secret that an authenticator app is set up with. */
  otpAuthKey?: string;
  email?: string;
}

export type AccountRequestStatus = 'success' | 'failed' | null;

export type FetchSessionStatus = AccountRequestStatus | 'loading';

/** The two pending states: the password was right, and a second proof is awaited. */
export type LoginStatus =
  AccountRequestStatus | 'twoFactorPending' | 'emailAuthenticationPending';

export interface ForgotPasswordEmailStatus {
  status: 'success' | 'failed';
  message: string;
}

export interface NexoraIdState {
  session: AuthSession;
  /** The app is paired with an account on a network while this holds its token. */
  apiToken: Record<Network, string | null>;
  /** The token for the card-offers service. */
  doshToken: Record<Network, string | null>;
  user: Record<Network, NexoraIdUser | null>;
  receivingAddresses: Record<Network, ReceivingAddress[]>;
  securitySettings: Record<Network, SecuritySettings | null>;
  fetchSessionStatus: FetchSessionStatus;
  createAccountStatus: AccountRequestStatus;
  createAccountError: string | null;
  loginStatus: LoginStatus;
  loginError: string | null;
  twoFactorAuthStatus: AccountRequestStatus;
  twoFactorAuthError: string | null;
  twoFactorPairingStatus: AccountRequestStatus;
  twoFactorPairingError: string | null;
  emailPairingStatus: AccountRequestStatus;
  pairingNexoraIdStatus: AccountRequestStatus;
  pairingNexoraIdError: string | null;
  fetchBasicInfoStatus: AccountRequestStatus;
  fetchDoshTokenStatus: AccountRequestStatus;
  forgotPasswordEmailStatus: ForgotPasswordEmailStatus | null;
}
