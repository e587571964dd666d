/*
 * Registers the routes for pairing, profile, receiving and two-factor setup on the navigator
 * passed in.
 */
import {NexoraIdScreens} from '@/navigation/nexora-id/screens';
import type {RootNavigator} from '@/navigation/root/root-stack';
import {noBackButton, screenGroup} from '@/navigation/screen-group';

/**
 * `noBackButton` is set on `TWO_FACTOR_ENABLED` alone, while the onboarding group passes it for
 * all of its screens.
 */
export const NexoraIdGroup = ({NexoraId}: {NexoraId: RootNavigator}) =>
  screenGroup(NexoraId, [
    {name: NexoraIdScreens.PAIRING, title: 'Pairing...'},
    {name: NexoraIdScreens.PROFILE},
    {name: NexoraIdScreens.RECEIVE_SETTINGS, title: 'Receive Settings'},
    {name: NexoraIdScreens.RECEIVING_ENABLED},
    {name: NexoraIdScreens.ENABLE_TWO_FACTOR},
    {name: NexoraIdScreens.TWO_FACTOR_ENABLED, options: noBackButton},
  ]);
