import type {
  BannerContentCard,
  CaptionedContentCard,
  ClassicContentCard,
  ContentCard,
  ContentCardBase,
} from '@/store/app/types';

/** Copied for the app's own cards, never changed. */
const DEFAULT_CONTENT_CARD_BASE: Readonly<ContentCardBase> = {
  id: '',
  created: 0,
  expiresAt: 0,
  viewed: false,
  clicked: false,
  pinned: false,
  dismissed: false,
  dismissible: false,
  openURLInWebView: false,
  isControl: false,
  extras: {},
};

const DEFAULT_CLASSIC_CONTENT_CARD: Readonly<ClassicContentCard> = {
  ...DEFAULT_CONTENT_CARD_BASE,
  type: 'Classic',
  title: 'Lorem Ipsum',
  cardDescription: 'Lorem ipsum dolor sit amet, consectetur adipiscing elit',
};

const isOfFeed = (feed: string) => (card: ContentCard) => card.extras.feed_type === feed;

export const contentCardHelpers = {
  DEFAULT_CONTENT_CARD_BASE,
  DEFAULT_CLASSIC_CONTENT_CARD,

  isBannerContentCard: (card: ContentCard): card is BannerContentCard =>
    card.type === 'Banner',
  isCaptionedContentCard: (card: ContentCard): card is CaptionedContentCard =>
    card.type === 'Captioned',
  isClassicContentCard: (card: ContentCard): card is ClassicContentCard =>
    card.type === 'Classic',

  isShopWithCrypto: isOfFeed('shop_with_crypto'),
  isDoMore: isOfFeed('do_more'),
  isQuickLink: isOfFeed('quick_links'),
  isCardOffer: isOfFeed('card_promotion'),
};
