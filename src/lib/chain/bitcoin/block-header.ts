import {bytesToNumberLE} from '@noble/curves/utils.js';
import {scrypt} from '@noble/hashes/scrypt.js';
import {bytesToHex} from '@noble/hashes/utils.js';
import {ByteReader} from '@/lib/chain/bitcoin/byte-reader';
import {type Coin, dogecoin} from '@/lib/chain/bitcoin/coins';
import {sha256sha256} from '@/lib/chain/bitcoin/hash';
import {checkData} from '@/lib/chain/bitcoin/preconditions';
import {readWhole} from '@/lib/chain/bitcoin/read-whole';

const LENGTH = 80;
/** Set in the version of blocks whose work was done on a block of another coin. */
const MERGE_MINED = 0x100;

/** The number that the bits stand for: three digits to the base 256, and how many in all. */
const targetOf = (bits: number): bigint => {
  const digits = BigInt(bits & 0x7fffff);
  const places = BigInt(8 * ((bits >>> 24) - 3));
  const target = digits << places;
  const isNegative = (bits & 0x800000) !== 0;
  return isNegative || target >> 256n ? 0n : target;
};

/** A hash as people see it: as text, with its last byte first. */
export const hashText = (hash: Uint8Array): string =>
  bytesToHex(Uint8Array.from(hash).reverse());

export type BlockHeaderClass = ReturnType<typeof blockHeaderClass>;
export type BlockHeader = InstanceType<BlockHeaderClass>;

/** The block headers of one coin. */
export const blockHeaderClass = (coin: Coin) =>
  class BlockHeader {
    readonly version: number;
    readonly prevId: string;
    readonly merkleRoot: string;
    /** In seconds since 1970. */
    readonly time: number;
    readonly bits: number;
    readonly nonce: number;
    private readonly bytes: Uint8Array;

    constructor(source: string | Uint8Array) {
      this.bytes = readWhole(source, reader => reader.read(LENGTH));
      const reader = new ByteReader(this.bytes);
      this.version = reader.readUint32();
      this.prevId = hashText(reader.read(32));
      this.merkleRoot = hashText(reader.read(32));
      this.time = reader.readUint32();
      this.bits = reader.readUint32();
      this.nonce = reader.readUint32();
    }

    /** Reads the header that a block begins with. */
    static readFrom(reader: ByteReader): BlockHeader {
      const header = new BlockHeader(reader.read(LENGTH));
      header.checkOwnWork();
      return header;
    }

    get hash(): Uint8Array {
      return sha256sha256(this.bytes);
    }

    get id(): string {
      return hashText(this.hash);
    }

    /** Whether the work was done that the header itself asks for. */
    hasProofOfWork(): boolean {
      this.checkOwnWork();
      const {bytes} = this;
      const hash = coin.usesScrypt
        ? scrypt(bytes, bytes, {N: 1024, r: 1, p: 1, dkLen: 32})
        : this.hash;
      return bytesToNumberLE(hash) <= targetOf(this.bits);
    }

    toBuffer(): Uint8Array {
      return this.bytes.slice();
    }

    toString(): string {
      return bytesToHex(this.bytes);
    }

    private checkOwnWork(): void {
      checkData(
        coin !== dogecoin || (this.version & MERGE_MINED) === 0,
        "The work for the block was done on another coin's, which can't be read here",
      );
    }
  };
