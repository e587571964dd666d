import {type EvmChain, suffixChainMap} from '@/constants/chain-suffixes';
import type {TokenOpts} from '@/store/wallet/types';

/** Tokens by contract address, "_" and the suffix of their chain. */
type TokenOptsByAddress = Readonly<Record<string, Readonly<TokenOpts>>>;

type TokenRow = readonly [
  address: string,
  name: string,
  symbol: string,
  decimals: number,
];

const onChain = (chain: EvmChain, rows: readonly TokenRow[]): TokenOptsByAddress =>
  Object.fromEntries(
    rows.map(([address, name, symbol, decimals]) => [
      `${address}_${suffixChainMap[chain]}`,
      {name, symbol, decimals, address},
    ]),
  );

export const NexoraSupportedEthereumTokenOptsByAddress = onChain('eth', [
  ['0xa0b86991c6218b36c1d19d4a2e9eb0ce3606eb48', 'USD Coin', 'usdc', 6],
  ['0x8e870d67f660d95d5be530380d0ec0bd388289e1', 'Paxos Dollar', 'usdp', 18],
  ['0x056fd409e1d7a124bd7017459dfea2f387b6d5cd', 'Gemini Dollar', 'gusd', 2],
  ['0x4fabb145d64652a948d72533023f6e7a623c7c53', 'Binance USD', 'busd', 18],
  ['0x6b175474e89094c44da98b954eedeac495271d0f', 'DAI', 'dai', 18],
  ['0x2260fac5e5542a773aa44fbcfedf7c193bc2c599', 'Wrapped Bitcoin', 'wbtc', 8],
  ['0x95ad61b0a150d79219dcf64e1e6cc01f0b64c4ce', 'Shiba Inu', 'shib', 18],
  ['0x4d224452801aced8b2f0aebe155379bb5d594381', 'ApeCoin', 'ape', 18],
  ['0x1abaea1f7c830bd89acc67ec4af516284b1bc33c', 'Euro Coin', 'euroc', 6],
  ['0x7d1afa7b718fb893db30a3abc0cfc608aacfebb0', 'Matic Token', 'matic', 18],
  ['0x6c3ea9036406852006290770bedfcaba0e23a0e8', 'PayPal USD', 'pyusd', 6],
]);

export const NexoraSupportedMaticTokenOptsByAddress = onChain('matic', [
  ['0x3c499c542cef5e3811e1192ce70d8cc03d5c3359', 'USDC', 'usdc', 6],
  ['0x2791bca1f2de4661ed88a30c99a7a9449aa84174', 'USDC.e', 'usdc.e', 6],
  ['0xdab529f40e671a1d4bf91361c21bf9f0c9712ab7', 'Binance USD', 'busd', 18],
  ['0x8f3cf7ad23cd3cadbd9735aff958023239c6a063', 'DAI', 'dai', 18],
  ['0x1bfd67037b42cf73acf2047067bd4f2c47d9bfd6', 'Wrapped Bitcoin', 'wbtc', 8],
  ['0x7ceb23fd6bc0add59e62ac25578270cff1b9f619', 'Wrapped Ether', 'weth', 18],
  ['0x6f8a06447ff6fcf75d803135a7de15ce88c1d4ec', 'Shiba Inu', 'shib', 18],
  ['0xb7b31a6bc18e48888545ce79e83e06003be70930', 'ApeCoin', 'ape', 18],
]);

export const NexoraSupportedArbTokenOptsByAddress = onChain('arb', [
  ['0xaf88d065e77c8cc2239327c5edb3a432268e5831', 'USDC', 'usdc', 6],
  ['0x2f2a2543b76a4166549f7aab2e75bef0aefc5b0f', 'Wrapped Bitcoin', 'wbtc', 8],
  ['0xfd086bc7cd5c481dcc9c85ebe478a1c0b69fcbb9', 'USDT', 'usdt', 6],
  ['0x82af49447d8a07e3bd95bd0d56f35241523fbab1', 'Wrapped Ether', 'weth', 18],
]);

export const NexoraSupportedBaseTokenOptsByAddress = onChain('base', [
  ['0x833589fcd6edb6e08f4c7c32d4f71b54bda02913', 'USDC', 'usdc', 6],
  ['0x4200000000000000000000000000000000000006', 'Wrapped Ether', 'weth', 18],
]);

export const NexoraSupportedOpTokenOptsByAddress = onChain('op', [
  ['0x0b2c639c533813f4aa9d7837caf62653d097ff85', 'USDC', 'usdc', 6],
  ['0x68f180fcce6836688e9084f035309e29bf0a2095', 'Wrapped Bitcoin', 'wbtc', 8],
  ['0x94b008aa00579c1307b0ef2c499ad98a8ce58e58', 'USDT', 'usdt', 6],
  ['0x4200000000000000000000000000000000000006', 'Wrapped Ether', 'weth', 18],
]);

export const NexoraSupportedTokenOptsByAddress: TokenOptsByAddress = {
  ...NexoraSupportedEthereumTokenOptsByAddress,
  ...NexoraSupportedMaticTokenOptsByAddress,
  ...NexoraSupportedBaseTokenOptsByAddress,
  ...NexoraSupportedOpTokenOptsByAddress,
  ...NexoraSupportedArbTokenOptsByAddress,
};

export const findTokenOptions = (
  symbol: string,
  chain: EvmChain,
): Readonly<TokenOpts> => {
  const found = Object.entries(NexoraSupportedTokenOptsByAddress).find(
    ([key, token]) =>
      token.symbol === symbol && key === `${token.address}_${suffixChainMap[chain]}`,
  );
  if (!found) throw new Error(`Expected a supported token, got ${symbol} on ${chain}`);
  return found[1];
};
