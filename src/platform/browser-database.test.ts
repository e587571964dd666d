/*
 * Checks that a write is rejected, and doesn't wait forever, when the database closes before its
 * transaction reports an end. Just enough of IndexedDB is faked to open and write.
 */
import {openBrowserDatabase} from '@/platform/browser-database';

/** A database whose transactions never hear of their end, as one that the browser closes. */
class ClosingDatabase extends EventTarget {
  transaction() {
    const store = {put: () => {}, delete: () => {}};
    return {db: this, objectStore: () => store, commit: () => {}};
  }
}

test('a write ends when the browser closes the database under it', async () => {
  const database = new ClosingDatabase();
  const open = () => {
    const request = {result: database, onsuccess: () => {}};
    // Has to come later, because the caller sets onsuccess after open has returned.
    queueMicrotask(() => request.onsuccess());
    return request;
  };
  Object.assign(globalThis, {indexedDB: {open}, IDBKeyRange: {bound: () => {}}});

  const writing = openBrowserDatabase('wallet').write(new Map([['key', 'text']]));
  // Runs after the pending microtasks, by when the write is listening for the close.
  setImmediate(() => database.dispatchEvent(new Event('close')));
  await expect(writing).rejects.toThrow('closed the database');
});
