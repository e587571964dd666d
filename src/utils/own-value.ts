/**
 * The value that a table itself holds under a key. A name such as "constructor", which every
 * object knows, finds nothing.
 */
export const ownValue = <Value>(
  table: Readonly<Record<string, Value>>,
  key: string,
): Value | undefined => (Object.hasOwn(table, key) ? table[key] : undefined);
