import type {AtomicAmount} from '@/lib/chain/atomic-amount';

export interface Recipient {
  address: string;
  amount: AtomicAmount;
  /** Call data of a contract, as hex text. */
  data?: string;
  gasLimit?: AtomicAmount;
}

/** The keys that a deriver gives, as hex texts. */
export interface KeyPair {
  privKey: string;
  pubKey: string;
}

/** An output to spend, as the chain-data service names it. Further fields pass through. */
export interface Utxo {
  mintTxid: string;
  mintIndex: number;
  value: AtomicAmount;
  address?: string;
  script?: string;
  [field: string]: unknown;
}

/**
 * Everything that a transaction may be made from. Callers hand over a whole proposal; each
 * provider reads what its chain needs.
 */
export interface CreateOptions {
  recipients: readonly Recipient[];
  network?: string;
  fee?: AtomicAmount;
  // Chains with accounts.
  from?: string;
  nonce?: number;
  // The Bitcoin family.
  utxos?: readonly Utxo[];
  change?: string;
  /** Atomic units per byte. */
  feeRate?: number | string;
  isSweep?: boolean;
  // EVM chains.
  gasPrice?: AtomicAmount;
  gasLimit?: AtomicAmount;
  data?: string;
  tokenAddress?: string;
  /** Pays several recipients at once. */
  contractAddress?: string;
  multisigContractAddress?: string;
  // XRP.
  tag?: number;
  invoiceID?: string;
  type?: string;
  flags?: string | number;
}

export interface SignOptions {
  /** The unsigned transaction. */
  tx: string;
  key: KeyPair;
  /** The Bitcoin family signs the amounts that it spends, which the transaction doesn't hold. */
  utxos?: readonly Utxo[];
}

export interface ApplyOptions {
  tx: string;
  signature: string;
  utxos?: readonly Utxo[];
}

export interface HashOptions {
  /** The signed transaction. */
  tx: string;
  network?: string;
}

/** Builds and signs the transactions of one chain. All of them travel as hex texts. */
export interface TransactionProvider {
  create(options: CreateOptions): string;
  sign(options: SignOptions): string;
  getSignature(options: SignOptions): string;
  applySignature(options: ApplyOptions): string;
  getHash(options: HashOptions): string;
  /** The call data that moves a token. Only the providers of tokens have it. */
  encodeData?(options: Pick<CreateOptions, 'recipients' | 'tokenAddress'>): string;
}
