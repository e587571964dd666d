/*
 * Turns a failed condition into an InvalidDataError, and narrows types after it.
 */
import {InvalidDataError} from '@/lib/chain/bitcoin/errors';

export const checkData: (isGood: boolean, problem: string) => asserts isGood = (
  isGood,
  problem,
) => {
  if (!isGood) throw new InvalidDataError(problem);
};
