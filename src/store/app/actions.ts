import type {Network} from '@/constants/constants';
import type {
  AltCurrency,
  AppIdentity,
  AppState,
  BiometricModalConfig,
  BottomNotificationConfig,
  ChainSelectorConfig,
  ColorScheme,
  ContentCard,
  DecryptPasswordConfig,
  HomeCarouselEntry,
  HomeCarouselLayoutType,
  PinModalConfig,
  UserFeedback,
} from '@/store/app/types';
import type {WCV2Request} from '@/store/wallet-connect-v2/types';

export const AppActionTypes = {
  NETWORK_CHANGED: 'APP/NETWORK_CHANGED',
  SUCCESS_APP_INIT: 'APP/SUCCESS_APP_INIT',
  APP_INIT_COMPLETE: 'APP/APP_INIT_COMPLETE',
  FAILED_APP_INIT: 'APP/FAILED_APP_INIT',
  APP_READY_FOR_DEEPLINKING: 'APP/READY_FOR_DEEPLINKING',
  APP_OPENING_WAS_TRACKED: 'APP/OPENING_WAS_TRACKED',
  SET_APP_FIRST_OPEN_EVENT_COMPLETE: 'APP/SET_APP_FIRST_OPEN_EVENT_COMPLETE',
  SET_APP_FIRST_OPEN_DATE: 'APP/SET_APP_FIRST_OPEN_DATE',
  SET_INTRO_COMPLETED: 'APP/SET_INTRO_COMPLETED',
  SET_ONBOARDING_COMPLETED: 'APP/SET_ONBOARDING_COMPLETED',
  SHOW_ONGOING_PROCESS_MODAL: 'APP/SHOW_ONGOING_PROCESS_MODAL',
  DISMISS_ONGOING_PROCESS_MODAL: 'APP/DISMISS_ONGOING_PROCESS_MODAL',
  SHOW_IN_APP_MESSAGE: 'APP/SHOW_IN_APP_MESSAGE',
  DISMISS_IN_APP_MESSAGE: 'APP/DISMISS_IN_APP_MESSAGE',
  SHOW_IN_APP_NOTIFICATION: 'APP/SHOW_IN_APP_NOTIFICATION',
  DISMISS_IN_APP_NOTIFICATION: 'APP/DISMISS_IN_APP_NOTIFICATION',
  SHOW_BOTTOM_NOTIFICATION_MODAL: 'APP/SHOW_BOTTOM_NOTIFICATION_MODAL',
  DISMISS_BOTTOM_NOTIFICATION_MODAL: 'APP/DISMISS_BOTTOM_NOTIFICATION_MODAL',
  RESET_BOTTOM_NOTIFICATION_MODAL_CONFIG: 'APP/RESET_BOTTOM_NOTIFICATION_MODAL_CONFIG',
  SHOW_CHAIN_SELECTOR_MODAL: 'APP/SHOW_CHAIN_SELECTOR_MODAL',
  DISMISS_CHAIN_SELECTOR_MODAL: 'APP/DISMISS_CHAIN_SELECTOR_MODAL',
  SET_COLOR_SCHEME: 'APP/SET_COLOR_SCHEME',
  SET_CURRENT_ROUTE: 'APP/SET_CURRENT_ROUTE',
  SUCCESS_GENERATE_APP_IDENTITY: 'APP/SUCCESS_GENERATE_APP_IDENTITY',
  FAILED_GENERATE_APP_IDENTITY: 'APP/FAILED_GENERATE_APP_IDENTITY',
  SET_NOTIFICATIONS_ACCEPTED: 'APP/SET_NOTIFICATIONS_ACCEPTED',
  SET_CONFIRMED_TX_ACCEPTED: 'APP/SET_CONFIRMED_TX_ACCEPTED',
  SET_ANNOUNCEMENTS_ACCEPTED: 'APP/SET_ANNOUNCEMENTS_ACCEPTED',
  SET_EMAIL_NOTIFICATIONS_ACCEPTED: 'APP/SET_EMAIL_NOTIFICATIONS_ACCEPTED',
  SHOW_ONBOARDING_FINISH_MODAL: 'APP/SHOW_ONBOARDING_FINISH_MODAL',
  DISMISS_ONBOARDING_FINISH_MODAL: 'APP/DISMISS_ONBOARDING_FINISH_MODAL',
  SHOW_DECRYPT_PASSWORD_MODAL: 'APP/SHOW_DECRYPT_PASSWORD_MODAL',
  DISMISS_DECRYPT_PASSWORD_MODAL: 'APP/DISMISS_DECRYPT_PASSWORD_MODAL',
  SET_DEFAULT_LANGUAGE: 'APP/SET_DEFAULT_LANGUAGE',
  RESET_DECRYPT_PASSWORD_CONFIG: 'APP/RESET_DECRYPT_PASSWORD_CONFIG',
  SHOW_PIN_MODAL: 'APP/SHOW_PIN_MODAL',
  DISMISS_PIN_MODAL: 'APP/DISMISS_PIN_MODAL',
  PIN_LOCK_ACTIVE: 'APP/PIN_LOCK_ACTIVE',
  CURRENT_PIN: 'APP/CURRENT_PIN',
  PIN_BANNED_UNTIL: 'APP/PIN_BANNED_UNTIL',
  SHOW_BLUR: 'APP/SHOW_BLUR',
  SHOW_PORTFOLIO_VALUE: 'APP/SHOW_PORTFOLIO_VALUE',
  TOGGLE_HIDE_ALL_BALANCES: 'APP/TOGGLE_HIDE_ALL_BALANCES',
  BRAZE_INITIALIZED: 'APP/BRAZE_INITIALIZED',
  BRAZE_CONTENT_CARDS_FETCHED: 'APP/BRAZE_CONTENT_CARDS_FETCHED',
  SET_BRAZE_EID: 'APP/SET_BRAZE_EID',
  SHOW_BIOMETRIC_MODAL: 'APP/SHOW_BIOMETRIC_MODAL',
  DISMISS_BIOMETRIC_MODAL: 'APP/DISMISS_BIOMETRIC_MODAL',
  BIOMETRIC_LOCK_ACTIVE: 'APP/BIOMETRIC_LOCK_ACTIVE',
  LOCK_AUTHORIZED_UNTIL: 'APP/LOCK_AUTHORIZED_UNTIL',
  SET_HOME_CAROUSEL_CONFIG: 'APP/SET_HOME_CAROUSEL_CONFIG',
  SET_HOME_CAROUSEL_LAYOUT_TYPE: 'APP/SET_HOME_CAROUSEL_LAYOUT_TYPE',
  UPDATE_SETTINGS_LIST_CONFIG: 'APP/UPDATE_SETTINGS_LIST_CONFIG',
  ADD_ALT_CURRENCIES_LIST: 'APP/ADD_ALT_CURRENCIES_LIST',
  SET_DEFAULT_ALT_CURRENCY: 'APP/SET_DEFAULT_ALT_CURRENCY',
  SET_DEFAULT_CHAIN_FILTER_OPTION: 'APP/SET_DEFAULT_CHAIN_FILTER_OPTION',
  SET_LOCAL_CHAIN_FILTER_OPTION: 'APP/SET_LOCAL_CHAIN_FILTER_OPTION',
  SET_SELECTED_NETWORK_FOR_DEPOSIT: 'APP/SET_SELECTED_NETWORK_FOR_DEPOSIT',
  SET_MIGRATION_COMPLETE: 'APP/SET_MIGRATION_COMPLETE',
  SET_KEY_MIGRATION_FAILURE: 'APP/SET_KEY_MIGRATION_FAILURE',
  SET_MIGRATION_MMKV_STORAGE_COMPLETE: 'APP/SET_MIGRATION_MMKV_STORAGE_COMPLETE',
  SET_KEY_MIGRATION_MMKV_STORAGE_FAILURE: 'APP/SET_KEY_MIGRATION_MMKV_STORAGE_FAILURE',
  SET_SHOW_KEY_MIGRATION_FAILURE_MODAL: 'APP/SET_SHOW_KEY_MIGRATION_FAILURE_MODAL',
  SET_KEY_MIGRATION_FAILURE_MODAL_HAS_BEEN_SHOWN:
    'APP/SET_KEY_MIGRATION_FAILURE_MODAL_HAS_BEEN_SHOWN',
  ACTIVE_MODAL_UPDATED: 'APP/ACTIVE_MODAL_UPDATED',
  CHECKING_BIOMETRIC_FOR_SENDING: 'APP/CHECKING_BIOMETRIC_FOR_SENDING',
  SET_HAS_VIEWED_ZENLEDGER_WARNING: 'APP/SET_HAS_VIEWED_ZENLEDGER_WARNING',
  SET_HAS_VIEWED_BILLS_TAB: 'APP/SET_HAS_VIEWED_BILLS_TAB',
  USER_FEEDBACK: 'APP/USER_FEEDBACK',
  IMPORT_LEDGER_MODAL_TOGGLED: 'APP/IMPORT_LEDGER_MODAL_TOGGLED',
  IN_APP_BROWSER_OPEN: 'APP/IN_APP_BROWSER_OPEN',
} as const;

