import {
  closeSync,
  fsyncSync,
  mkdirSync,
  openSync,
  readFileSync,
  renameSync,
  writeFileSync,
} from 'node:fs';
import {dirname} from 'node:path';

/**
 * One server's part of the state: change `value` in place or replace it, then `save()`.
 * A reset replaces it too, so read it anew each time.
 */
export interface StatePart<T> {
  value: T;
  save: () => void;
}

export interface StateFile {
  /** `read` turns what was saved into the part's state, and nothing into a fresh one. */
  part: <T>(name: string, read: (saved: unknown) => T) => StatePart<T>;
  reset: () => void;
  /** Writes what is still unsaved; what comes later is lost. */
  close: () => void;
}

/** Changes that come within this time are written together. */
const SAVE_DELAY_MS = 100;

const warn = (message: string) => process.stderr.write(`${message}\n`);

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const parse = (text: string) => {
  try {
    const state: unknown = JSON.parse(text);
    return isRecord(state) ? state : undefined;
  } catch {
    return undefined;
  }
};

const load = (file: string): Record<string, unknown> => {
  let text: string;
  try {
    text = readFileSync(file, 'utf8');
  } catch (error) {
    if (isRecord(error) && error.code === 'ENOENT') return {};
    // Unreadable is not empty: starting afresh would write over what is there.
    throw error;
  }
  const state = parse(text);
  if (state) return state;
  const aside = `${file}.damaged-${Date.now()}`;
  renameSync(file, aside);
  warn(`The sandbox's state was damaged. It is now in ${aside}, and a new one begins.`);
  return {};
};

/** The old text stays whole until the new one is safely on the disk. */
const write = (file: string, text: string) => {
  mkdirSync(dirname(file), {recursive: true});
  const unfinished = `${file}.new`;
  const handle = openSync(unfinished, 'w');
  try {
    writeFileSync(handle, text);
    fsyncSync(handle);
  } finally {
    closeSync(handle);
  }
  renameSync(unfinished, file);
};

/** All servers' state in one file. Without a file it lasts as long as the process. */
export const openStateFile = (file?: string): StateFile => {
  // Parts that no server asks for are kept: they may belong to another version.
  let saved = file ? load(file) : {};
  const parts = new Map<
    string,
    {part: StatePart<unknown>; read: (saved: unknown) => unknown}
  >();
  let timer: NodeJS.Timeout | undefined;
  let unsaved = false;
  let closed = false;

  const writeNow = () => {
    if (!file || !unsaved) return;
    const current = [...parts].map(([name, {part}]) => [name, part.value]);
    write(file, JSON.stringify({...saved, ...Object.fromEntries(current)}));
    unsaved = false;
  };

  const save = () => {
    // By now another sandbox may have the file.
    if (closed) return;
    unsaved = true;
    timer ??= setTimeout(() => {
      timer = undefined;
      try {
        writeNow();
      } catch (error) {
        warn(`The sandbox can't save its state; the next change tries again. ${error}`);
      }
    }, SAVE_DELAY_MS);
  };

  return {
    part: (name, read) => {
      if (parts.has(name)) throw new Error(`Two parts of the state are called ${name}`);
      const part = {value: read(saved[name]), save};
      parts.set(name, {part, read});
      return part;
    },
    reset: () => {
      saved = {};
      for (const {part, read} of parts.values()) part.value = read(undefined);
      save();
    },
    close: () => {
      closed = true;
      clearTimeout(timer);
      writeNow();
    },
  };
};
