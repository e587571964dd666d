/*
 * Registers the general settings routes on the navigator passed in.
 */
import {GeneralSettingsScreens} from '@/navigation/general-settings/screens';
import type {RootNavigator} from '@/navigation/root/root-stack';
import {screenGroup} from '@/navigation/screen-group';

/**
 * The theme route is the one without a title here. The others have fixed English titles, which are
 * separate from the route names.
 */
export const GeneralSettingsGroup = ({
  GeneralSettings,
}: {
  GeneralSettings: RootNavigator;
}) =>
  screenGroup(GeneralSettings, [
    {name: GeneralSettingsScreens.THEME},
    {name: GeneralSettingsScreens.CUSTOMIZE_HOME, title: 'Customize Home'},
    {name: GeneralSettingsScreens.ALT_CURRENCY_SETTTINGS, title: 'Display Currency'},
    {name: GeneralSettingsScreens.LANGUAGE_SETTINGS, title: 'Language'},
  ]);
