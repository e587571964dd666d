/*
 * Turns atomic units into grouped decimal text. A floating-point quotient serves only to catch
 * input that is not finite; the shown digits come from bigint arithmetic, so large amounts lose
 * nothing.
 */
import {type AtomicAmount, exactValue} from '@/lib/chain/atomic-amount';
import type {Unit} from '@/lib/chain/constants/units';

export interface AmountFormat {
  /** Atomic units in a whole one. */
  toSatoshis: number | undefined;
  fullPrecision?: boolean;
  decimals: Pick<Unit, 'full' | 'short'>;
  thousandsSeparator?: string;
  decimalSeparator?: string;
}

const powerOfTen = (exponent: number) => 10n ** BigInt(Math.max(exponent, 0));

/** An amount of atomic units as text in whole ones. Decimals are cut off, never rounded. */
export const transformAmount = (
  atomicAmount: AtomicAmount,
  {
    toSatoshis = Number.NaN,
    fullPrecision = false,
    decimals,
    thousandsSeparator = ',',
    decimalSeparator = '.',
  }: AmountFormat,
): string => {
  const roughly = Number(atomicAmount) / toSatoshis;
  // Must come before the bigint division, which throws on a zero unit.
  if (!Number.isFinite(roughly)) return String(roughly);

  const {maxDecimals, minDecimals} = fullPrecision ? decimals.full : decimals.short;
  const amount = exactValue(atomicAmount);
  const unit = exactValue(toSatoshis);
  // With 199999999 over 100000000, exponents 0 and six decimals, shift is 6 and the quotient
  // 1999999, shown as 1.999999. A negative shift scales the divisor instead, as a bigint has no
  // negative powers.
  const shift = maxDecimals + amount.exponent - unit.exponent;
  const shown = (amount.digits * powerOfTen(shift)) / (unit.digits * powerOfTen(-shift));

  // Padding keeps a digit before the point: 1 with 8 decimals becomes 000000001.
  const digits = String(shown < 0n ? -shown : shown).padStart(maxDecimals + 1, '0');
  const point = digits.length - maxDecimals;
  const whole = digits.slice(0, point).replace(/\B(?=(\d{3})+$)/g, thousandsSeparator);
  const signed = shown < 0n ? `-${whole}` : whole;
  if (maxDecimals === 0) return signed;

  const fraction = digits.slice(point);
  // Only zeros past the minimum go: 000100 with a minimum of 2 leaves 0001.
  const beyondMinimum = fraction.slice(minDecimals).replace(/0+$/, '');
  return signed + decimalSeparator + fraction.slice(0, minDecimals) + beyondMinimum;
};
