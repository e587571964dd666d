/** "mainnet" is another name of "livenet", and all test networks of a chain share one id. */
const networks = (main: number, test: number): Readonly<Record<string, number>> => ({
  mainnet: main,
  livenet: main,
  testnet: test,
  regtest: test,
});

/** The chain ids by chain code and network. */
export const EVM_CHAIN_NETWORK_TO_CHAIN_ID: Readonly<
  Record<string, Readonly<Record<string, number>>>
> = {
  ETH: networks(1, 11155111),
  MATIC: networks(137, 80002),
  ARB: networks(42161, 421614),
  BASE: networks(8453, 84532),
  OP: networks(10, 11155420),
};

export const EVM_CHAIN_ID_TO_CHAIN: Readonly<Record<number, string>> = Object.fromEntries(
  Object.entries(EVM_CHAIN_NETWORK_TO_CHAIN_ID).flatMap(([chain, ids]) =>
    Object.values(ids).map(id => [id, chain]),
  ),
);
