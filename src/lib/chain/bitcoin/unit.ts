/** By how many decimal places each unit stands above the atomic one; the same for all four coins. */
const PLACES = {coin: 8, thousandth: 5, bit: 2, atomic: 0} as const;

export type UnitName = keyof typeof PLACES;

/** An amount that can be read and written in any unit, always exactly. */
export class Unit {
  readonly atomic: bigint;

  /** A text may have decimals, as long as they come to whole atomic units. */
  constructor(amount: string | bigint, unit: UnitName) {
    const places = PLACES[unit];
    const [, whole = '', decimals = ''] = /^(\d*)(?:\.(\d*))?$/.exec(`${amount}`) ?? [];
    // Further decimals say nothing as long as they are zeros.
    if (whole + decimals === '' || /[^0]/.test(decimals.slice(places))) {
      throw new Error(
        `Expected an amount with at most ${places} decimals (${unit}), got "${amount}"`,
      );
    }
    this.atomic = BigInt(whole + decimals.slice(0, places).padEnd(places, '0'));
  }

  /** The shortest decimal text. */
  to(unit: UnitName): string {
    const places = PLACES[unit];
    const digits = `${this.atomic}`.padStart(places + 1, '0');
    const whole = digits.slice(0, digits.length - places);
    const fraction = digits.slice(digits.length - places).replace(/0+$/, '');
    return fraction ? `${whole}.${fraction}` : whole;
  }
}
