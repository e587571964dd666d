/*
 * Derives keys and addresses for the EVM chains, with one class under five names. QuendraLib reads
 * the keys and walks the path; evmAddressOf then makes the address from the point of the public
 * key alone. The network therefore matters for reading a key, not for the address, and an address
 * type is not taken.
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
import {evmAddressOf} from '@/lib/chain/evm/evm-address';

const {HDPrivateKey, HDPublicKey, PublicKey} = QuendraLib;

export class EthDeriver extends BranchDeriver {
  deriveAddressWithPath(
    network: string,
    xPubKey: ExtendedPublicKey,
    path: string,
  ): string {
    const {publicKey} = hdKeyCache.read(HDPublicKey, xPubKey, network).derive(path);
    return evmAddressOf(publicKey.point);
  }

  derivePrivateKeyWithPath(
    network: string,
    xPrivKey: ExtendedPrivateKey,
    path: string,
  ): DerivedKey {
    const {privateKey, publicKey} = new HDPrivateKey(xPrivKey, network).derive(path);
    return {
      address: evmAddressOf(publicKey.point),
      privKey: privateKey.toString(),
      pubKey: publicKey.toString(),
      path,
    };
  }

  /**
   * Takes compressed and uncompressed keys, as both come to the same point.
   */
  getAddress(network: string, publicKey: SinglePublicKey): string {
    return evmAddressOf(new PublicKey(publicKey, network).point);
  }

  /**
   * The network does not enter into the address, so a fixed one will do.
   */
  addressFromPublicKeyBuffer(publicKey: Uint8Array): string {
    return this.getAddress('livenet', publicKey);
  }

  /** Numbers lose their leading zero bytes on some ways, and keys need them. */
  padTo32(bytes: Uint8Array): Uint8Array {
    // Beyond 32 bytes the offset below would be negative, and set would throw without naming the
    // length.
    if (bytes.length > 32) throw new Error(`invalid key length: ${bytes.length}`);
    const padded = new Uint8Array(32);
    // Two bytes go to offset 30, behind 30 zeros; the input itself is not changed.
    padded.set(bytes, 32 - bytes.length);
    return padded;
  }
}

/** A key has the same address on all EVM chains. */
export {
  EthDeriver as ArbDeriver,
  EthDeriver as BaseDeriver,
  EthDeriver as MaticDeriver,
  EthDeriver as OpDeriver,
};
