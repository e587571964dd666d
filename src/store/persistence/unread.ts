import {storage} from '@/platform/storage';

const PREFIX = 'persist:unread:';

let unread: string[] = [];

/** Remembers that something of the stored state couldn't be read, and so isn't in the store. */
export const noteUnread = (what: string): void => {
  unread.push(what);
};

/** What couldn't be read since the last call. */
export const takeUnread = (): string[] => {
  const taken = unread;
  unread = [];
  return taken;
};

/**
 * Copies a stored text to a key of its own, before something else takes its place. These
 * copies are never deleted: a key that no longer opens today may be the only one there is.
 */
export const putAside = (text: string): void => {
  const copies = storage.getAllKeys().filter(key => key.startsWith(PREFIX));
  if (copies.some(key => storage.getString(key) === text)) {
    return;
  }
  storage.set(`${PREFIX}${new Date().toISOString()}:${copies.length}`, text);
};
