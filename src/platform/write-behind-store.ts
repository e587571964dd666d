import type {KeyValueStore} from '@/platform/key-value-store';

/** What to write under each key, `undefined` to delete it. */
export type Changes = ReadonlyMap<string, string | undefined>;

export interface WriteBehindStore extends KeyValueStore {
  /** Resolves once everything is written. */
  settled(): Promise<void>;
  /** True while the last try to write failed. */
  isFailing(): boolean;
  /** Writes what is new even beside a write under way, whose end the page may not see. */
  hurry(): void;
  /** Writes every value again, for when the stored ones are gone. */
  writeAll(): void;
  /** From now on no write begins. */
  freeze(): void;
}

interface Options {
  values: Map<string, string>;
  /** Writes all changes or none, and in the order of the calls. */
  write: (changes: Changes) => Promise<void>;
  /** Called for the first failure in a row; what wasn't written is tried again. */
  onFailure: (error: unknown) => void;
}

const FIRST_RETRY = 1000;
const LAST_RETRY = 30000;

/**
 * A store that answers from memory at once and writes behind. Every write takes along all
 * that isn't on the disk for sure, in one piece: changes made together arrive together, and
 * after a failure the older texts stay whole until the next try.
 */
export const createWriteBehindStore = ({
  values,
  write,
  onFailure,
}: Options): WriteBehindStore => {
  /** The keys that may not be on the disk as they are here, each with its last change. */
  const unwritten = new Map<string, number>();
  let lastChange = 0;
  let lastTaken = 0;
  let scheduled = false;
  let running = 0;
  let frozen = false;
  let retryDelay = 0;
  let retryTimer: ReturnType<typeof setTimeout> | undefined;
  let onSettled: (() => void)[] = [];

  const settle = () => {
    const callbacks = onSettled;
    onSettled = [];
    for (const callback of callbacks) {
      callback();
    }
  };

  const run = async () => {
    running += 1;
    lastTaken = lastChange;
    const batch = [...unwritten];
    try {
      await write(new Map(batch.map(([key]) => [key, values.get(key)])));
      retryDelay = 0;
      for (const [key, change] of batch) {
        if (unwritten.get(key) === change) {
          unwritten.delete(key);
        }
      }
    } catch (error) {
      if (retryDelay === 0) {
        onFailure(error);
      }
      retryDelay = Math.min(Math.max(FIRST_RETRY, retryDelay * 2), LAST_RETRY);
    }
    running -= 1;
    if (unwritten.size === 0) {
      settle();
    } else if (retryDelay === 0) {
      start();
    } else {
      clearTimeout(retryTimer);
      retryTimer = setTimeout(start, retryDelay);
    }
  };

  const start = () => {
    if (scheduled || running > 0 || frozen || unwritten.size === 0) {
      return;
    }
    clearTimeout(retryTimer);
    scheduled = true;
    queueMicrotask(() => {
      scheduled = false;
      run();
    });
  };

  const markChanged = (key: string) => {
    lastChange += 1;
    unwritten.set(key, lastChange);
  };

  const change = (key: string, text: string | undefined) => {
    if (values.get(key) === text) {
      return;
    }
    if (text === undefined) {
      values.delete(key);
    } else {
      values.set(key, text);
    }
    markChanged(key);
    start();
  };

  return {
    getString: key => values.get(key),
    set: (key, text) => change(key, text),
    delete: key => change(key, undefined),
    getAllKeys: () => [...values.keys()],
    settled: () =>
      new Promise(resolve => {
        onSettled.push(resolve);
        if (unwritten.size === 0) {
          settle();
        }
      }),
    isFailing: () => !frozen && retryDelay > 0,
    hurry: () => {
      if (running > 0 && lastChange > lastTaken && !frozen) {
        run();
      } else {
        start();
      }
    },
    writeAll: () => {
      for (const key of values.keys()) {
        markChanged(key);
      }
      start();
    },
    freeze: () => {
      frozen = true;
      clearTimeout(retryTimer);
    },
  };
};
