/*
 * Registers the about screens with their header titles on the navigator passed in as About,
 * leaving the work to screenGroup.
 */
import {AboutScreens} from '@/navigation/about/screens';
import type {RootNavigator} from '@/navigation/root/root-stack';
import {screenGroup} from '@/navigation/screen-group';

export const AboutGroup = ({About}: {About: RootNavigator}) =>
  screenGroup(About, [
    {name: AboutScreens.STORAGE_USAGE, title: 'Storage Usage'},
    {name: AboutScreens.SESSION_LOGS, title: 'Session Logs'},
    {name: AboutScreens.SEND_FEEDBACK, title: 'Send Feedback'},
  ]);
