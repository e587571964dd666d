/**
 * Writes errors as their messages and big integers as digits. It looks at the value itself,
 * not at its own JSON form: that of a failed request lists the headers and the body.
 */
function plainValue(this: Record<string, unknown>, key: string, value: unknown): unknown {
  const original = this[key];
  if (original instanceof Error) return original.message;
  return typeof original === 'bigint' ? String(original) : value;
}

/** What is logged and shown of anything that was thrown: an error's message, else its JSON. */
export const getErrorString = (thrown: unknown): string => {
  if (thrown instanceof Error) return String(thrown.message);
  try {
    return JSON.stringify(thrown, plainValue) ?? 'Unknown error';
  } catch {
    return Object.prototype.toString.call(thrown);
  }
};
