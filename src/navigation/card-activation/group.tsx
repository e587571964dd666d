/*
 * Registers the two routes of card activation on the navigator passed in. The completion route has
 * no header, so it gets no title.
 */
import {CardActivationScreens} from '@/navigation/card-activation/screens';
import type {RootNavigator} from '@/navigation/root/root-stack';
import {screenGroup} from '@/navigation/screen-group';

export const CardActivationGroup = ({CardActivation}: {CardActivation: RootNavigator}) =>
  screenGroup(CardActivation, [
    {name: CardActivationScreens.ACTIVATE, title: 'Activate Nexora Card'},
    {name: CardActivationScreens.COMPLETE, options: {headerShown: false}},
  ]);
