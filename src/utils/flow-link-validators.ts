/**
 * Builds the tests that tell from a link's text which flow or partner it belongs to. A test passes
 * as soon as one of its pieces occurs anywhere in the text, in the same letter case, so several
 * can pass for one link. A missing text counts as empty and passes none.
 */
const contains =
  (...pieces: string[]) =>
  (text = ''): boolean =>
    pieces.some(piece => text.includes(piece));

export const isValidWalletConnectUri = contains('wallet/wc', 'wc:');

export const isValidBuyCryptoUri = contains('buyCrypto', 'buy-crypto', 'nexora://buy');
export const isValidSellCryptoUri = contains(
  'sellCrypto',
  'sell-crypto',
  'nexora://sell',
);
export const isValidSwapCryptoUri = contains(
  'swapCrypto',
  'swap-crypto',
  'nexora://swap',
);

// What the partners send the user back with.
export const isValidBanxaUri = contains('banxa');
export const isValidMoonpayUri = contains('moonpay');
export const isValidRampUri = contains('ramp');
export const isValidSardineUri = contains('sardine');
export const isValidSimplexUri = contains('simplex');
export const isValidTransakUri = contains('transak');
