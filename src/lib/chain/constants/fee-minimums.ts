/** The least priority fee per gas unit that an EVM chain takes, in wei, by chain code. */
export const FEE_MINIMUMS: Readonly<Record<string, {readonly priority: bigint}>> = {
  ETH: {priority: 1n},
  MATIC: {priority: 30_000_000_000n},
  OP: {priority: 1n},
  ARB: {priority: 0n},
  BASE: {priority: 1n},
};
