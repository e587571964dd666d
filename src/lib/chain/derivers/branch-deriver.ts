/*
 * Reduces derivation by index to derivation by path: the two methods with a body build the path
 * and hand it to the abstract ones. Index 3 on the change branch becomes m/1/3, counted from the
 * account key that is passed in. Neither step is hardened, so an extended public key is enough to
 * follow it.
 */
import type {
  DerivedKey,
  Deriver,
  ExtendedPrivateKey,
  ExtendedPublicKey,
  SinglePublicKey,
} from '@/lib/chain/derivers/deriver';

/** An account has two branches: one to receive on, one for change. */
const branchPath = (addressIndex: number, isChange: boolean): string =>
  `m/${isChange ? 1 : 0}/${addressIndex}`;

/** What the derivers of all chains have in common. */
export abstract class BranchDeriver implements Deriver {
  deriveAddress(
    network: string,
    xPubKey: ExtendedPublicKey,
    addressIndex: number,
    isChange: boolean,
    addressType?: string,
  ): string {
    const path = branchPath(addressIndex, isChange);
    return this.deriveAddressWithPath(network, xPubKey, path, addressType);
  }

  derivePrivateKey(
    network: string,
    xPrivKey: ExtendedPrivateKey,
    addressIndex: number,
    isChange: boolean,
    addressType?: string,
  ): DerivedKey {
    const path = branchPath(addressIndex, isChange);
    return this.derivePrivateKeyWithPath(network, xPrivKey, path, addressType);
  }

  abstract deriveAddressWithPath(
    network: string,
    xPubKey: ExtendedPublicKey,
    path: string,
    addressType?: string,
  ): string;

  /**
   * Must reach the same address as deriveAddressWithPath for the same path, or coins would be
   * received on addresses that the derived private key cannot spend from.
   */
  abstract derivePrivateKeyWithPath(
    network: string,
    xPrivKey: ExtendedPrivateKey,
    path: string,
    addressType?: string,
  ): DerivedKey;

  abstract getAddress(
    network: string,
    publicKey: SinglePublicKey,
    addressType?: string,
  ): string;
}