export const networkChanged = (network: Network) => ({
  type: AppActionTypes.NETWORK_CHANGED,
  payload: network,
});
export const successGenerateAppIdentity = (network: Network, identity: AppIdentity) => ({
  type: AppActionTypes.SUCCESS_GENERATE_APP_IDENTITY,
  payload: {network, identity},
});
export const failedGenerateAppIdentity = () => ({
  type: AppActionTypes.FAILED_GENERATE_APP_IDENTITY,
});

export const successAppInit = () => ({type: AppActionTypes.SUCCESS_APP_INIT});
export const appInitCompleted = () => ({type: AppActionTypes.APP_INIT_COMPLETE});
export const failedAppInit = () => ({
  type: AppActionTypes.FAILED_APP_INIT,
  payload: true,
});
export const appIsReadyForDeeplinking = () => ({
  type: AppActionTypes.APP_READY_FOR_DEEPLINKING,
});
export const setAppFirstOpenEventComplete = () => ({
  type: AppActionTypes.SET_APP_FIRST_OPEN_EVENT_COMPLETE,
});
export const setAppFirstOpenEventDate = (date: number) => ({
  type: AppActionTypes.SET_APP_FIRST_OPEN_DATE,
  payload: date,
});

export const setIntroCompleted = () => ({type: AppActionTypes.SET_INTRO_COMPLETED});
export const setOnboardingCompleted = () => ({
  type: AppActionTypes.SET_ONBOARDING_COMPLETED,
});
export const showOnboardingFinishModal = () => ({
  type: AppActionTypes.SHOW_ONBOARDING_FINISH_MODAL,
});
export const dismissOnboardingFinishModal = () => ({
  type: AppActionTypes.DISMISS_ONBOARDING_FINISH_MODAL,
});

