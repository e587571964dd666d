/**
 * Route names of the bill screens. `as const` keeps them as literals, without which the type below
 * would be plain `string`.
 */
export const BillScreens = {
  BILL_CONFIRM: 'BillConfirm',
  BILL_SETTINGS: 'BillSettings',
  CONNECT_BILLS: 'ConnectBills',
  CONNECT_BILLS_OPTIONS: 'ConnectBillsOptions',
  BILL_AMOUNT: 'BillAmount',
  PAY_BILL: 'PayBill',
  BILLS_HOME: 'BillsHome',
  PAY_ALL_BILLS: 'PayAllBills',
  PAYMENTS: 'Payments',
  PAYMENT: 'Payment',
} as const;

/**
 * Derived from the values, so a new entry above widens it.
 */
export type BillScreenName = (typeof BillScreens)[keyof typeof BillScreens];
