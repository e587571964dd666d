import type {ReactElement} from 'react';
import type {ImageSourcePropType} from 'react-native';
import type {Network} from '@/constants/constants';
import type {RootState} from '@/store/root-state';
import type {WCV2Request} from '@/store/wallet-connect-v2/types';

/** The key pair that signs the app's requests on one network. */
export interface AppIdentity {
  priv: string;
  pub: string;
  sin: string;
}

export interface AppFirstOpenData {
  firstOpenEventComplete: boolean;
  /** Unix seconds. */
  firstOpenDate: number | undefined;
}

export interface AltCurrency {
  isoCode: string;
  name: string;
}

/** A card of the home screen: a key's id, or "coinbaseBalanceCard". */
export interface HomeCarouselEntry {
  id: string;
  show: boolean;
}

export type HomeCarouselLayoutType = 'listView' | 'carousel';

export type ColorScheme = 'light' | 'dark' | null;

export interface EmailNotificationsSetting {
  accepted: boolean;
  email: string | null;
}

export interface UserFeedback {
  /** Unix seconds. */
  time: number;
  /** The app version that the feedback was given for. */
  version: string;
  sent: boolean;
  rate: 'default' | 'love' | 'ok' | 'disappointed';
}

export interface InAppNotificationData {
  context: string;
  message: string;
  request: WCV2Request;
}

export interface PinModalConfig {
  type: 'set' | 'check';
  context?: 'onboarding';
  /** Hears of a passed check only. */
  onClose?: (checked: boolean) => void;
}

export interface BiometricModalConfig {
  /** Hears of a passed check only. */
  onClose?: (checked: boolean) => void;
}

export interface BottomNotificationAction {
  text: string;
  primary?: boolean;
  /** Runs after the sheet was dismissed. */
  action: (rootState: RootState) => void;
}

export interface BottomNotificationConfig {
  /** Picks the icon; "info" when absent. */
  type?: 'success' | 'info' | 'warning' | 'error' | 'question' | 'wait';
  title?: string;
  /** Markdown. */
  message?: string;
  /** Shown below the message. */
  message2?: ReactElement;
  actions?: BottomNotificationAction[];
  /** Whether a tap beside the sheet closes it. */
  enableBackdropDismiss?: boolean;
  onBackdropDismiss?: () => void;
}

export interface DecryptPasswordConfig {
  onSubmitHandler: (password: string) => void;
  /** The prompt was closed without a password. */
  onCancelHandler?: () => void;
  description?: string;
}

export interface ChainSelectorConfig {
  /** Where the selector was opened, such as "buy" or "walletconnect". */
  context?: string;
  /** Offered in place of all supported chains. */
  customChains?: string[];
  selectingNetworkForDeposit?: boolean;
  onBackdropDismiss?: () => void;
}

export interface ContentCardBase {
  /** The app's own cards begin with "dev_"; nothing is reported for them. */
  id: string;
  created: number;
  expiresAt: number;
  viewed: boolean;
  clicked: boolean;
  pinned: boolean;
  dismissed: boolean;
  dismissible: boolean;
  isControl: boolean;
  openURLInWebView: boolean;
  /** The campaign's free data; "feed_type" places the card in a feed. */
  extras: Record<string, string>;
  image?: ImageSourcePropType | string;
  url?: string;
}

export interface ClassicContentCard extends ContentCardBase {
  type: 'Classic';
  title: string;
  cardDescription: string;
}

export interface CaptionedContentCard extends ContentCardBase {
  type: 'Captioned';
  title: string;
  cardDescription: string;
}

export interface BannerContentCard extends ContentCardBase {
  type: 'Banner';
}

export type ContentCard = ClassicContentCard | CaptionedContentCard | BannerContentCard;

/** What belongs to the app as a whole. Chains are written as in the currency tables ("btc"). */
export interface AppState {
  identity: Record<Network, AppIdentity>;
  network: Network;
  /** Always the production site, whatever the network. */
  baseNexoraURL: string;

