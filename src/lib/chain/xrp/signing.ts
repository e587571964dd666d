import {hexToBytes} from '@noble/hashes/utils.js';
import {QuendraLib} from '@/lib/chain/bitcoin/libraries';
import type {KeyPair} from '@/lib/chain/transactions/provider';
import {ledgerCodec} from '@/lib/chain/xrp/ledger-codec';
import {sha512Half} from '@/lib/chain/xrp/transaction-id';

/**
 * Signs a transaction, both as hex texts. The key need not be the account's own: the ledger lets
 * an account name a second key that signs for it.
 */
export const signTransaction = (tx: string, {privKey, pubKey}: KeyPair): string => {
  const codec = ledgerCodec();
  const fields = codec.decode(tx);
  if (!fields.TransactionType) throw new Error(`"${tx}" is no XRP transaction`);
  if (fields.TxnSignature || fields.Signers) {
    throw new Error('The XRP transaction is signed already');
  }
  const privateKey = new QuendraLib.PrivateKey(privKey);
  const SigningPubKey = privateKey.publicKey.toString();
  if (SigningPubKey !== pubKey.toLowerCase()) {
    throw new Error(`The private key isn't the one of the public key ${pubKey}`);
  }
  const hash = sha512Half(codec.encodeForSigning({...fields, SigningPubKey}));
  const signature = QuendraLib.crypto.ECDSA.sign(hexToBytes(hash), privateKey);
  const TxnSignature = signature.toString();
  return codec.encode({...fields, SigningPubKey, TxnSignature});
};
