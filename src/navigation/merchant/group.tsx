/*
 * Registers the two merchant routes by name alone on the navigator passed in, without titles or
 * options.
 */
import {MerchantScreens} from '@/navigation/merchant/screens';
import type {RootNavigator} from '@/navigation/root/root-stack';
import {screenGroup} from '@/navigation/screen-group';

export const MerchantGroup = ({Merchant}: {Merchant: RootNavigator}) =>
  screenGroup(Merchant, [
    {name: MerchantScreens.MERCHANT_CATEGORY},
    {name: MerchantScreens.MERCHANT_DETAILS},
  ]);
