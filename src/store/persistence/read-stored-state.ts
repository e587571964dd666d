import type {Transform} from 'redux-persist';
import {noteUnread} from '@/store/persistence/unread';

const asRecord = (value: unknown, what: string): Record<string, unknown> => {
  if (typeof value !== 'object' || value === null || Array.isArray(value)) {
    throw new Error(`${what} is no record`);
  }
  return value as Record<string, unknown>;
};

/**
 * Reads the slices of a stored state, each on its own: one that is damaged, or was sealed on
 * another device, is left out and noted as unread, and the others still load.
 */
export const readStoredState = (
  text: string,
  transform: Transform<unknown, unknown>,
  onError: (error: unknown) => void,
): Record<string, unknown> => {
  const slices = asRecord(JSON.parse(text), 'The stored state');
  const state: Record<string, unknown> = {};
  for (const [name, stored] of Object.entries(slices)) {
    try {
      state[name] = asRecord(transform.out(stored, name, slices), name);
    } catch (error) {
      onError(error);
      noteUnread(name);
    }
  }
  return state;
};