export const showOnGoingProcessModal = (message: string) => ({
  type: AppActionTypes.SHOW_ONGOING_PROCESS_MODAL,
  payload: message,
});
export const dismissOnGoingProcessModal = () => ({
  type: AppActionTypes.DISMISS_ONGOING_PROCESS_MODAL,
});
export const showInAppMessage = (message: string) => ({
  type: AppActionTypes.SHOW_IN_APP_MESSAGE,
  payload: message,
});
export const dismissInAppMessage = () => ({type: AppActionTypes.DISMISS_IN_APP_MESSAGE});
export const showInAppNotification = (
  context: string,
  message: string,
  request: WCV2Request,
) => ({
  type: AppActionTypes.SHOW_IN_APP_NOTIFICATION,
  payload: {context, message, request},
});
export const dismissInAppNotification = () => ({
  type: AppActionTypes.DISMISS_IN_APP_NOTIFICATION,
});
export const showBottomNotificationModal = (config: BottomNotificationConfig) => ({
  type: AppActionTypes.SHOW_BOTTOM_NOTIFICATION_MODAL,
  payload: config,
});
export const dismissBottomNotificationModal = () => ({
  type: AppActionTypes.DISMISS_BOTTOM_NOTIFICATION_MODAL,
});
export const resetBottomNotificationModalConfig = () => ({
  type: AppActionTypes.RESET_BOTTOM_NOTIFICATION_MODAL_CONFIG,
});
export const showChainSelectorModal = (config: ChainSelectorConfig) => ({
  type: AppActionTypes.SHOW_CHAIN_SELECTOR_MODAL,
  payload: config,
});
export const dismissChainSelectorModal = () => ({
  type: AppActionTypes.DISMISS_CHAIN_SELECTOR_MODAL,
});
export const showDecryptPasswordModal = (config: DecryptPasswordConfig) => ({
  type: AppActionTypes.SHOW_DECRYPT_PASSWORD_MODAL,
  payload: config,
});
export const dismissDecryptPasswordModal = () => ({
  type: AppActionTypes.DISMISS_DECRYPT_PASSWORD_MODAL,
});
export const resetDecryptPasswordConfig = () => ({
  type: AppActionTypes.RESET_DECRYPT_PASSWORD_CONFIG,
});
export const showPinModal = (config: PinModalConfig) => ({
  type: AppActionTypes.SHOW_PIN_MODAL,
  payload: config,
});
export const dismissPinModal = () => ({type: AppActionTypes.DISMISS_PIN_MODAL});
export const showBiometricModal = (config: BiometricModalConfig) => ({
  type: AppActionTypes.SHOW_BIOMETRIC_MODAL,
  payload: config,
});
export const dismissBiometricModal = () => ({
  type: AppActionTypes.DISMISS_BIOMETRIC_MODAL,
});
export const showBlur = (shown: boolean) => ({
  type: AppActionTypes.SHOW_BLUR,
  payload: shown,
});
export const activeModalUpdated = (id: string | null) => ({
  type: AppActionTypes.ACTIVE_MODAL_UPDATED,
  payload: id,
});
export const importLedgerModalToggled = (visible: boolean) => ({
  type: AppActionTypes.IMPORT_LEDGER_MODAL_TOGGLED,
  payload: visible,
});
export const setInAppBrowserOpen = (open: boolean) => ({
  type: AppActionTypes.IN_APP_BROWSER_OPEN,
  payload: open,
});

