/** What follows the "_" in the key of a token on each chain that has tokens. */
export const suffixChainMap = {
  eth: 'e',
  matic: 'm',
  arb: 'arb',
  base: 'base',
  op: 'op',
} as const;

export type EvmChain = keyof typeof suffixChainMap;
