/** Levels from here on are hardened: only the private key leads to them. */
export const HARDENED = 0x8000_0000;

/**
 * The levels of a path such as "m/44'/0'/0'", counted from the key it starts at. A single
 * level may also be given as a number.
 */
export const pathLevels = (path: string | number): number[] => {
  const [start, ...levels] =
    typeof path === 'number' ? ['m', `${path}`] : path.split('/');
  const numbers = levels.map(level => {
    const [, digits, hardened] = /^(\d+)('?)$/.exec(level) ?? [];
    const index = Number(digits);
    // A level given as a number may be hardened by its value alone.
    const limit = typeof path === 'number' ? 2 * HARDENED : HARDENED;
    return index < limit ? index + (hardened ? HARDENED : 0) : Number.NaN;
  });
  if (start !== 'm' || numbers.some(Number.isNaN)) {
    throw new Error(`"${path}" is no derivation path; expected one such as m/44'/0'/0'`);
  }
  return numbers;
};
