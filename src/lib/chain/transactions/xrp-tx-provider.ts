import {isValidClassicAddress} from 'ripple-address-codec';
import {type AtomicAmount, atomicAmount} from '@/lib/chain/atomic-amount';
import type {
  ApplyOptions,
  CreateOptions,
  HashOptions,
  SignOptions,
  TransactionProvider,
} from '@/lib/chain/transactions/provider';
import {ledgerCodec} from '@/lib/chain/xrp/ledger-codec';
import {signTransaction} from '@/lib/chain/xrp/signing';
import {sha512Half, transactionId} from '@/lib/chain/xrp/transaction-id';

/** Asks the ledger to refuse a signature that someone has rewritten on its way. */
const FULLY_CANONICAL_SIGNATURE = 0x8000_0000;

const ACCOUNT_SET_FLAGS = {
  tfRequireDestTag: 0x0001_0000,
  tfOptionalDestTag: 0x0002_0000,
  tfRequireAuth: 0x0004_0000,
  tfOptionalAuth: 0x0008_0000,
  tfDisallowXRP: 0x0010_0000,
  tfAllowXRP: 0x0020_0000,
};

/** The value of a flag that is given by its name or its value. */
const accountSetFlag = (flag: string | number | undefined): number => {
  const found = Object.entries(ACCOUNT_SET_FLAGS).find(
    ([name, value]) => flag === name || `${flag}` === `${value}`,
  );
  if (!found) throw new Error('Invalid tfAccountSet flag');
  return found[1];
};

// The codec checks little: it cuts off long numbers and hashes, takes any text for a number, and
// an empty one for the address that nobody has the key of.

const uint32 = (field: string, value: unknown): number => {
  if (typeof value === 'number' && value === value >>> 0) return value;
  throw new Error(`Expected a whole number below 2^32 as ${field}, got "${value}"`);
};

const drops = (field: string, amount: AtomicAmount | undefined): string => {
  if (amount === undefined) throw new Error(`Expected a number of drops as ${field}`);
  return atomicAmount(amount).toString();
};

const classicAddress = (field: string, address: string | undefined): string => {
  if (address && isValidClassicAddress(address)) return address;
  throw new Error(`Expected a classic XRP address as ${field}, got "${address}"`);
};

const hash256 = (field: string, hash: string): string => {
  if (/^[0-9a-f]{64}$/i.test(hash)) return hash;
  throw new Error(`Expected 64 hex digits as ${field}, got "${hash}"`);
};

const paymentFields = ({recipients, tag, invoiceID, flags}: CreateOptions) => {
  const [recipient] = recipients;
  const destinationTag = uint32('the destination tag', tag ?? 0);
  return {
    TransactionType: 'Payment',
    Destination: classicAddress('the destination', recipient?.address),
    Amount: drops('the amount', recipient?.amount),
    Flags: uint32('the flags', flags ?? FULLY_CANONICAL_SIGNATURE),
    ...(invoiceID && {InvoiceID: hash256('the invoice id', invoiceID)}),
    ...(destinationTag && {DestinationTag: destinationTag}),
  };
};

/** Payments, and changes of an account's settings. */
export class XRPTxProvider implements TransactionProvider {
  /** A payment goes to the first recipient. */
  create(options: CreateOptions): string {
    return ledgerCodec().encode({
      ...(options.type?.toLowerCase() === 'accountset'
        ? {TransactionType: 'AccountSet', Flags: accountSetFlag(options.flags)}
        : paymentFields(options)),
      Account: classicAddress('the sender', options.from),
      Fee: drops('the fee', options.fee),
      Sequence: uint32('the sequence', options.nonce),
    });
  }

  getSignatureObject({tx, key}: SignOptions): {signedTransaction: string; hash: string} {
    const signedTransaction = signTransaction(tx, key);
    return {signedTransaction, hash: transactionId(signedTransaction, 'mainnet')};
  }

  /** What travels as the signature is the whole signed transaction. */
  getSignature(options: SignOptions): string {
    return signTransaction(options.tx, options.key);
  }

  applySignature({signature}: ApplyOptions): string {
    return signature;
  }

  sign(options: SignOptions): string {
    return this.getSignature(options);
  }

  getHash({tx, network = 'mainnet'}: HashOptions): string {
    return transactionId(tx, network);
  }

  sha512Half(hex: string): string {
    return sha512Half(hex);
  }
}
