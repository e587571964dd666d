/** A whole number of a coin's smallest units, as callers have it. */
export type AtomicAmount = bigint | number | string;

/**
 * The exact value as digits × 10^exponent. A number stands for its shortest text, which is what
 * JSON holds and the screen shows: 1e23 is a round sum, though the nearest double lies a little
 * below.
 */
export const exactValue = (value: AtomicAmount): {digits: bigint; exponent: number} => {
  const text = String(value);
  const plain = /^-?\d+$/.test(text) ? text : String(Number(text));
  const [mantissa = '', exponent = '0'] = plain.split('e');
  const [whole = '', fraction = ''] = mantissa.split('.');
  return {digits: BigInt(whole + fraction), exponent: Number(exponent) - fraction.length};
};

/** The exact amount. A fraction, a sign or anything that is no number is a caller's mistake. */
export const atomicAmount = (amount: AtomicAmount): bigint => {
  if (typeof amount === 'bigint' && amount >= 0n) return amount;
  if (typeof amount === 'string' && /^\d+$/.test(amount)) return BigInt(amount);
  if (typeof amount === 'number' && Number.isInteger(amount) && amount >= 0) {
    const {digits, exponent} = exactValue(amount);
    return digits * 10n ** BigInt(exponent);
  }
  throw new Error(
    `Expected an amount as a whole number of atomic units, got "${amount}"`,
  );
};
