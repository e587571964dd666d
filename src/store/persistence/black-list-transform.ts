import type {Transform} from 'redux-persist';

/** Leaves out the fields of a slice that are never saved; they start anew each time. */
export const createBlackListTransform = (
  blackLists: Readonly<Record<string, readonly string[]>>,
): Transform<unknown, unknown> => ({
  in: (slice, key) => {
    const fields = blackLists[String(key)] ?? [];
    if (fields.length === 0) {
      return slice;
    }
    const cleared = Object.fromEntries(fields.map(field => [field, undefined]));
    return {...(slice as object), ...cleared};
  },
  out: slice => slice,
});
