import type {Network} from '@/constants/constants';
import type {TokenOpts} from '@/store/wallet/types';

/** A key in its plain form: what is saved, and what a live key is rebuilt from. */
export interface KeyProperties {
  id: string;
  /** Encrypting empties the plain fields (null), decrypting the encrypted ones. */
  xPrivKey?: string | null;
  xPrivKeyEncrypted?: string | null;
  mnemonic?: string | null;
  mnemonicEncrypted?: string | null;
  version: number;
  /** Null for a key that was made without a recovery phrase. */
  mnemonicHasPassphrase?: boolean | null;
  fingerPrint?: string;
  compliantDerivation?: boolean;
  BIP45?: boolean;
  use0forBCH?: boolean;
  use44forMultisig?: boolean;
}

/** What a live key shows of itself; its secrets stay inside. */
export type KeyPublicFields = Pick<
  KeyProperties,
  | 'id'
  | 'fingerPrint'
  | 'compliantDerivation'
  | 'BIP45'
  | 'use0forBCH'
  | 'use44forMultisig'
>;

export interface MultisigEthInfo {
  walletName: string;
  multisigContractAddress: string;
  n: number;
  m: number;
}

/** What one member of a wallet holds to talk to the wallet service about it. */
export interface Credentials {
  version: number;
  coin: string;
  chain: string;
  network: Network;
  account: number;
  addressType: string;
  rootPath?: string;
  /** The id of the key that they come from. */
  keyId?: string;
  xPubKey: string;
  requestPrivKey: string;
  requestPubKey: string;
  sharvoerId: string;
  sharvoerName?: string;
  /** All members' keys; only the own ones until the wallet is complete. */
  publicKeyRing: {xPubKey: string; requestPubKey: string}[];
  walletId: string;
  walletName: string;
  /** Signatures required, of `n` members. */
  m: number;
  n: number;
  walletPrivKey?: string;
  sharedEncryptingKey?: string;
  personalEncryptingKey: string;
  compliantDerivation?: boolean;
  /** Set on token wallets. */
  token?: TokenOpts;
  /** Set on wallets of a multisig contract. */
  multisigEthInfo?: MultisigEthInfo;
  hardwareSourcePublicKey?: string;

  // Fields of older credentials, carried along.
  xPrivKey?: string;
  xPrivKeyEncrypted?: string;
  mnemonic?: string;
  mnemonicEncrypted?: string;
  mnemonicHasPassphrase?: boolean;
  externalSource?: unknown;
  entropySource?: unknown;
  entropySourcePath?: string;
  derivationStrategy?: string;
  use145forBCH?: boolean;
  hwInfo?: unknown;
}

/** A connection to the wallet service. */
export interface ClientRequest {
  baseUrl: string;
  /** Milliseconds. */
  timeout?: number;
  supportStaffWalletId?: string;
  session?: string | null;
  credentials?: Credentials | null;
}

/** The data fields of a wallet-service client, which are saved with its wallet. */
export interface WalletClientFields {
  credentials: Credentials;
  request: ClientRequest;
  bulkClient: ClientRequest;
  /** Milliseconds. */
  timeout: number;
  logLevel: string;
  supportStaffWalletId?: string;
  doNotVerifyPayPro?: boolean;
  nx_partner?: string;
  nx_partner_version?: string;
  notificationIncludeOwn?: boolean;
  lastNotificationId?: string | null;
  keyDerivationOk?: boolean | null;
}
