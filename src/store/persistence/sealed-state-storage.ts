import {storage} from '@/platform/storage';
import {persistStorageAdapter} from '@/store/persistence/storage-adapter';
import {putAside} from '@/store/persistence/unread';

type SealedSlices = Record<string, string>;

const RETRY_DELAY = 5000;

const sameSlices = (a: SealedSlices, b: SealedSlices) =>
  Object.keys(a).length === Object.keys(b).length &&
  Object.keys(a).every(key => a[key] === b[key]);

/**
 * Keeps the sealed slices as one text under one key, so that a save is there whole or not
 * at all. Writes nothing when no slice changed, and tries again after a failure, of which
 * `onFailure` hears the first in a row.
 */
export const createSealedStateStorage = (onFailure: (error: unknown) => void) => {
  let written: SealedSlices = {};
  let known: string | undefined;
  let isFailing = false;
  let retryTimer: ReturnType<typeof setTimeout> | undefined;

  const write = (key: string, slices: SealedSlices) => {
    const replaced = storage.getString(key);
    if (replaced && replaced !== known) {
      putAside(replaced);
    }
    const text = JSON.stringify(slices);
    storage.set(key, text);
    known = text;
    written = slices;
  };

  const setItem = async (key: string, slices: SealedSlices): Promise<void> => {
    clearTimeout(retryTimer);
    if (sameSlices(slices, written)) {
      return;
    }
    // The persistence layer goes on filling its own record, slice by slice.
    const whole = {...slices};
    try {
      write(key, whole);
      isFailing = false;
    } catch (error) {
      retryTimer = setTimeout(() => setItem(key, whole), RETRY_DELAY);
      if (!isFailing) {
        isFailing = true;
        onFailure(error);
      }
    }
  };

  return {
    getItem: persistStorageAdapter.getItem,
    setItem,
    removeItem: persistStorageAdapter.removeItem,
    /**
     * Says that all of this text is in the store now. Any other text, unless it was written
     * here, is put aside before a save takes its place.
     */
    markRead: (text: string) => {
      known = text;
    },
  };
};
