/*
 * Registers the two screens for swapping crypto. The checkout can't be swiped away, but the back
 * button in its header stays, since only the gesture is turned off.
 */
import type {RootNavigator} from '@/navigation/root/root-stack';
import {screenGroup} from '@/navigation/screen-group';
import {SwapCryptoScreens} from '@/navigation/swap-crypto/screens';

export const SwapCryptoGroup = ({SwapCrypto}: {SwapCrypto: RootNavigator}) =>
  screenGroup(SwapCrypto, [
    {name: SwapCryptoScreens.SWAPCRYPTO_ROOT, title: 'Swap Crypto'},
    {
      name: SwapCryptoScreens.CHANGELLY_CHECKOUT,
      title: 'Swap Checkout',
      options: {gestureEnabled: false},
    },
  ]);
