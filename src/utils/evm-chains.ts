import {suffixChainMap} from '@/constants/chain-suffixes';
import {NexoraSupportedEvmCoins} from '@/constants/supported-currencies';
import {ownValue} from '@/utils/own-value';

/** Chains on top of Ethereum whose own coin is ether. */
export const isL2NoSideChainNetwork = (chain: string): boolean =>
  ['arb', 'base', 'op'].includes(chain.toLowerCase());

/** The coin that pays the fees of an EVM chain. */
export const getEVMFeeCurrency = (chain: string): string =>
  ownValue(NexoraSupportedEvmCoins, chain.toLowerCase())?.feeCurrency ?? 'eth';

/** The chain library's code for the token transactions of a chain. */
export const getQLKChain = (chain: string): string =>
  Object.hasOwn(suffixChainMap, chain.toLowerCase())
    ? `${chain.toUpperCase()}ERC20`
    : 'ETHERC20';
