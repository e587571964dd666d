import {secp256k1} from '@noble/curves/secp256k1.js';
import {numberToBytesBE} from '@noble/curves/utils.js';
import {bytesToHex, hexToBytes} from '@noble/hashes/utils.js';
import type {Address, AddressClass, PublicKeyBytes} from '@/lib/chain/bitcoin/address';
import {type Coin, type Network, networkOf} from '@/lib/chain/bitcoin/coins';

export const {Point} = secp256k1;
export type Point = InstanceType<typeof Point>;

export type PublicKeyClass = ReturnType<typeof publicKeyClass>;
export type PublicKey = InstanceType<PublicKeyClass>;

// The message doesn't repeat what came: it may be the private key.
const read = (source: string | Uint8Array): {curvePoint: Point; compressed: boolean} => {
  try {
    const bytes = typeof source === 'string' ? hexToBytes(source) : source;
    return {curvePoint: Point.fromBytes(bytes), compressed: bytes.length === 33};
  } catch {
    throw new Error('Expected a public key of 33 or 65 bytes, or their hex text');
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
      const isKey = typeof source === 'object' && 'toBuffer' in source;
      const own = isKey ? source.network?.name : undefined;
      this.network = networkOf(coin, networkName ?? own ?? 'livenet');
      const key =
        source instanceof Point
          ? {curvePoint: source, compressed}
          : read(isKey ? source.toBuffer() : source);
      this.curvePoint = key.curvePoint;
      this.compressed = key.compressed;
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
      return this.bytes.slice();
    }

    toString(): string {
      return bytesToHex(this.toBuffer());
    }

    /** The numbers of the point can't stand in JSON. */
    toJSON(): string {
      return this.toString();
    }

    toAddress(): Address {
      return new Address(this);
    }
  };
