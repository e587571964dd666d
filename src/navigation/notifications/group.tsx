/*
 * Registers the settings routes for email and push notifications on the navigator passed in.
 */
import {NotificationsSettingsScreens} from '@/navigation/notifications/screens';
import type {RootNavigator} from '@/navigation/root/root-stack';
import {screenGroup} from '@/navigation/screen-group';

/**
 * The prop is named `Notifications`, but the onboarding step of that route name belongs to another
 * group.
 */
export const NotificationsSettingsGroup = ({
  Notifications,
}: {
  Notifications: RootNavigator;
}) =>
  screenGroup(Notifications, [
    {
      name: NotificationsSettingsScreens.EMAIL_NOTIFICATIONS,
      title: 'Email Notifications',
    },
    {name: NotificationsSettingsScreens.PUSH_NOTIFICATIONS, title: 'Push Notifications'},
  ]);
