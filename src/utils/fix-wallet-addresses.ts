import type {AppDispatch, Effect} from '@/store/effect';
import type {WalletRecord} from '@/store/wallet/types';

interface Options {
  appDispatch: AppDispatch;
  wallets: readonly WalletRecord[];
  /** The wallet store's effect: this file stands above the store and can't import it. */
  createWalletAddress: (request: {
    wallet: WalletRecord;
    newAddress: boolean;
  }) => Effect<Promise<string>>;
}

/**
 * Gives every wallet a receive address that has none. Fails with the first failure, and the
 * other wallets get theirs all the same.
 */
export const fixWalletAddresses = async ({
  appDispatch,
  wallets,
  createWalletAddress,
}: Options): Promise<void> => {
  await Promise.all(
    wallets
      .filter(({receiveAddress}) => !receiveAddress)
      .map(async wallet => {
        wallet.receiveAddress = await appDispatch(
          createWalletAddress({wallet, newAddress: false}),
        );
      }),
  );
};
