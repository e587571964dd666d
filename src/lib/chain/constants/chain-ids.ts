/**
 * The chain ids by chain code and network; "mainnet" is another name of "livenet". All test
 * networks of a chain share one.
 */
export const EVM_CHAIN_NETWORK_TO_CHAIN_ID: Readonly<
  Record<string, Readonly<Record<string, number>>>
> = {
  ETH: {mainnet: 1, livenet: 1, testnet: 11155111, regtest: 11155111},
  MATIC: {mainnet: 137, livenet: 137, testnet: 80002, regtest: 80002},
  ARB: {mainnet: 42161, livenet: 42161, testnet: 421614, regtest: 421614},
  BASE: {mainnet: 8453, livenet: 8453, testnet: 84532, regtest: 84532},
  OP: {mainnet: 10, livenet: 10, testnet: 11155420, regtest: 11155420},
};

export const EVM_CHAIN_ID_TO_CHAIN: Readonly<Record<number, string>> = Object.fromEntries(
  Object.entries(EVM_CHAIN_NETWORK_TO_CHAIN_ID).flatMap(([chain, ids]) =>
    Object.values(ids).map(id => [id, chain]),
  ),
);
