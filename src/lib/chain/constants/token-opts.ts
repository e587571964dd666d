export interface TokenOpts {
  readonly name: string;
  readonly symbol: string;
  readonly decimals: number;
  readonly address: string;
}

/** The tokens of one chain by contract address, letter for letter. */
export type TokenTable = Readonly<Record<string, TokenOpts>>;

const tokenTable = (
  ...rows: readonly (readonly [
    address: string,
    symbol: string,
    name: string,
    decimals: number,
  ])[]
): TokenTable =>
  Object.fromEntries(
    rows.map(([address, symbol, name, decimals]) => [
      address,
      {name, symbol, decimals, address},
    ]),
  );

export const ETH_TOKEN_OPTS = tokenTable(
  ['0x4fabb145d64652a948d72533023f6e7a623c7c53', 'BUSD', 'Binance USD Coin', 18],
  ['0xa0b86991c6218b36c1d19d4a2e9eb0ce3606eb48', 'USDC', 'USD Coin', 6],
  ['0x6c3ea9036406852006290770BEdFcAbA0e23A0e8', 'PYUSD', 'PayPal USD', 6],
  ['0x8e870d67f660d95d5be530380d0ec0bd388289e1', 'USDP', 'Paxos Dollar', 18],
  ['0x056fd409e1d7a124bd7017459dfea2f387b6d5cd', 'GUSD', 'Gemini Dollar', 2],
  ['0x6b175474e89094c44da98b954eedeac495271d0f', 'DAI', 'Dai', 18],
  ['0x2260fac5e5542a773aa44fbcfedf7c193bc2c599', 'WBTC', 'Wrapped Bitcoin', 8],
  ['0x95ad61b0a150d79219dcf64e1e6cc01f0b64c4ce', 'SHIB', 'SHIBA INU', 18],
  ['0x1aBaEA1f7C830bD89Acc67eC4af516284b1bC33c', 'EUROC', 'Euro Coin', 6],
  ['0x4d224452801aced8b2f0aebe155379bb5d594381', 'APE', 'ApeCoin', 18],
  ['0x7d1afa7b718fb893db30a3abc0cfc608aacfebb0', 'MATIC', 'Matic Token', 18],
  ['0xdac17f958d2ee523a2206206994597c13d831ec7', 'USDT', 'Tether USD', 6],
);

export const MATIC_TOKEN_OPTS = tokenTable(
  ['0x2791bca1f2de4661ed88a30c99a7a9449aa84174', 'USDC.e', 'USDC.e', 6],
  ['0xdab529f40e671a1d4bf91361c21bf9f0c9712ab7', 'BUSD', 'binance-usd', 18],
  ['0x8f3cf7ad23cd3cadbd9735aff958023239c6a063', 'DAI', '(PoS) Dai Stablecoin', 18],
  ['0x1bfd67037b42cf73acf2047067bd4f2c47d9bfd6', 'WBTC', '(PoS) Wrapped BTC', 8],
  ['0x6f8a06447ff6fcf75d803135a7de15ce88c1d4ec', 'SHIB', 'SHIBA INU (PoS)', 18],
  ['0xb7b31a6bc18e48888545ce79e83e06003be70930', 'APE', 'ApeCoin (PoS)', 18],
  ['0xc2132d05d31c914a87c6611c10748aeb04b58e8f', 'USDT', 'Tether USD', 6],
  ['0x7ceb23fd6bc0add59e62ac25578270cff1b9f619', 'WETH', 'Wrapped Ether', 18],
  ['0x3c499c542cef5e3811e1192ce70d8cc03d5c3359', 'USDC', 'USDC', 6],
);

export const ARB_TOKEN_OPTS = tokenTable(
  ['0xaf88d065e77c8cc2239327c5edb3a432268e5831', 'USDC', 'USD Coin', 6],
  ['0x2f2a2543b76a4166549f7aab2e75bef0aefc5b0f', 'WBTC', 'Wrapped Bitcoin', 8],
  ['0xfd086bc7cd5c481dcc9c85ebe478a1c0b69fcbb9', 'USDT', 'Tether USD', 6],
  ['0x82af49447d8a07e3bd95bd0d56f35241523fbab1', 'WETH', 'Wrapped Ether', 18],
);

export const BASE_TOKEN_OPTS = tokenTable(
  ['0x833589fcd6edb6e08f4c7c32d4f71b54bda02913', 'USDC', 'USD Coin', 6],
  ['0x4200000000000000000000000000000000000006', 'WETH', 'Wrapped Ether', 18],
);

export const OP_TOKEN_OPTS = tokenTable(
  ['0x0b2c639c533813f4aa9d7837caf62653d097ff85', 'USDC', 'USD Coin', 6],
  ['0x68f180fcce6836688e9084f035309e29bf0a2095', 'WBTC', 'Wrapped Bitcoin', 8],
  ['0x94b008aa00579c1307b0ef2c499ad98a8ce58e58', 'USDT', 'Tether USD', 6],
  ['0x4200000000000000000000000000000000000006', 'WETH', 'Wrapped Ether', 18],
);

export const TOKEN_OPTS = {
  ETH_TOKEN_OPTS,
  MATIC_TOKEN_OPTS,
  ARB_TOKEN_OPTS,
  BASE_TOKEN_OPTS,
  OP_TOKEN_OPTS,
};
