/*
 * Reads the app's part of the root state, and derives card feeds and a settings record from it.
 * Derived results are remembered, because `filter` and an object literal would otherwise give a
 * new reference on every call, and code comparing by identity would see a change where there is
 * none. The plain selectors feed the remembered functions their arguments.
 */
import {contentCardHelpers} from '@/store/app/content-cards';
import type {ContentCard} from '@/store/app/types';
import type {RootState} from '@/store/root-state';

/** Hands back the last result until an argument is another object or value. */
const memoizeLast = <Args extends unknown[], Result>(
  compute: (...args: Args) => Result,
) => {
  let last: {args: Args; result: Result} | undefined;
  return (...args: Args): Result => {
    // On the first call `last` is undefined, so the negated chain is true and the result is
    // computed. Only one result is kept: arguments A, B, A compute three times.
    if (!last?.args.every((arg, index) => arg === args[index])) {
      last = {args, result: compute(...args)};
    }
    return last.result;
  };
};

const selectBrazeContentCards = (state: RootState) => state.APP.brazeContentCards;
const selectNotificationsAccepted = (state: RootState) => state.APP.notificationsAccepted;
const selectConfirmedTxAccepted = (state: RootState) => state.APP.confirmedTxAccepted;
const selectAnnouncementsAccepted = (state: RootState) => state.APP.announcementsAccepted;

/**
 * Every feed gets a memory of its own, so reading one feed does not push out another's result.
 */
const selectFeed = (belongs: (card: ContentCard) => boolean) => {
  const feedOf = memoizeLast((cards: ContentCard[]) => cards.filter(belongs));
  return (state: RootState) => feedOf(selectBrazeContentCards(state));
};

const notificationState = memoizeLast(
  (pushNotifications: boolean, confirmedTx: boolean, announcements: boolean) => ({
    pushNotifications,
    confirmedTx,
    announcements,
  }),
);

export const appSelectors = {
  selectBrazeContentCards,
  selectBrazeShopWithCrypto: selectFeed(contentCardHelpers.isShopWithCrypto),
  selectBrazeDoMore: selectFeed(contentCardHelpers.isDoMore),
  selectBrazeQuickLinks: selectFeed(contentCardHelpers.isQuickLink),
  selectBrazeCardOffers: selectFeed(contentCardHelpers.isCardOffer),

  selectNotificationsAccepted,
  selectConfirmedTxAccepted,
  selectAnnouncementsAccepted,
  selectSettingsNotificationState: (state: RootState) =>
    notificationState(
      selectNotificationsAccepted(state),
      selectConfirmedTxAccepted(state),
      selectAnnouncementsAccepted(state),
    ),
};
