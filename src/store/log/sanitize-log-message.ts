const privateKeys = /xpriv.*/g;
const walletKeys = /walletPrivKey.*/g;
// The recovery phrase counts only as a JSON field, whose quotes may be escaped.
const otherSecrets = /(?:[xt]prv|xPrivKey|requestPrivKey|\\?"mnemonic\\*" *:).*/g;

/** Hides keys and recovery phrases, each with the rest of its line. */
export const sanitizeLogMessage = (text: string): string =>
  text
    .replace(privateKeys, '[...]')
    .replace(walletKeys, 'walletPrivKey:[...]')
    .replace(otherSecrets, '[...]');
