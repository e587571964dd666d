/*
 * Derives keys and addresses for the coins that are read through a CoinLibrary. The abstract class
 * does all the work and reaches the coin's own classes through quendraLib, which is all that a
 * subclass sets. Both path methods end in getAddress, so an address is written the same way
 * whether it came from a public or a private extended key.
 */
import type {CoinLibrary} from '@/lib/chain/bitcoin/coin-library';
import {hdKeyCache} from '@/lib/chain/bitcoin/hd-key-cache';
import {
  QuendraLib,
  QuendraLibCash,
  QuendraLibDoge,
  QuendraLibLtc,
} from '@/lib/chain/bitcoin/libraries';
import {BranchDeriver} from '@/lib/chain/derivers/branch-deriver';
import type {
  DerivedKey,
  ExtendedPrivateKey,
  ExtendedPublicKey,
  SinglePublicKey,
} from '@/lib/chain/derivers/deriver';

export abstract class AbstractQuendraLibDeriver extends BranchDeriver {
  /**
   * Read at each call and not in a constructor here, where a subclass's field would not be set
   * yet.
   */
  abstract readonly quendraLib: CoinLibrary;

  deriveAddressWithPath(
    network: string,
    xPubKey: ExtendedPublicKey,
    path: string,
    addressType?: string,
  ): string {
    const {HDPublicKey} = this.quendraLib;
    // The coin's own HDPublicKey goes to the cache along with the key, since several coins may
    // read the same extended key.
    const {publicKey} = hdKeyCache.read(HDPublicKey, xPubKey, network).derive(path);
    return this.getAddress(network, publicKey, addressType);
  }

  derivePrivateKeyWithPath(
    network: string,
    xPrivKey: ExtendedPrivateKey,
    path: string,
    addressType?: string,
  ): DerivedKey {
    const {HDPrivateKey} = this.quendraLib;
    const {privateKey, publicKey} = new HDPrivateKey(xPrivKey, network).deriveChild(path);
    return {
      address: this.getAddress(network, publicKey, addressType),
      privKey: privateKey.toString(),
      pubKey: publicKey.toString(),
      path,
    };
  }

  /** Bitcoin Cash addresses come without their prefix, as the wallet service writes them. */
  getAddress(network: string, publicKey: SinglePublicKey, addressType?: string): string {
    const {Address, PublicKey} = this.quendraLib;
    // Reading a key again would take longer than all the rest.
    const key =
      publicKey instanceof PublicKey ? publicKey : new PublicKey(publicKey, network);
    // Without an addressType the choice is left to the coin's Address class.
    return new Address(key, network, addressType).toString(true);
  }
}

export class BtcDeriver extends AbstractQuendraLibDeriver {
  readonly quendraLib = QuendraLib;
}

export class BchDeriver extends AbstractQuendraLibDeriver {
  readonly quendraLib = QuendraLibCash;
}

export class DogeDeriver extends AbstractQuendraLibDeriver {
  readonly quendraLib = QuendraLibDoge;
}

export class LtcDeriver extends AbstractQuendraLibDeriver {
  readonly quendraLib = QuendraLibLtc;
}
