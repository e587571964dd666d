/*
 * Supplies the card state's starting values and the list of its fields that are not to be
 * persisted. The reducer takes no action into account: it returns the state it is given, or the
 * starting values when there is none.
 */
import type {CardState} from '@/store/card/types';

export const cardPersistBlacklist: readonly (keyof CardState)[] = [
  'fetchCardsStatus',
  'updateCardLockStatus',
  'updateCardNameStatus',
  'balances',
  'settledTransactions',
  'pendingTransactions',
  'pinChangeRequestInfo',
  'pinChangeRequestInfoStatus',
  'pinChangeRequestInfoError',
  'confirmPinChangeStatus',
  'confirmPinChangeError',
];

/**
 * `Date.now()` runs once, when the module loads, not each time the reducer falls back to this
 * object.
 */
const initialState: CardState = {
  lastUpdates: {fetchOverview: Date.now()},
  cards: {livenet: [], testnet: [], regtest: []},
  balances: {},
  virtualCardImages: {},
  fetchCardsStatus: null,
  fetchOverviewStatus: {},
  fetchSettledTransactionsStatus: {},
  fetchVirtualCardImageUrlsStatus: null,
  updateCardLockStatus: {},
  updateCardNameStatus: {},
  virtualDesignCurrency: 'nexora-b',
  settledTransactions: {},
  pendingTransactions: {},
  topUpHistory: {},
  referralCode: {},
  referredUsers: {},
  activateCardStatus: null,
  activateCardError: null,
  pinChangeRequestInfo: {},
  pinChangeRequestInfoStatus: {},
  pinChangeRequestInfoError: {},
  confirmPinChangeStatus: {},
  confirmPinChangeError: {},
  isJoinedWaitlist: false,
};

export const cardReducer = (state: CardState = initialState): CardState => state;
