/*
 * Registers the two routes for buying crypto through `screenGroup`, both with a fixed title, on
 * the navigator passed in.
 */
import {BuyCryptoScreens} from '@/navigation/buy-crypto/screens';
import type {RootNavigator} from '@/navigation/root/root-stack';
import {screenGroup} from '@/navigation/screen-group';

export const BuyCryptoGroup = ({BuyCrypto}: {BuyCrypto: RootNavigator}) =>
  screenGroup(BuyCrypto, [
    {name: BuyCryptoScreens.ROOT, title: 'Order Summary'},
    {name: BuyCryptoScreens.OFFERS, title: 'Offers'},
  ]);
