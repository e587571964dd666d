/*
 * Registers the two screens for selling crypto. Their titles are English texts that `screenGroup`
 * translates, and without a component both show the empty page.
 */
import type {RootNavigator} from '@/navigation/root/root-stack';
import {screenGroup} from '@/navigation/screen-group';
import {SellCryptoScreens} from '@/navigation/sell-crypto/screens';

export const SellCryptoGroup = ({SellCrypto}: {SellCrypto: RootNavigator}) =>
  screenGroup(SellCrypto, [
    {name: SellCryptoScreens.ROOT, title: 'Order Summary'},
    {name: SellCryptoScreens.MOONPAY_SELL_CHECKOUT, title: 'Sell Crypto'},
  ]);
