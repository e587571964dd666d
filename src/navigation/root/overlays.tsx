/*
 * Keeps the components that are drawn on top of the navigator in one list and renders them as
 * siblings in that order. A later sibling is painted over an earlier one, so the place of a new
 * entry decides what it covers.
 */
import type {ComponentType} from 'react';
import {BlurContainer} from '@/components/blur-container';
import {BottomNotification} from '@/components/bottom-notification';
import {DecryptEnterPasswordModal} from '@/components/decrypt-enter-password-modal';
import {OnGoingProcessModal} from '@/components/on-going-process-modal';
import {BiometricModal} from '@/navigation/root/biometric-modal';
import {InAppMessage} from '@/navigation/root/in-app-message';
import {InAppNotification} from '@/navigation/root/in-app-notification';
import {PinModal} from '@/navigation/root/pin-modal';

/** What may lie over all screens, from the lowest to the highest: the locks hide the rest. */
const overlays: [name: string, Overlay: ComponentType][] = [
  ['OnGoingProcessModal', OnGoingProcessModal],
  ['InAppNotification', InAppNotification],
  ['InAppMessage', InAppMessage],
  ['BottomNotification', BottomNotification],
  ['DecryptEnterPasswordModal', DecryptEnterPasswordModal],
  ['BlurContainer', BlurContainer],
  ['PinModal', PinModal],
  ['BiometricModal', BiometricModal],
];

/**
 * All overlays are mounted together, and each decides by itself whether to show anything. The name
 * serves as the React key, so no two entries may share one.
 */
export const Overlays = () => overlays.map(([name, Overlay]) => <Overlay key={name} />);
