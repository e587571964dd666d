import type * as LedgerCodec from 'ripple-binary-codec';

/**
 * Reads and writes the ledger's binary form. It is loaded with the first transaction, not with
 * the app: its table of all that the ledger knows takes some 15 ms even on a quick computer.
 */
export const ledgerCodec = (): typeof LedgerCodec => require('ripple-binary-codec');
