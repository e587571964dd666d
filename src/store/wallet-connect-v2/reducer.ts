/*
 * Hands back the loaded sessions and requests whatever is dispatched, and puts only the proposal
 * on the black list.
 */
import type {WalletConnectV2State} from '@/store/wallet-connect-v2/types';

export const walletConnectV2ReduxPersistBlackList: readonly (keyof WalletConnectV2State)[] =
  ['proposal'];

const initialState: WalletConnectV2State = {
  proposal: undefined,
  sessions: [],
  requests: [],
};

export const walletConnectV2Reducer = (
  state: WalletConnectV2State = initialState,
): WalletConnectV2State => state;
