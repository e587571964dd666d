/*
 * Hands back the state it is given, or three empty fields when there is none.
 */
import type {WalletConnectState} from '@/store/wallet-connect/types';

const initialState: WalletConnectState = {
  sessions: [],
  requests: [],
  proposal: undefined,
};

export const walletConnectReducer = (
  state: WalletConnectState = initialState,
): WalletConnectState => state;
