import {type LogAction, LogActions} from '@/store/log/actions';
import type {WalletRecord} from '@/store/wallet/types';

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

const isWallet = (saved: unknown): saved is WalletRecord =>
  isRecord(saved) && typeof saved.id === 'string' && isRecord(saved.credentials);

/** Names a wallet by its id alone: the rest is nobody's business. */
const nameOf = (saved: unknown): string =>
  isRecord(saved) && typeof saved.id === 'string' ? saved.id : 'without an id';

/** The wallet as it was saved, with a history that asks to be loaded. */
const rebuildWallet = (saved: unknown): WalletRecord => {
  if (!isWallet(saved)) throw new Error('expected a record with an id and credentials');
  saved.transactionHistory = {
    transactions: [],
    loadMore: true,
    hasConfirmingTxs: false,
  };
  return saved;
};

/** Makes saved wallets usable, and leaves out those that can't be rebuilt. */
export const bootstrapWallets = (
  savedWallets: readonly unknown[],
  log: (action: LogAction) => void,
): WalletRecord[] =>
  savedWallets.flatMap(saved => {
    try {
      const wallet = rebuildWallet(saved);
      log(LogActions.info(`bindWalletClient - ${wallet.id}`));
      return [wallet];
    } catch (error) {
      const id = nameOf(saved);
      const entry = LogActions.error(`Failed to bindWalletClient - ${id} -`, error);
      log(LogActions.persistLog(entry));
      return [];
    }
  });
