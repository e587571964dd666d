import {secp256k1} from '@noble/curves/secp256k1.js';
import {keccak_256} from '@noble/hashes/sha3.js';
import {bytesToHex, hexToBytes} from '@noble/hashes/utils.js';
import type {AtomicAmount} from '@/lib/chain/atomic-amount';
import {evmAddressBytes} from '@/lib/chain/evm/evm-address';
import {readHex, writeHex} from '@/lib/chain/evm/hex';
import {decodeRlp, encodeRlp, numberBytes} from '@/lib/chain/evm/rlp';
import {uint256} from '@/lib/chain/evm/uint256';

export interface EvmTransaction {
  chainId: number;
  nonce?: number;
  gasPrice?: AtomicAmount;
  gasLimit?: AtomicAmount;
  to: string;
  value: AtomicAmount;
  data?: string;
}

/** An unsigned transaction that was read back. */
export interface UnsignedTransaction {
  readonly chainId: number;
  /** What the signature signs. */
  readonly hash: Uint8Array;
  /** Everything but the chain id, as it goes into the signed transaction. */
  readonly fields: readonly Uint8Array[];
}

const FIELDS = 6;
const {ORDER} = secp256k1.Point.Fn;
const NOTHING = new Uint8Array();
/** What the last byte of a signature counts from if it says nothing of the chain. */
const RECOVERY_BASE = 27;

/** A signature counts for one chain only (EIP-155): the chain id is in its last number. */
const chainBase = (chainId: number): bigint => BigInt(chainId) * 2n + 35n;

/** Without gas, or without a price for it, no transaction ever gets into a block. */
const gas = (name: string, amount: AtomicAmount | undefined): Uint8Array => {
  const number = uint256(amount ?? 0n);
  if (number === 0n) throw new Error(`Expected a ${name} above zero, got ${amount}`);
  return numberBytes(number);
};

/** The transaction in the form that is signed. */
export const unsignedTransaction = (transaction: EvmTransaction): string => {
  const {chainId, nonce, gasPrice, gasLimit, to, value, data} = transaction;
  if (nonce === undefined || !Number.isSafeInteger(nonce) || nonce < 0) {
    throw new Error(`Expected the account's nonce as a whole number, got ${nonce}`);
  }
  return writeHex(
    encodeRlp([
      numberBytes(BigInt(nonce)),
      gas('gas price', gasPrice),
      gas('gas limit', gasLimit),
      evmAddressBytes(to),
      numberBytes(uint256(value)),
      readHex(data ?? '', 'call data'),
      numberBytes(BigInt(chainId)),
      NOTHING,
      NOTHING,
    ]),
  );
};

/**
 * Behind the fields stand the three numbers of the signature. Before there is one, the first of
 * them is the chain id, and the others are empty.
 */
const readTransaction = (text: string) => {
  const bytes = readHex(text, 'a transaction');
  const items = decodeRlp(bytes);
  const [v, r, s] = items.slice(FIELDS);
  if (!v || !r || !s || items.length !== FIELDS + 3) {
    throw new Error(`Expected a transaction that names its chain, got ${text}`);
  }
  const isSigned = r.length + s.length > 0;
  return {hash: keccak_256(bytes), fields: items.slice(0, FIELDS), v, isSigned};
};

export const readUnsigned = (text: string): UnsignedTransaction => {
  const {hash, fields, v, isSigned} = readTransaction(text);
  if (isSigned) throw new Error(`The transaction is signed already: ${text}`);
  return {chainId: Number(`0x0${bytesToHex(v)}`), hash, fields};
};

/** The id under which the chain knows the transaction. */
export const transactionHash = (text: string): string => {
  const {hash, isSigned} = readTransaction(text);
  if (!isSigned) throw new Error(`Only a signed transaction has a hash, got ${text}`);
  return writeHex(hash);
};

const readPrivateKey = (text: string): Uint8Array => {
  // The message must not show the key.
  if (!/^[0-9a-f]{64}$/i.test(text)) {
    throw new Error('Expected a private key of 64 hex digits');
  }
  return hexToBytes(text);
};

/** Signs the transaction: r, s and the recovery byte. */
export const signTransaction = (
  {hash}: UnsignedTransaction,
  privateKey: string,
): string => {
  const signature = secp256k1.sign(hash, readPrivateKey(privateKey), {
    prehash: false,
    format: 'recovered',
  });
  const [recovery = 0] = signature;
  return writeHex(Uint8Array.of(...signature.subarray(1), RECOVERY_BASE + recovery));
};

/**
 * Puts a signature on the transaction. It may end with the plain recovery bit, with that bit
 * counted from 27, or, from a hardware wallet, with the number that names the chain.
 */
export const signedTransaction = (
  {chainId, fields}: UnsignedTransaction,
  signature: string,
): string => {
  const parts = /^0x([0-9a-f]{64})([0-9a-f]{64})([0-9a-f]+)$/i.exec(signature);
  if (!parts) throw new Error(`Expected r, s and v as hex text, got "${signature}"`);
  const [r = 0n, s = 0n, v = 0n] = parts.slice(1).map(digits => BigInt(`0x${digits}`));
  // Of the two s that would do, chains take the smaller one: each payment has one hash.
  if (r === 0n || r >= ORDER || s === 0n || s > ORDER / 2n) {
    throw new Error(`The numbers of the signature are out of range: ${signature}`);
  }
  const base = chainBase(chainId);
  const recovery = [0n, BigInt(RECOVERY_BASE), base]
    .map(first => v - first)
    .find(bit => bit === 0n || bit === 1n);
  if (recovery === undefined) {
    throw new Error(`The signature is not for the chain ${chainId}: ${signature}`);
  }
  return writeHex(encodeRlp([...fields, ...[base + recovery, r, s].map(numberBytes)]));
};
