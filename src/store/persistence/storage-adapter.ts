import {storage} from '@/platform/storage';

/** The key-value store as the persistence layer wants it: with promises. */
export const persistStorageAdapter = {
  setItem: async (key: string, text: string): Promise<true> => {
    storage.set(key, text);
    return true;
  },
  getItem: async (key: string): Promise<string | undefined> => storage.getString(key),
  removeItem: async (key: string): Promise<void> => storage.delete(key),
};
