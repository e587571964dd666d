/*
 * Registers the single route for network fee policies on the navigator passed in.
 */
import {NetworkFeePolicySettingsScreens} from '@/navigation/network-fee-policy/screens';
import type {RootNavigator} from '@/navigation/root/root-stack';
import {screenGroup} from '@/navigation/screen-group';

/**
 * The list form stays even for one screen, because `screenGroup` is given an array.
 */
export const NetworkFeePolicySettingsGroup = ({
  NetworkFeePolicySettings,
}: {
  NetworkFeePolicySettings: RootNavigator;
}) =>
  screenGroup(NetworkFeePolicySettings, [
    {
      name: NetworkFeePolicySettingsScreens.NETWORK_FEE_POLICY,
      title: 'Network Fee Policies',
    },
  ]);
