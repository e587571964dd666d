import {secp256k1} from '@noble/curves/secp256k1.js';
import {numberToBytesBE} from '@noble/curves/utils.js';
import {bytesToHex, hexToBytes} from '@noble/hashes/utils.js';
import type {Address, AddressClass, PublicKeyBytes} from '@/lib/chain/bitcoin/address';
import {type Coin, type Network, networkOf} from '@/lib/chain/bitcoin/coins';

export const {Point} = secp256k1;
export type Point = InstanceType<typeof Point>;

export type PublicKeyClass = ReturnType<typeof publicKeyClass>;
export type PublicKey = InstanceType<PublicKeyClass>;

const readPoint = (bytes: Uint8Array): Point => {
  try {
    return Point.fromBytes(bytes);
  } catch (error) {
    throw new Error(`${bytesToHex(bytes)} is no public key`, {cause: error});
  }
};

const readHex = (text: string): Uint8Array => {
  try {
    return hexToBytes(text);
  } catch (error) {
    throw new Error(`"${text}" is no public key`, {cause: error});
  }
};

/** The public keys of one coin: all coins share the curve, but not the addresses. */
export const publicKeyClass = (coin: Coin, Address: AddressClass) =>
  class PublicKey implements PublicKeyBytes {
    readonly network: Network;
    readonly compressed: boolean;
    readonly curvePoint: Point;
    /** Writing a point takes a while, and not everybody asks for it. */
    private bytes?: Uint8Array;

    constructor(
      source: string | Uint8Array | Point | PublicKeyBytes,
      networkName?: string,
      compressed = true,
    ) {
      this.network = networkOf(coin, networkName ?? 'livenet');
      if (source instanceof Point) {
        this.curvePoint = source;
        this.compressed = compressed;
        return;
      }
      const bytes =
        typeof source === 'string'
          ? readHex(source)
          : 'toBuffer' in source
            ? source.toBuffer()
            : source;
      this.curvePoint = readPoint(bytes);
      this.compressed = bytes.length === 33;
      this.bytes = bytes;
    }

    static fromString(text: string, networkName?: string): PublicKey {
      return new PublicKey(text, networkName);
    }

    static fromBuffer(bytes: Uint8Array, networkName?: string): PublicKey {
      return new PublicKey(bytes, networkName);
    }

    /** The coordinates, always 32 bytes each. */
    get point(): {x: Uint8Array; y: Uint8Array} {
      const {x, y} = this.curvePoint.toAffine();
      return {x: numberToBytesBE(x, 32), y: numberToBytesBE(y, 32)};
    }

    toBuffer(): Uint8Array {
      this.bytes ??= this.curvePoint.toBytes(this.compressed);
      return this.bytes;
    }

    toString(): string {
      return bytesToHex(this.toBuffer());
    }

    toAddress(networkName: string = this.network.name): Address {
      return new Address(this, networkName);
    }
  };
