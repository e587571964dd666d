/*
 * Registers the first four onboarding steps on the navigator passed in. `noBackButton` goes in as
 * the group's options, so a step added to this list comes under it too.
 */
import {OnboardingScreens} from '@/navigation/onboarding/screens';
import type {RootNavigator} from '@/navigation/root/root-stack';
import {noBackButton, screenGroup} from '@/navigation/screen-group';

export const OnboardingStack = ({Onboarding}: {Onboarding: RootNavigator}) =>
  screenGroup(
    Onboarding,
    [
      {name: OnboardingScreens.ONBOARDING_START},
      {name: OnboardingScreens.NOTIFICATIONS},
      {name: OnboardingScreens.PIN},
      {name: OnboardingScreens.CREATE_KEY},
    ],
    noBackButton,
  );
