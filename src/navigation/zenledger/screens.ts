/**
 * Names the ZenLedger routes and derives their union type from the values.
 */
export const ZenLedgerScreens = {
  ROOT: 'ZenLedgerRoot',
  ZENLEDGER_IMPORT: 'ZenLedgerImport',
} as const;

export type ZenLedgerScreenName =
  (typeof ZenLedgerScreens)[keyof typeof ZenLedgerScreens];
