import type {Action} from 'redux';
import {APP_NETWORK, APP_VERSION, BASE_NEXORA_URLS} from '@/constants/config';
import type * as AppActions from '@/store/app/actions';
import {AppActionTypes} from '@/store/app/actions';
import type {AppIdentity, AppState} from '@/store/app/types';

type ActionCreator = Exclude<
  (typeof AppActions)[keyof typeof AppActions],
  typeof AppActionTypes
>;
type AppAction = ReturnType<ActionCreator>;

const noIdentity: AppIdentity = {priv: '', pub: '', sin: ''};

export const initialAppState: AppState = {
  identity: {livenet: noIdentity, testnet: noIdentity, regtest: noIdentity},
  network: APP_NETWORK,
  baseNexoraURL: BASE_NEXORA_URLS.livenet,

  appIsLoading: true,
  appWasInit: false,
  failedAppInit: false,
  appIsReadyForDeeplinking: false,
  appFirstOpenData: {firstOpenEventComplete: false, firstOpenDate: undefined},

  introCompleted: false,
  onboardingCompleted: false,
  showOnboardingFinishModal: false,

  showOnGoingProcessModal: false,
  onGoingProcessModalMessage: undefined,
  showInAppMessage: false,
  inAppMessageData: '',
  showInAppNotification: false,
  inAppNotificationData: undefined,
  showBottomNotificationModal: false,
  bottomNotificationModalConfig: undefined,
  showChainSelectorModal: false,
  chainSelectorModalConfig: undefined,
  showDecryptPasswordModal: false,
  decryptPasswordConfig: undefined,
  showPinModal: false,
  pinModalConfig: undefined,
  showBiometricModal: false,
  biometricModalConfig: undefined,
  showBlur: false,
  activeModalId: undefined,
  isImportLedgerModalVisible: false,
  inAppBrowserOpen: false,

  notificationsAccepted: false,
  confirmedTxAccepted: false,
  announcementsAccepted: false,
  emailNotifications: {accepted: false, email: null},

  pinLockActive: false,
  currentPin: undefined,
  pinBannedUntil: undefined,
  biometricLockActive: false,
  lockAuthorizedUntil: undefined,
  checkingBiometricForSending: false,

  colorScheme: null,
  // The same on every phone; users choose another language in the settings.
  defaultLanguage: 'en',
  showPortfolioValue: true,
  hideAllBalances: false,
  altCurrencyList: [],
  defaultAltCurrency: {isoCode: 'USD', name: 'US Dollar'},
  recentDefaultAltCurrency: [],
  homeCarouselConfig: [],
  homeCarouselLayoutType: 'listView',
  settingsListConfig: [],

  selectedChainFilterOption: undefined,
  selectedLocalChainFilterOption: undefined,
  recentSelectedChainFilterOption: [],
  selectedNetworkForDeposit: undefined,

  brazeContentCardSubscription: null,
  brazeContentCards: [],
  brazeEid: undefined,
  userFeedback: {
    time: Math.floor(Date.now() / 1000),
    version: APP_VERSION,
    sent: false,
    rate: 'default',
  },

  migrationComplete: false,
  keyMigrationFailure: false,
  showKeyMigrationFailureModal: false,
  keyMigrationFailureModalHasBeenShown: false,
  migrationMMKVStorageComplete: false,
  migrationMMKVStorageFailure: false,

  hasViewedBillsTab: false,
  hasViewedZenLedgerWarning: false,
};

/** Never saved: these fields start from their initial values at every launch. */
export const appPersistBlackList = [
  'activeModalId',
  'appIsLoading',
  'appWasInit',
  'biometricModalConfig',
  'brazeContentCardSubscription',
  'failedAppInit',
  'inAppBrowserOpen',
  'inAppMessageData',
  'inAppNotificationData',
  'lockAuthorizedUntil',
  'onGoingProcessModalMessage',
  'pinModalConfig',
  'showBiometricModal',
  'showBottomNotificationModal',
  'showChainSelectorModal',
  'showDecryptPasswordModal',
  'showInAppMessage',
  'showInAppNotification',
  'showOnGoingProcessModal',
  'showPinModal',
  'selectedNetworkForDeposit',
] as const satisfies readonly (keyof AppState)[];

