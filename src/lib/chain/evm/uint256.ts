import {type AtomicAmount, atomicAmount} from '@/lib/chain/atomic-amount';

const LIMIT = 1n << 256n;

/** The exact amount, if the EVM can count that far. */
export const uint256 = (amount: AtomicAmount): bigint => {
  const number = atomicAmount(amount);
  if (number >= LIMIT) throw new Error(`Expected an amount below 2^256, got ${number}`);
  return number;
};
