import type {Changes} from '@/platform/write-behind-store';
import {sleep} from '@/utils/sleep';

/** Texts under keys in a database of the browser. */
export interface BrowserDatabase {
  readAll(): Promise<Map<string, string>>;
  /** All changes reach the disk, or none does. */
  write(changes: Changes): Promise<void>;
}

const TEXTS = 'texts';

const REOPEN_PAUSES = [0, 100, 1000, 5000];

/**
 * A text is kept in pieces, under its key and their places in it. The browser takes small
 * values over at once. Large ones it fetches from the page later, so those written at the
 * end of a page would be lost.
 */
const PIECE_LENGTH = 30_000;
type PieceKey = [key: string, place: number];

const piecesOf = (text: string | undefined): [place: number, piece: string][] =>
  text === undefined
    ? []
    : Array.from({length: Math.floor(text.length / PIECE_LENGTH) + 1}, (_, place) => [
        place,
        text.slice(place * PIECE_LENGTH, (place + 1) * PIECE_LENGTH),
      ]);

const connect = (name: string): Promise<{database: IDBDatabase; isNew: boolean}> =>
  new Promise((resolve, reject) => {
    const request = indexedDB.open(name, 1);
    let isNew = false;
    request.onupgradeneeded = () => {
      request.result.createObjectStore(TEXTS);
      isNew = true;
    };
    request.onsuccess = () => resolve({database: request.result, isNew});
    request.onerror = () => reject(request.error);
  });

const finished = async (transaction: IDBTransaction): Promise<void> => {
  const listening = new AbortController();
  try {
    await new Promise<void>((resolve, reject) => {
      transaction.oncomplete = () => resolve();
      transaction.onabort = () =>
        reject(transaction.error ?? new Error('The browser broke off the write'));
      // Then the transaction itself may never hear of its end.
      const onClose = () => reject(new Error('The browser closed the database'));
      transaction.db.addEventListener('close', onClose, {signal: listening.signal});
    });
  } finally {
    listening.abort();
  }
};

/**
 * `onDeleted` runs when the browser has deleted the database while it was in use, before
 * anything goes into the new one.
 */
export const openBrowserDatabase = (
  name: string,
  onDeleted?: () => Promise<void>,
): BrowserDatabase => {
  let connection: Promise<IDBDatabase> | undefined;
  let wasInUse = false;
  let wasDeleted = false;

  const forget = () => {
    connection = undefined;
  };

  /**
   * The browser may close a database at any time, for one because it deletes it. What was
   * written a moment before is then gone too, so this can't wait for the next change.
   */
  const reopen = async () => {
    forget();
    for (const pause of REOPEN_PAUSES) {
      await sleep(pause);
      try {
        await begin('readonly');
        return;
      } catch {
        // It isn't over yet. In the end the next write tries, and tells the user if it fails.
      }
    }
  };

  const open = async () => {
    const {database, isNew} = await connect(name);
    database.onclose = reopen;
    // Somebody wants it deleted. Better now than unseen, at the end of the page.
    database.onversionchange = () => {
      database.close();
      reopen();
    };
    wasDeleted ||= isNew && wasInUse;
    if (wasDeleted) {
      await onDeleted?.();
      wasDeleted = false;
    }
    wasInUse = true;
    return database;
  };

  const begin = async (mode: IDBTransactionMode) => {
    connection ??= open();
    try {
      // "strict": what is reported as written also survives a power cut.
      return (await connection).transaction(TEXTS, mode, {durability: 'strict'});
    } catch (error) {
      forget();
      throw error;
    }
  };

  return {
    async readAll() {
      const transaction = await begin('readonly');
      const keys = transaction.objectStore(TEXTS).getAllKeys();
      const pieces = transaction.objectStore(TEXTS).getAll();
      await finished(transaction);
      const texts = new Map<string, string>();
      for (const [at, [key]] of (keys.result as PieceKey[]).entries()) {
        texts.set(key, (texts.get(key) ?? '') + pieces.result[at]);
      }
      return texts;
    },
    async write(changes) {
      const transaction = await begin('readwrite');
      const done = finished(transaction);
      try {
        const store = transaction.objectStore(TEXTS);
        for (const [key, text] of changes) {
          store.delete(IDBKeyRange.bound([key], [key, []]));
          for (const [place, piece] of piecesOf(text)) {
            store.put(piece, [key, place]);
          }
        }
        transaction.commit();
      } catch (error) {
        // Without this the browser would keep the changes made so far.
        done.catch(() => {});
        transaction.abort();
        throw error;
      }
      await done;
    },
  };
};