export const setNotificationsAccepted = (accepted: boolean) => ({
  type: AppActionTypes.SET_NOTIFICATIONS_ACCEPTED,
  payload: accepted,
});
export const setConfirmedTxAccepted = (accepted: boolean) => ({
  type: AppActionTypes.SET_CONFIRMED_TX_ACCEPTED,
  payload: accepted,
});
export const setAnnouncementsAccepted = (accepted: boolean) => ({
  type: AppActionTypes.SET_ANNOUNCEMENTS_ACCEPTED,
  payload: accepted,
});
export const setEmailNotificationsAccepted = (
  accepted: boolean,
  email: string | null,
) => ({
  type: AppActionTypes.SET_EMAIL_NOTIFICATIONS_ACCEPTED,
  payload: {accepted, email},
});

export const pinLockActive = (active: boolean) => ({
  type: AppActionTypes.PIN_LOCK_ACTIVE,
  payload: active,
});
export const currentPin = (digest?: string) => ({
  type: AppActionTypes.CURRENT_PIN,
  payload: digest,
});
export const pinBannedUntil = (seconds?: number) => ({
  type: AppActionTypes.PIN_BANNED_UNTIL,
  payload: seconds,
});
export const biometricLockActive = (active: boolean) => ({
  type: AppActionTypes.BIOMETRIC_LOCK_ACTIVE,
  payload: active,
});
export const lockAuthorizedUntil = (seconds?: number) => ({
  type: AppActionTypes.LOCK_AUTHORIZED_UNTIL,
  payload: seconds,
});
export const checkingBiometricForSending = (checking: boolean) => ({
  type: AppActionTypes.CHECKING_BIOMETRIC_FOR_SENDING,
  payload: checking,
});

