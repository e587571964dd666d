/*
 * Checks that only wallets without a receive address are given one, and that a failure reaches the
 * caller without keeping the wallets after it from getting theirs.
 */
import type {AppDispatch} from '@/store/effect';
import type {WalletRecord} from '@/store/wallet/types';
import {fixWalletAddresses} from '@/utils/fix-wallet-addresses';

const appDispatch: AppDispatch = (effect: unknown) =>
  typeof effect === 'function' ? effect() : effect;

/**
 * The round trip through JSON drops an undefined receiveAddress, so such a wallet lacks the field
 * altogether.
 */
const walletWith = (id: string, receiveAddress?: string): WalletRecord =>
  JSON.parse(JSON.stringify({id, receiveAddress}));

test('wallets without an address get one, also when another wallet fails', async () => {
  const failure = {type: 'GENERAL_ERROR'};
  const wallets = [walletWith('a', 'old'), walletWith('b'), walletWith('c')];
  const asked: string[] = [];

  const fixing = fixWalletAddresses({
    appDispatch,
    wallets,
    createWalletAddress:
      ({wallet: {id}, newAddress}) =>
      async () => {
        asked.push(`${id} ${newAddress}`);
        if (id === 'b') throw failure;
        return `new ${id}`;
      },
  });

  await expect(fixing).rejects.toBe(failure);
  // "a" is skipped because it has an address, and "c" is asked for although "b" fails. The false
  // says that no fresh address is demanded.
  expect(asked).toEqual(['b false', 'c false']);
  expect(wallets.map(wallet => wallet.receiveAddress)).toEqual([
    'old',
    undefined,
    'new c',
  ]);
});
