/*
 * Registers the Coinbase routes on the navigator passed in, some with a fixed title.
 */
import {CoinbaseScreens} from '@/navigation/coinbase/screens';
import type {RootNavigator} from '@/navigation/root/root-stack';
import {screenGroup} from '@/navigation/screen-group';

/**
 * `gestureEnabled: false` keeps a swipe from leaving the withdrawal's confirmation; the other
 * routes keep the default.
 */
export const CoinbaseGroup = ({Coinbase}: {Coinbase: RootNavigator}) =>
  screenGroup(Coinbase, [
    {name: CoinbaseScreens.ROOT},
    {name: CoinbaseScreens.SETTINGS, title: 'Settings'},
    {name: CoinbaseScreens.ACCOUNT},
    {name: CoinbaseScreens.TRANSACTION, title: 'Details'},
    {
      name: CoinbaseScreens.WITHDRAW,
      title: 'Confirm Withdraw',
      options: {gestureEnabled: false},
    },
  ]);
