/*
 * Registers the settings screen. Its own options are applied after the group's, so it slides up
 * from the bottom instead of using the platform's default animation.
 */
import type {RootNavigator} from '@/navigation/root/root-stack';
import {screenGroup} from '@/navigation/screen-group';
import {SettingsScreens} from '@/navigation/settings/screens';

export const SettingsGroup = ({Settings}: {Settings: RootNavigator}) =>
  screenGroup(Settings, [
    {
      name: SettingsScreens.SETTINGS_HOME,
      title: 'Settings',
      options: {animation: 'slide_from_bottom'},
    },
  ]);
