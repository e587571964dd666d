/*
 * Runs the app selectors against state built by the real root reducer and checks two things: what
 * they pick, and when they hand back the same object. `toBe` checks identity and `toEqual` checks
 * content, so a needless recomputation fails even if the values agree. The selectors keep their
 * last result at module level, so it carries over from one case to the next.
 */
import {
  brazeContentCardsFetched,
  setColorScheme,
  setConfirmedTxAccepted,
} from '@/store/app/actions';
import {contentCardHelpers} from '@/store/app/content-cards';
import {appSelectors} from '@/store/app/selectors';
import type {ContentCard} from '@/store/app/types';
import {rootReducer} from '@/store/root-reducer';

const card = (id: string, extras: Record<string, string>): ContentCard => ({
  ...contentCardHelpers.DEFAULT_CLASSIC_CONTENT_CARD,
  id,
  extras,
});
/**
 * "Do_More" and the card without a `feed_type` must land in no feed: the match is exact, including
 * case.
 */
const cards = [
  card('offer 1', {feed_type: 'shop_with_crypto'}),
  card('more', {feed_type: 'do_more'}),
  card('link', {feed_type: 'quick_links'}),
  card('promotion', {feed_type: 'card_promotion'}),
  card('offer 2', {feed_type: 'shop_with_crypto'}),
  card('other letters', {feed_type: 'Do_More'}),
  card('no feed', {}),
];
const state = rootReducer(undefined, brazeContentCardsFetched(cards));

test.each([
  ['selectBrazeShopWithCrypto', ['offer 1', 'offer 2']],
  ['selectBrazeDoMore', ['more']],
  ['selectBrazeQuickLinks', ['link']],
  ['selectBrazeCardOffers', ['promotion']],
] as const)('%s finds %j, and the same list until the cards change', (name, ids) => {
  const select = appSelectors[name];
  const feed = select(state);
  expect(feed.map(({id}) => id)).toEqual(ids);
  expect(select(rootReducer(state, setColorScheme('dark')))).toBe(feed);

  // The copy holds the same cards in a new array, which is enough to make the selector filter
  // again: another list, equal content.
  const refetched = rootReducer(state, brazeContentCardsFetched([...cards]));
  expect(select(refetched)).not.toBe(feed);
  expect(select(refetched)).toEqual(feed);
});

test('the notification settings are a new record only when one of them changed', () => {
  const select = appSelectors.selectSettingsNotificationState;
  const before = select(state);
  expect(before).toEqual({
    pushNotifications: false,
    confirmedTx: false,
    announcements: false,
  });
  expect(select(rootReducer(state, setColorScheme('dark')))).toBe(before);
  expect(select(rootReducer(state, setConfirmedTxAccepted(true)))).toEqual({
    ...before,
    confirmedTx: true,
  });
});
