import {bitcoin, bitcoinCash, type Coin} from '@/lib/chain/bitcoin/coins';
import {DuplicateInstanceError} from '@/lib/chain/bitcoin/errors';

/** Throws if a version of the coin's library is loaded already. */
export const createVersionGuard = (coin: Coin) => {
  const {packageName} = coin;
  // The message for Bitcoin Cash names the package of Bitcoin as the one to require.
  const required = coin === bitcoinCash ? bitcoin.packageName : packageName;
  return (loadedVersion: unknown): void => {
    if (loadedVersion === undefined) return;
    throw new DuplicateInstanceError(
      `More than one instance of ${packageName} found. Please make sure to require ${required} and check that submodules do not also include their own ${required} dependency.`,
    );
  };
};
