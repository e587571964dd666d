/** A whole number of a coin's smallest units, as callers have it. */
export type AtomicAmount = bigint | number | string;

/** The exact amount. A fraction, a sign or anything that is no number is a caller's mistake. */
export const atomicAmount = (amount: AtomicAmount): bigint => {
  if (typeof amount === 'bigint' && amount >= 0n) return amount;
  if (typeof amount === 'string' && /^\d+$/.test(amount)) return BigInt(amount);
  if (typeof amount === 'number' && Number.isInteger(amount) && amount >= 0) {
    return BigInt(amount);
  }
  throw new Error(
    `Expected an amount as a whole number of atomic units, got "${amount}"`,
  );
};
