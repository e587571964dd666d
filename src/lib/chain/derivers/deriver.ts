/*
 * Declares what the derivers of all chains offer: extended or single keys go in, as texts or in
 * other forms, and addresses or DerivedKey records come out. The methods that take an index are
 * short forms of those that take a path.
 */
import type {PublicKeyBytes} from '@/lib/chain/bitcoin/address';
import type {HDPrivateKey, HDPrivateKeyRecord} from '@/lib/chain/bitcoin/hd-private-key';
import type {HDPublicKeyRecord} from '@/lib/chain/bitcoin/hd-public-key';

export type ExtendedPublicKey = string | HDPublicKeyRecord;
export type ExtendedPrivateKey = string | HDPrivateKeyRecord | HDPrivateKey;
export type SinglePublicKey = string | Uint8Array | PublicKeyBytes;

/** A key with its address; all texts. */
export interface DerivedKey {
  address: string;
  privKey: string;
  pubKey: string;
  /**
   * Counted from the extended key that was passed in, such as m/0/0, not from the master key.
   */
  path: string;
}

/** Turns the keys of one chain into addresses. */
export interface Deriver {
  deriveAddress(
    network: string,
    xPubKey: ExtendedPublicKey,
    addressIndex: number,
    isChange: boolean,
    addressType?: string,
  ): string;
  derivePrivateKey(
    network: string,
    xPrivKey: ExtendedPrivateKey,
    addressIndex: number,
    isChange: boolean,
    addressType?: string,
  ): DerivedKey;
  deriveAddressWithPath(
    network: string,
    xPubKey: ExtendedPublicKey,
    path: string,
    addressType?: string,
  ): string;
  derivePrivateKeyWithPath(
    network: string,
    xPrivKey: ExtendedPrivateKey,
    path: string,
    addressType?: string,
  ): DerivedKey;
  /**
   * The EVM and XRP derivers take no notice of addressType.
   */
  getAddress(network: string, publicKey: SinglePublicKey, addressType?: string): string;
}
