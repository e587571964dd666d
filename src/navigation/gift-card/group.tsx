/*
 * Registers the gift card routes on the navigator passed in, with titles for the entry forms and
 * the archive.
 */
import {GiftCardScreens} from '@/navigation/gift-card/screens';
import type {RootNavigator} from '@/navigation/root/root-stack';
import {screenGroup} from '@/navigation/screen-group';

/**
 * Details and confirmation both turn the swipe back off. The option covers the gesture alone and
 * leaves the header as it is.
 */
export const GiftCardGroup = ({GiftCard}: {GiftCard: RootNavigator}) =>
  screenGroup(GiftCard, [
    {name: GiftCardScreens.BUY_GIFT_CARD},
    {name: GiftCardScreens.ENTER_EMAIL, title: 'Enter Email'},
    {name: GiftCardScreens.ENTER_PHONE, title: 'Enter Phone'},
    {name: GiftCardScreens.GIFT_CARD_DETAILS, options: {gestureEnabled: false}},
    {name: GiftCardScreens.GIFT_CARD_CONFIRM, options: {gestureEnabled: false}},
    {name: GiftCardScreens.GIFT_CARD_DEEPLINK},
    {name: GiftCardScreens.ARCHIVED_GIFT_CARDS, title: 'Archived Gift Cards'},
  ]);
