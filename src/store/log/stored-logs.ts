import {storage} from '@/platform/storage';
import type {LogEntry} from '@/store/log/types';

const KEY = 'persist:logs';
const DAYS_KEPT = 7;

const parseEntries = (text: string): LogEntry[] => {
  const entries: unknown = JSON.parse(text);
  if (!Array.isArray(entries)) throw new Error(`${KEY} holds no list`);
  return entries;
};

/** Adds an entry to those that outlive a restart. A damaged list is left as it is. */
export const appendStoredLog = (entry: LogEntry) => {
  try {
    const entries = parseEntries(storage.getString(KEY) || '[]');
    storage.set(KEY, JSON.stringify([...entries, entry]));
  } catch {
    // The log must not fail its caller, and the entry is still in memory.
  }
};

/** Forgets stored entries older than a week. A damaged list is left as it is. */
export const trimStoredLogs = () => {
  try {
    const text = storage.getString(KEY);
    if (!text) return;
    const cutoff = new Date();
    cutoff.setDate(cutoff.getDate() - DAYS_KEPT);
    const entries = text === 'null' ? [] : parseEntries(text);
    const recent = entries.filter(({timestamp}) => new Date(timestamp) > cutoff);
    storage.set(KEY, JSON.stringify(recent));
  } catch {
    // As above: only old log lines are at stake.
  }
};
