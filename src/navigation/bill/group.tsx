/*
 * Hands the bill routes to `screenGroup`, together with the navigator it is given.
 */
import {BillScreens} from '@/navigation/bill/screens';
import type {RootNavigator} from '@/navigation/root/root-stack';
import {screenGroup} from '@/navigation/screen-group';

/**
 * Titles are given here for just the confirm and settings routes. `CONNECT_BILLS` turns its header
 * off, so a way back has to come from elsewhere.
 */
export const BillGroup = ({Bill}: {Bill: RootNavigator}) =>
  screenGroup(Bill, [
    {name: BillScreens.BILL_CONFIRM, title: 'Confirm Payment'},
    {name: BillScreens.BILL_SETTINGS, title: 'Method (Bill Pay) Settings'},
    {name: BillScreens.CONNECT_BILLS, options: {headerShown: false}},
    {name: BillScreens.CONNECT_BILLS_OPTIONS},
    {name: BillScreens.BILL_AMOUNT},
    {name: BillScreens.PAY_BILL},
    {name: BillScreens.BILLS_HOME},
    {name: BillScreens.PAY_ALL_BILLS},
    {name: BillScreens.PAYMENTS},
    {name: BillScreens.PAYMENT},
  ]);
