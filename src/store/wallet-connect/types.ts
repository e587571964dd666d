/** The protocol's retired first version: kept as it was saved, read by nothing. */
export interface WalletConnectState {
  sessions: unknown[];
  requests: unknown[];
  proposal: unknown;
}