/** Keeps the first of the items that share a key. */
const firstOfEach = <Item>(items: Item[], keyOf: (item: Item) => string) =>
  items.filter(
    (item, index) => items.findIndex(other => keyOf(other) === keyOf(item)) === index,
  );

/** The list without the text's first occurrence, or with the text at its end. */
const toggled = (texts: string[], text: string) => {
  const at = texts.indexOf(text);
  return at < 0 ? [...texts, text] : texts.filter((_, index) => index !== at);
};

/** Both chain filters share one list of the last two choices. */
const recentChains = (
  {recentSelectedChainFilterOption: recent}: AppState,
  chosen?: string,
) =>
  chosen
    ? firstOfEach([chosen, ...recent], chain => chain.toLowerCase()).slice(0, 2)
    : recent;

/** Hands back the very same record when nothing changes, or screens redraw for nothing. */
export const appReducer = (
  state: AppState = initialAppState,
  anyAction: Action<string>,
): AppState => {
  // The other slices' actions come by too; none of them has a type that is named below.
  const action = anyAction as AppAction;
  switch (action.type) {
    case AppActionTypes.NETWORK_CHANGED:
      return {...state, network: action.payload};
    case AppActionTypes.SUCCESS_GENERATE_APP_IDENTITY: {
      const {network, identity} = action.payload;
      return {...state, identity: {...state.identity, [network]: identity}};
    }

    case AppActionTypes.SUCCESS_APP_INIT:
      return {...state, appIsLoading: false};
    case AppActionTypes.APP_INIT_COMPLETE:
      return {...state, appWasInit: true};
    case AppActionTypes.FAILED_APP_INIT:
      return {...state, failedAppInit: action.payload};
    case AppActionTypes.APP_READY_FOR_DEEPLINKING:
      return {...state, appIsReadyForDeeplinking: true};
    case AppActionTypes.SET_APP_FIRST_OPEN_EVENT_COMPLETE:
      return {
        ...state,
        appFirstOpenData: {...state.appFirstOpenData, firstOpenEventComplete: true},
      };
    case AppActionTypes.SET_APP_FIRST_OPEN_DATE:
      return {
        ...state,
        appFirstOpenData: {...state.appFirstOpenData, firstOpenDate: action.payload},
      };

    case AppActionTypes.SET_INTRO_COMPLETED:
      return {...state, introCompleted: true};
    case AppActionTypes.SET_ONBOARDING_COMPLETED:
      return {...state, onboardingCompleted: true};
    case AppActionTypes.SHOW_ONBOARDING_FINISH_MODAL:
      return {...state, showOnboardingFinishModal: true};
    case AppActionTypes.DISMISS_ONBOARDING_FINISH_MODAL:
      return {...state, showOnboardingFinishModal: false};

    case AppActionTypes.SHOW_ONGOING_PROCESS_MODAL:
      return {
        ...state,
        showOnGoingProcessModal: true,
        onGoingProcessModalMessage: action.payload,
      };
    case AppActionTypes.DISMISS_ONGOING_PROCESS_MODAL:
      return {...state, showOnGoingProcessModal: false};
    case AppActionTypes.SHOW_IN_APP_MESSAGE:
      return {...state, showInAppMessage: true, inAppMessageData: action.payload};
    case AppActionTypes.DISMISS_IN_APP_MESSAGE:
      return {...state, showInAppMessage: false, inAppMessageData: undefined};
    case AppActionTypes.SHOW_IN_APP_NOTIFICATION:
      return {
        ...state,
        showInAppNotification: true,
        inAppNotificationData: action.payload,
      };
    case AppActionTypes.DISMISS_IN_APP_NOTIFICATION:
      return {...state, showInAppNotification: false, inAppNotificationData: undefined};
    case AppActionTypes.SHOW_BOTTOM_NOTIFICATION_MODAL:
      return {
        ...state,
        showBottomNotificationModal: true,
        bottomNotificationModalConfig: action.payload,
      };
    case AppActionTypes.DISMISS_BOTTOM_NOTIFICATION_MODAL:
      return {...state, showBottomNotificationModal: false};
    case AppActionTypes.RESET_BOTTOM_NOTIFICATION_MODAL_CONFIG:
      return {...state, bottomNotificationModalConfig: undefined};
    case AppActionTypes.SHOW_CHAIN_SELECTOR_MODAL:
      return {
        ...state,
        showChainSelectorModal: true,
        chainSelectorModalConfig: action.payload,
      };
    case AppActionTypes.DISMISS_CHAIN_SELECTOR_MODAL:
      return {
        ...state,
        showChainSelectorModal: false,
        chainSelectorModalConfig: undefined,
      };
    case AppActionTypes.SHOW_DECRYPT_PASSWORD_MODAL:
      return {
        ...state,
        showDecryptPasswordModal: true,
        decryptPasswordConfig: action.payload,
      };
    case AppActionTypes.DISMISS_DECRYPT_PASSWORD_MODAL:
      return {...state, showDecryptPasswordModal: false};
    case AppActionTypes.RESET_DECRYPT_PASSWORD_CONFIG:
      return {...state, decryptPasswordConfig: undefined};
    case AppActionTypes.SHOW_PIN_MODAL:
      return {...state, showPinModal: true, pinModalConfig: action.payload};
    case AppActionTypes.DISMISS_PIN_MODAL:
      return {...state, showPinModal: false, pinModalConfig: undefined};
    case AppActionTypes.SHOW_BIOMETRIC_MODAL:
      return {...state, showBiometricModal: true, biometricModalConfig: action.payload};
    case AppActionTypes.DISMISS_BIOMETRIC_MODAL:
      return {...state, showBiometricModal: false, biometricModalConfig: undefined};
    case AppActionTypes.SHOW_BLUR:
      return {...state, showBlur: action.payload};
    case AppActionTypes.ACTIVE_MODAL_UPDATED:
      return {...state, activeModalId: action.payload};
    case AppActionTypes.IMPORT_LEDGER_MODAL_TOGGLED:
      return {...state, isImportLedgerModalVisible: action.payload};
    case AppActionTypes.IN_APP_BROWSER_OPEN:
      return {...state, inAppBrowserOpen: action.payload};

    case AppActionTypes.SET_NOTIFICATIONS_ACCEPTED:
      return {...state, notificationsAccepted: action.payload};
    case AppActionTypes.SET_CONFIRMED_TX_ACCEPTED:
      return {...state, confirmedTxAccepted: action.payload};
    case AppActionTypes.SET_ANNOUNCEMENTS_ACCEPTED:
      return {...state, announcementsAccepted: action.payload};
    case AppActionTypes.SET_EMAIL_NOTIFICATIONS_ACCEPTED:
      return {...state, emailNotifications: action.payload};

    case AppActionTypes.PIN_LOCK_ACTIVE:
      return {...state, pinLockActive: action.payload};
    case AppActionTypes.CURRENT_PIN:
      return {...state, currentPin: action.payload};
    case AppActionTypes.PIN_BANNED_UNTIL:
      return {...state, pinBannedUntil: action.payload};
    case AppActionTypes.BIOMETRIC_LOCK_ACTIVE:
      return {...state, biometricLockActive: action.payload};
    case AppActionTypes.LOCK_AUTHORIZED_UNTIL:
      return {...state, lockAuthorizedUntil: action.payload};
    case AppActionTypes.CHECKING_BIOMETRIC_FOR_SENDING:
      return {...state, checkingBiometricForSending: action.payload};

    case AppActionTypes.SET_COLOR_SCHEME:
      return {...state, colorScheme: action.payload};
    case AppActionTypes.SET_DEFAULT_LANGUAGE:
      return {...state, defaultLanguage: action.payload};
    case AppActionTypes.SHOW_PORTFOLIO_VALUE:
      return {...state, showPortfolioValue: action.payload};
    case AppActionTypes.TOGGLE_HIDE_ALL_BALANCES:
      return {...state, hideAllBalances: action.payload ?? !state.hideAllBalances};
    case AppActionTypes.ADD_ALT_CURRENCIES_LIST:
      return {...state, altCurrencyList: action.altCurrencyList};
    case AppActionTypes.SET_DEFAULT_ALT_CURRENCY: {
      const {defaultAltCurrency} = action;
      const latestFirst = [defaultAltCurrency, ...state.recentDefaultAltCurrency];
      return {
        ...state,
        defaultAltCurrency,
        recentDefaultAltCurrency: firstOfEach(
          latestFirst,
          currency => currency.isoCode,
        ).slice(0, 3),
      };
    }
    case AppActionTypes.SET_HOME_CAROUSEL_CONFIG: {
      const {payload} = action;
      // A stored state can hold null here: there are no cards to arrange then.
      if (!state.homeCarouselConfig) return state;
      return {
        ...state,
        homeCarouselConfig: Array.isArray(payload)
          ? payload
          : [...state.homeCarouselConfig, payload],
      };
    }
    case AppActionTypes.SET_HOME_CAROUSEL_LAYOUT_TYPE:
      return {...state, homeCarouselLayoutType: action.payload};
    case AppActionTypes.UPDATE_SETTINGS_LIST_CONFIG:
      return {
        ...state,
        settingsListConfig: toggled(state.settingsListConfig, action.payload),
      };

    case AppActionTypes.SET_DEFAULT_CHAIN_FILTER_OPTION: {
      const {selectedChainFilterOption} = action;
      return {
        ...state,
        selectedChainFilterOption,
        recentSelectedChainFilterOption: recentChains(state, selectedChainFilterOption),
      };
    }
    case AppActionTypes.SET_LOCAL_CHAIN_FILTER_OPTION: {
      const {selectedLocalChainFilterOption} = action;
      return {
        ...state,
        selectedLocalChainFilterOption,
        recentSelectedChainFilterOption: recentChains(
          state,
          selectedLocalChainFilterOption,
        ),
      };
    }
    case AppActionTypes.SET_SELECTED_NETWORK_FOR_DEPOSIT:
      return {...state, selectedNetworkForDeposit: action.selectedNetworkForDeposit};

    case AppActionTypes.BRAZE_INITIALIZED:
      return {
        ...state,
        brazeContentCardSubscription: action.payload.contentCardSubscription,
      };
    case AppActionTypes.BRAZE_CONTENT_CARDS_FETCHED: {
      const {contentCards} = action.payload;
      // Nothing over nothing is no change: the home screen must not redraw for it.
      if (contentCards.length === 0 && state.brazeContentCards.length === 0) return state;
      return {...state, brazeContentCards: contentCards};
    }
    case AppActionTypes.SET_BRAZE_EID:
      return {...state, brazeEid: action.payload};
    case AppActionTypes.USER_FEEDBACK:
      return {...state, userFeedback: action.payload};

    case AppActionTypes.SET_MIGRATION_COMPLETE:
      return {...state, migrationComplete: true};
    case AppActionTypes.SET_KEY_MIGRATION_FAILURE:
      return {...state, keyMigrationFailure: true};
    case AppActionTypes.SET_SHOW_KEY_MIGRATION_FAILURE_MODAL:
      return {...state, showKeyMigrationFailureModal: action.payload};
    case AppActionTypes.SET_KEY_MIGRATION_FAILURE_MODAL_HAS_BEEN_SHOWN:
      return {...state, keyMigrationFailureModalHasBeenShown: true};
    case AppActionTypes.SET_MIGRATION_MMKV_STORAGE_COMPLETE:
      return {...state, migrationMMKVStorageComplete: true};
    case AppActionTypes.SET_KEY_MIGRATION_MMKV_STORAGE_FAILURE:
      return {...state, migrationMMKVStorageFailure: true};

    case AppActionTypes.SET_HAS_VIEWED_BILLS_TAB:
      return {...state, hasViewedBillsTab: true};
    case AppActionTypes.SET_HAS_VIEWED_ZENLEDGER_WARNING:
      return {...state, hasViewedZenLedgerWarning: true};

    default:
      return state;
  }
};
