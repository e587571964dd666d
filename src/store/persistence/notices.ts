/*
 * Builds the notices for trouble with the saved state. All go through one helper that makes a
 * bottom-notification action, and nothing shows until the caller dispatches it. The texts are
 * translated at each call, not at import.
 */
import {t} from '@/platform/i18n';
import {showBottomNotificationModal} from '@/store/app/actions';
import type {BottomNotificationConfig} from '@/store/app/types';

/**
 * With backdrop dismissal off, the notice waits for its button, whose own action has nothing
 * further to do.
 */
const notice = (type: 'warning' | 'error', title: string, message: string) =>
  showBottomNotificationModal({
    type,
    title,
    message,
    enableBackdropDismiss: false,
    actions: [{text: t('Got It'), primary: true, action: () => {}}],
  } satisfies BottomNotificationConfig);

export const unreadStateNotice = () =>
  notice(
    'warning',
    t('Some of your data could not be read'),
    t(
      'Nexora kept a copy of it on this device and deleted nothing. If a key or wallet is missing, import it again with its recovery phrase.',
    ),
  );

/**
 * The promise to go on trying rests on the sealed storage, which repeats a failed write after 5000
 * ms.
 */
export const failedSaveNotice = () =>
  notice(
    'error',
    t('Your latest changes are not saved yet'),
    t('Keep Nexora open: it goes on trying. If this device is full, free some space.'),
  );

/** Whoever makes a key now must know that it ends with this run. */
export const noStorageNotice = () =>
  notice(
    'error',
    t('Nexora cannot open its storage'),
    t(
      'Your keys and wallets do not show, and what you do now will not be kept. Start your browser again, and leave its private mode if you are in it.',
    ),
  );