export const setColorScheme = (scheme: ColorScheme) => ({
  type: AppActionTypes.SET_COLOR_SCHEME,
  payload: scheme,
});
export const setDefaultLanguage = (code: string) => ({
  type: AppActionTypes.SET_DEFAULT_LANGUAGE,
  payload: code,
});
export const showPortfolioValue = (shown: boolean) => ({
  type: AppActionTypes.SHOW_PORTFOLIO_VALUE,
  payload: shown,
});
/** Flips the flag when no value is given. */
export const toggleHideAllBalances = (value?: boolean) => ({
  type: AppActionTypes.TOGGLE_HIDE_ALL_BALANCES,
  payload: value,
});
export const addAltCurrencyList = (altCurrencyList: AltCurrency[]) => ({
  type: AppActionTypes.ADD_ALT_CURRENCIES_LIST,
  altCurrencyList,
});
export const setDefaultAltCurrency = (defaultAltCurrency: AltCurrency) => ({
  type: AppActionTypes.SET_DEFAULT_ALT_CURRENCY,
  defaultAltCurrency,
});
/** A list replaces all cards, a single card is put at the end. */
export const setHomeCarouselConfig = (
  entryOrList: HomeCarouselEntry | HomeCarouselEntry[],
) => ({type: AppActionTypes.SET_HOME_CAROUSEL_CONFIG, payload: entryOrList});
export const setHomeCarouselLayoutType = (layout: HomeCarouselLayoutType) => ({
  type: AppActionTypes.SET_HOME_CAROUSEL_LAYOUT_TYPE,
  payload: layout,
});
/** Collapses a section of the settings, or opens it again. */
export const updateSettingsListConfig = (id: string) => ({
  type: AppActionTypes.UPDATE_SETTINGS_LIST_CONFIG,
  payload: id,
});

export const setDefaultChainFilterOption = (selectedChainFilterOption?: string) => ({
  type: AppActionTypes.SET_DEFAULT_CHAIN_FILTER_OPTION,
  selectedChainFilterOption,
});
export const setLocalDefaultChainFilterOption = (
  selectedLocalChainFilterOption?: string,
) => ({
  type: AppActionTypes.SET_LOCAL_CHAIN_FILTER_OPTION,
  selectedLocalChainFilterOption,
});
export const setSelectedNetworkForDeposit = (selectedNetworkForDeposit?: string) => ({
  type: AppActionTypes.SET_SELECTED_NETWORK_FOR_DEPOSIT,
  selectedNetworkForDeposit,
});

export const brazeInitialized = (
  contentCardSubscription: AppState['brazeContentCardSubscription'],
) => ({type: AppActionTypes.BRAZE_INITIALIZED, payload: {contentCardSubscription}});
export const brazeContentCardsFetched = (contentCards: ContentCard[]) => ({
  type: AppActionTypes.BRAZE_CONTENT_CARDS_FETCHED,
  payload: {contentCards},
});
export const setBrazeEid = (id: string) => ({
  type: AppActionTypes.SET_BRAZE_EID,
  payload: id,
});
export const setUserFeedback = (feedback: UserFeedback) => ({
  type: AppActionTypes.USER_FEEDBACK,
  payload: feedback,
});

export const setMigrationComplete = () => ({type: AppActionTypes.SET_MIGRATION_COMPLETE});
export const setKeyMigrationFailure = () => ({
  type: AppActionTypes.SET_KEY_MIGRATION_FAILURE,
});
export const setShowKeyMigrationFailureModal = (shown: boolean) => ({
  type: AppActionTypes.SET_SHOW_KEY_MIGRATION_FAILURE_MODAL,
  payload: shown,
});
export const setKeyMigrationFailureModalHasBeenShown = () => ({
  type: AppActionTypes.SET_KEY_MIGRATION_FAILURE_MODAL_HAS_BEEN_SHOWN,
});
export const setMigrationMMKVStorageComplete = () => ({
  type: AppActionTypes.SET_MIGRATION_MMKV_STORAGE_COMPLETE,
});
export const setKeyMigrationMMKVStorageFailure = () => ({
  type: AppActionTypes.SET_KEY_MIGRATION_MMKV_STORAGE_FAILURE,
});

export const setHasViewedBillsTab = () => ({
  type: AppActionTypes.SET_HAS_VIEWED_BILLS_TAB,
});
export const setHasViewedZenLedgerWarning = () => ({
  type: AppActionTypes.SET_HAS_VIEWED_ZENLEDGER_WARNING,
});
