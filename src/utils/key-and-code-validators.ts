import {QwcProvider} from '@/lib/wallet-client/provider';

const provider = QwcProvider.getInstance();

// The key class also reads 64 hexadecimal digits, but those may be a transaction's id.
const keyForm = /^[5KLc][1-9A-HJ-NP-Za-km-z]{50,51}$/;

/** A single private key: encrypted with a password, or in the wallet import format. */
export const IsValidPrivateKey = (text = ''): boolean =>
  text.startsWith('6P') ||
  (keyForm.test(text) && provider.getQuendra().PrivateKey.isValid(text));

/** The export code of a whole key; its first field is the type. */
export const IsValidImportPrivateKey = (text = ''): boolean => /^[123]\|/.test(text);

// Base58 and its filling "0", then the coin's code. Base58 has no "l", but "ltc" has one.
const joinCode = /^(?=.{70,80}$)[0-9A-HJ-NP-Za-km-z]+(?:ltc)?$/;

/** The invitation to a shared wallet. */
export const IsValidJoinCode = (text = ''): boolean => joinCode.test(text);
