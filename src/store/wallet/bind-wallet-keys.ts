import {createTransform} from 'redux-persist';
import type {LogAction} from '@/store/log/actions';
import {noteUnread} from '@/store/persistence/unread';
import {bootstrapKey} from '@/store/wallet/bootstrap-key';
import {bootstrapWallets} from '@/store/wallet/bootstrap-wallets';
import type {KeyRecord, WalletState} from '@/store/wallet/types';

/** The store isn't there yet while it loads, so its log entries wait here. */
const initLogs: LogAction[] = [];

const log = (action: LogAction) => {
  initLogs.push(action);
};

/** A shallow copy: the live records keep their histories. */
const withoutHistories = (key: KeyRecord): KeyRecord => ({
  ...key,
  wallets: key.wallets.map(wallet => ({...wallet, transactionHistory: undefined})),
});

const save = (state: WalletState): WalletState => ({
  ...state,
  keys: Object.fromEntries(
    Object.entries(state.keys).map(([id, key]) => [id, withoutHistories(key)]),
  ),
});

/** A key that can't be rebuilt stays as it was saved, wallets included. */
const loadKey = (saved: KeyRecord, keyId: string): KeyRecord => {
  const key = bootstrapKey(saved, keyId, log);
  const wallets = bootstrapWallets(saved.wallets, log);
  if (!key) return saved;
  // The next save would forget what is missing here.
  if (wallets.length < saved.wallets.length) noteUnread(`wallets of key ${keyId}`);
  return {...key, wallets};
};

const load = (saved: WalletState): WalletState => {
  const entries = Object.entries(saved.keys ?? {});
  if (entries.length === 0) return saved;
  const keys: WalletState['keys'] = {};
  for (const [id, key] of entries) {
    // Everything walks the wallets of every key: one without a list would stop the app.
    if (Array.isArray(key?.wallets)) {
      keys[id] = loadKey(key, id);
    } else {
      noteUnread(`key ${id}`);
    }
  }
  return {...saved, keys, initLogs: [...initLogs]};
};

/** Saves keys and wallets as plain data, and makes them usable again on load. */
export const bindWalletKeys = createTransform<WalletState, WalletState>(save, load, {
  whitelist: ['WALLET'],
});