  /** Until the start-up has run its steps. */
  appIsLoading: boolean;
  /** The start-up succeeded: overlays may show. */
  appWasInit: boolean;
  failedAppInit: boolean;
  /** Stays true from the first launch that was ready, across restarts. */
  appIsReadyForDeeplinking: boolean;
  appFirstOpenData: AppFirstOpenData;

  introCompleted: boolean;
  onboardingCompleted: boolean;
  showOnboardingFinishModal: boolean;

  showOnGoingProcessModal: boolean;
  /** Already translated. */
  onGoingProcessModalMessage: string | undefined;
  showInAppMessage: boolean;
  /** JSON text as the engagement service sent it; its "message" is HTML. */
  inAppMessageData: string | undefined;
  showInAppNotification: boolean;
  inAppNotificationData: InAppNotificationData | undefined;
  showBottomNotificationModal: boolean;
  bottomNotificationModalConfig: BottomNotificationConfig | undefined;
  showChainSelectorModal: boolean;
  chainSelectorModalConfig: ChainSelectorConfig | undefined;
  showDecryptPasswordModal: boolean;
  decryptPasswordConfig: DecryptPasswordConfig | undefined;
  showPinModal: boolean;
  pinModalConfig: PinModalConfig | undefined;
  showBiometricModal: boolean;
  biometricModalConfig: BiometricModalConfig | undefined;
  /** The layer that hides the screens while the app is locked or left. */
  showBlur: boolean;
  /** The one modal that shows now; the others wait for it. */
  activeModalId: string | null | undefined;
  isImportLedgerModalVisible: boolean;
  inAppBrowserOpen: boolean;

  notificationsAccepted: boolean;
  confirmedTxAccepted: boolean;
  announcementsAccepted: boolean;
  emailNotifications: EmailNotificationsSetting;

  pinLockActive: boolean;
  /** SHA-256 of the digits in hexadecimal, never the digits. */
  currentPin: string | undefined;
  /** Seconds of the phone's relative clock, as is `lockAuthorizedUntil`. */
  pinBannedUntil: number | undefined;
  biometricLockActive: boolean;
  lockAuthorizedUntil: number | undefined;
  /** A payment's biometric prompt is up, which must not count as leaving the app. */
  checkingBiometricForSending: boolean;

  /** Null follows the system. */
  colorScheme: ColorScheme;
  defaultLanguage: string;
  showPortfolioValue: boolean;
  hideAllBalances: boolean;
  altCurrencyList: AltCurrency[];
  defaultAltCurrency: AltCurrency;
  /** Latest first, as is `recentSelectedChainFilterOption`. */
  recentDefaultAltCurrency: AltCurrency[];
  homeCarouselConfig: HomeCarouselEntry[];
  homeCarouselLayoutType: HomeCarouselLayoutType;
  /** The collapsed sections of the settings. */
  settingsListConfig: string[];

  /** None means all networks. */
  selectedChainFilterOption: string | undefined;
  /** Used in place of the general filter while buying, selling, swapping and the like. */
  selectedLocalChainFilterOption: string | undefined;
  recentSelectedChainFilterOption: string[];
  selectedNetworkForDeposit: string | undefined;

  brazeContentCardSubscription: {remove(): void} | null;
  brazeContentCards: ContentCard[];
  /** The user's id for the engagement service, analytics and push notifications. */
  brazeEid: string | undefined;
  userFeedback: UserFeedback;

  /** The older app's wallets were taken over. */
  migrationComplete: boolean;
  keyMigrationFailure: boolean;
  showKeyMigrationFailureModal: boolean;
  keyMigrationFailureModalHasBeenShown: boolean;
  /** The saved state was moved into the key-value store. */
  migrationMMKVStorageComplete: boolean;
  migrationMMKVStorageFailure: boolean;

  hasViewedBillsTab: boolean;
  hasViewedZenLedgerWarning: boolean;
}
