/** The two ends of an address: enough to tell it from others in a list. */
export const formatCryptoAddress = (address: string | undefined): string =>
  address ? `${address.slice(0, 4)}....${address.slice(-4)}` : '--';
