/*
 * Registers the intro's routes on the navigator passed in. The hidden header is given once for the
 * group, not screen by screen.
 */
import {IntroScreens} from '@/navigation/intro/screens';
import type {RootNavigator} from '@/navigation/root/root-stack';
import {screenGroup} from '@/navigation/screen-group';

export const IntroStack = ({Intro}: {Intro: RootNavigator}) =>
  screenGroup(
    Intro,
    [
      {name: IntroScreens.START},
      {name: IntroScreens.WHATS_NEW},
      {name: IntroScreens.CUSTOMIZE_HOME},
      {name: IntroScreens.SHOP},
    ],
    {headerShown: false},
  );
