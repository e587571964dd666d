/**
 * Texts under keys, read and written at once. A value that was set is the value that is
 * read from then on, also after a restart; a write is never half done.
 */
export interface KeyValueStore {
  getString(key: string): string | undefined;
  set(key: string, text: string): void;
  delete(key: string): void;
  getAllKeys(): string[];
}

/** The stored values can't be reached at all, so the app runs without them for now. */
export class StorageUnavailable extends Error {}
