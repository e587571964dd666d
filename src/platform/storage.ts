import {openBrowserDatabase} from '@/platform/browser-database';
import {loadDeviceId, saveDeviceId} from '@/platform/device-id';
import {t} from '@/platform/i18n';
import {type KeyValueStore, StorageUnavailable} from '@/platform/key-value-store';
import {showPageNotice} from '@/platform/page-notice';
import {takeStorageLock} from '@/platform/storage-lock';
import {
  createWriteBehindStore,
  type WriteBehindStore,
} from '@/platform/write-behind-store';

type FailureListener = (error: unknown) => void;

const leavingListeners: (() => void)[] = [];
const failureListeners: FailureListener[] = [];

const onFailure: FailureListener = error => {
  for (const listener of failureListeners) {
    listener(error);
  }
};

// Until a browser's database is open, and where there is none, the values live in memory.
let store: WriteBehindStore = createWriteBehindStore({
  values: new Map(),
  write: async () => {},
  onFailure,
});

let releaseLock = () => {};

/** The app's one key-value store. */
export const storage: KeyValueStore = {
  getString: key => store.getString(key),
  set: (key, text) => store.set(key, text),
  delete: key => store.delete(key),
  getAllKeys: () => store.getAllKeys(),
};

/** Calls back when the app may end at any moment: the last chance to set what is unsaved. */
export const onLeaving = (listener: () => void): void => {
  leavingListeners.push(listener);
};

/** True while the app is out of sight: it may end at any moment, and timers hardly run. */
export const isLeaving = (): boolean => document.visibilityState === 'hidden';

/** Calls back when what was set can't be written. It stays waiting and is tried again. */
export const onWriteFailure = (listener: FailureListener): void => {
  failureListeners.push(listener);
};

const leave = () => {
  for (const listener of leavingListeners) {
    listener();
  }
  store.hurry();
};

/** Gives the data to another tab once they are all written. This one then waits for them. */
const handOver = async () => {
  leave();
  await store.settled();
  location.reload();
};

/** Whoever clears the browser's data may not know that the wallet goes with them. */
const saveAgain = async () => {
  await showPageNotice({
    title: t('Your browser has deleted the data of Nexora'),
    text: t(
      'Your wallet is now in this tab only and ends with it. Save it again, or close the tab if you want it gone.',
    ),
    button: t('Save it again'),
  });
  await saveDeviceId();
  store.writeAll();
};

const open = async () => {
  releaseLock = await takeStorageLock(handOver);
  const database = openBrowserDatabase('nexora', saveAgain);
  try {
    await loadDeviceId();
    const values = await database.readAll();
    store = createWriteBehindStore({values, write: database.write, onFailure});
    // Asks the browser not to throw the data away when the disk gets full.
    navigator.storage?.persist?.().catch(() => {});
  } catch (error) {
    // The app starts all the same, but nothing may be written over what can't be read. The
    // first save tells the user.
    const write = () => Promise.reject(new StorageUnavailable(String(error)));
    store = createWriteBehindStore({values: new Map(), write, onFailure});
    releaseLock();
  }
};

/** Calls back once every stored value can be read at once. */
export const openStorage = (ready: () => void): void => {
  window.addEventListener('pagehide', ({persisted}) => {
    leave();
    // The browser keeps the page for the way back. Until then the data are free for others,
    // and after it they must be read anew.
    if (persisted) {
      store.freeze();
      releaseLock();
    }
  });
  window.addEventListener('pageshow', ({persisted}) => {
    if (persisted) {
      location.reload();
    }
  });
  document.addEventListener('visibilitychange', () => {
    if (isLeaving()) {
      leave();
    }
  });
  window.addEventListener('beforeunload', event => {
    // Makes the browser ask whether to leave, because something would be lost.
    if (store.isFailing()) {
      event.preventDefault();
    }
  });
  // In a task of its own, so that an error of the app's start is reported as one.
  open().then(() => setTimeout(ready));
};
