import {t} from '@/platform/i18n';
import {showPageNotice} from '@/platform/page-notice';

const NAME = 'nexora-storage';

/** A page that reloads may find its own lock still held for a moment. */
const RELOAD_PATIENCE = 500;
const HAND_OVER_PATIENCE = 5000;
const ASK_AGAIN = 500;

/** Resolves to the lock's release, or to nothing when the lock didn't come in time. */
const requestLock = (patience: number): Promise<(() => void) | undefined> =>
  new Promise(resolve => {
    const untilReleased = () => new Promise<void>(release => resolve(release));
    navigator.locks
      .request(NAME, {signal: AbortSignal.timeout(patience)}, untilReleased)
      .catch(() => resolve(undefined));
  });

const askToUseHere = () =>
  showPageNotice({
    title: t('Nexora is open in another tab'),
    text: t(
      'Your wallet can be used in one tab at a time, so that nothing gets lost. If the other one does not let go, close it.',
    ),
    button: t('Use it here'),
  });

/**
 * Two tabs that each keep the wallet's data in memory would overwrite each other's, and a
 * key made in one of them would be lost. So one tab at a time holds the data, and resolves
 * to what gives them free. Another one asks the user and then that tab, which hears it by
 * `onWanted`. The data are never taken from a tab: what it has not written yet may be a key.
 */
export const takeStorageLock = async (onWanted: () => void): Promise<() => void> => {
  // Missing on pages that come neither from this machine nor over a secure line.
  if (!navigator.locks) {
    return () => {};
  }
  const channel = new BroadcastChannel(NAME);
  let release = await requestLock(RELOAD_PATIENCE);
  while (!release) {
    await askToUseHere();
    // Again and again: another waiting tab may be the one that gets the lock first.
    const ask = () => channel.postMessage('wanted');
    const asking = setInterval(ask, ASK_AGAIN);
    ask();
    release = await requestLock(HAND_OVER_PATIENCE);
    clearInterval(asking);
  }
  channel.onmessage = onWanted;
  return release;
};
