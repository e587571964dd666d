/** Levels from here on are hardened: only the private key leads to them. */
export const HARDENED = 0x8000_0000;

/** The levels of a path such as "m/44'/0'/0'", counted from the key it starts at. */
export const pathLevels = (path: string): number[] => {
  const [start, ...levels] = path.split('/');
  const numbers = levels.map(level => {
    const [, digits, hardened] = /^(\d+)('?)$/.exec(level) ?? [];
    const index = Number(digits);
    return index < HARDENED ? index + (hardened ? HARDENED : 0) : Number.NaN;
  });
  if (start !== 'm' || numbers.some(Number.isNaN)) {
    throw new Error(`"${path}" is no derivation path; expected one such as m/44'/0'/0'`);
  }
  return numbers;
};
