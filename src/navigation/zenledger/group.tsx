/*
 * Registers the ZenLedger screens on the navigator it is given; only the import screen is passed a
 * title here.
 */
import type {RootNavigator} from '@/navigation/root/root-stack';
import {screenGroup} from '@/navigation/screen-group';
import {ZenLedgerScreens} from '@/navigation/zenledger/screens';

export const ZenLedgerGroup = ({ZenLedger}: {ZenLedger: RootNavigator}) =>
  screenGroup(ZenLedger, [
    {name: ZenLedgerScreens.ROOT},
    {name: ZenLedgerScreens.ZENLEDGER_IMPORT, title: 'ZenLedger'},
  ]);
