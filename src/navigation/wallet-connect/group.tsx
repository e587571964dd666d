/*
 * Registers the WalletConnect screens on the navigator it is given, by handing screenGroup a list
 * of routes and titles. The home screen gets no title here. On the confirm screen gestures are
 * off, so a swipe can't dismiss a payment halfway.
 */
import type {RootNavigator} from '@/navigation/root/root-stack';
import {screenGroup} from '@/navigation/screen-group';
import {WalletConnectScreens} from '@/navigation/wallet-connect/screens';

export const WalletConnectGroup = ({WalletConnect}: {WalletConnect: RootNavigator}) =>
  screenGroup(WalletConnect, [
    {name: WalletConnectScreens.WC_ROOT, title: 'WalletConnect'},
    {name: WalletConnectScreens.WC_START, title: 'WalletConnect'},
    {name: WalletConnectScreens.WC_CONNECTIONS, title: 'WalletConnect'},
    {name: WalletConnectScreens.WC_HOME},
    {name: WalletConnectScreens.WC_REQUEST_DETAILS, title: 'Sign Request'},
    {
      name: WalletConnectScreens.WC_CONFIRM,
      title: 'Confirm Payment',
      options: {gestureEnabled: false},
    },
  ]);
