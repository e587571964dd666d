/*
 * Derives XRP keys and addresses, with QuendraLib reading the keys and walking the path and
 * xrpAddressOf writing the address. The three methods agree on the address of a key, and none
 * takes an address type.
 */
import {hdKeyCache} from '@/lib/chain/bitcoin/hd-key-cache';
import {QuendraLib} from '@/lib/chain/bitcoin/libraries';
import {BranchDeriver} from '@/lib/chain/derivers/branch-deriver';
import type {
  DerivedKey,
  ExtendedPrivateKey,
  ExtendedPublicKey,
  SinglePublicKey,
} from '@/lib/chain/derivers/deriver';
import {xrpAddressOf} from '@/lib/chain/xrp/address';

export class XrpDeriver extends BranchDeriver {
  deriveAddressWithPath(
    network: string,
    xPubKey: ExtendedPublicKey,
    path: string,
  ): string {
    const {HDPublicKey} = QuendraLib;
    const {publicKey} = hdKeyCache.read(HDPublicKey, xPubKey, network).derive(path);
    return xrpAddressOf(publicKey);
  }

  derivePrivateKeyWithPath(
    network: string,
    xPrivKey: ExtendedPrivateKey,
    path: string,
  ): DerivedKey {
    const account = new QuendraLib.HDPrivateKey(xPrivKey, network);
    const {privateKey, publicKey} = account.derive(path);
    // Both keys leave in upper case, but the address must keep its letters as they are, since
    // base58 tells the cases apart.
    return {
      address: xrpAddressOf(publicKey),
      privKey: privateKey.toString().toUpperCase(),
      pubKey: publicKey.toString().toUpperCase(),
      path,
    };
  }

  /** An account has the same address on every network. */
  getAddress(_network: string, publicKey: SinglePublicKey): string {
    // The network is not passed on, so a key from one network is taken on another as well.
    return xrpAddressOf(new QuendraLib.PublicKey(publicKey));
  }
}
