/*
 * Registers the sign-in and account screens with their titles on the navigator passed in as Auth.
 * Two of them share the title "Check Your Inbox", so only the name tells them apart.
 */
import {AuthScreens} from '@/navigation/auth/screens';
import type {RootNavigator} from '@/navigation/root/root-stack';
import {screenGroup} from '@/navigation/screen-group';

export const AuthGroup = ({Auth}: {Auth: RootNavigator}) =>
  screenGroup(Auth, [
    {name: AuthScreens.LOGIN, title: 'Welcome Back!'},
    {name: AuthScreens.CREATE_ACCOUNT, title: 'Create Account'},
    {name: AuthScreens.VERIFY_EMAIL, title: 'Check Your Inbox'},
    {name: AuthScreens.TWO_FACTOR_AUTH, title: '2-Step Verification'},
    {name: AuthScreens.TWO_FACTOR_PAIR, title: 'Additional Verification'},
    {name: AuthScreens.EMAIL_AUTH, title: 'Check Your Inbox'},
    {name: AuthScreens.FORGOT_PASSWORD, title: 'Reset Password'},
  ]);
