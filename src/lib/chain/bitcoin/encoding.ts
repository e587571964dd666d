import {type BytesCoder, base58} from '@scure/base';
import {ByteReader} from '@/lib/chain/bitcoin/byte-reader';
import {ByteWriter} from '@/lib/chain/bitcoin/byte-writer';
import {base58check} from '@/lib/chain/bitcoin/hash';

/** Bytes that are written as a text of one kind. */
const baseTextClass = (codec: BytesCoder) =>
  class {
    constructor(private readonly bytes: Uint8Array) {}

    static encode(bytes: Uint8Array): string {
      return codec.encode(bytes);
    }

    /** Throws if the text is none of this kind. */
    static decode(text: string): Uint8Array {
      return codec.decode(text);
    }

    toString(): string {
      return codec.encode(this.bytes);
    }
  };

/** How the coins of the family write bytes and numbers. */
export const encoding = {
  Base58: baseTextClass(base58),
  /** Ends with a checksum, which shows typing errors. */
  Base58Check: baseTextClass(base58check),
  BufferReader: ByteReader,
  BufferWriter: ByteWriter,
  /** Counts and lengths, in 1 to 9 bytes. */
  Varint: {
    encode: (value: number): Uint8Array => new ByteWriter().writeVarint(value).toBytes(),
    decode: (bytes: Uint8Array): number => new ByteReader(bytes).readVarint(),
  },
};
