/**
 * Reads numbers and texts of bytes from front to back, in the way that transactions and blocks
 * are written. Numbers stand with their lowest byte first.
 */
export class ByteReader {
  private position = 0;
  private readonly view: DataView;

  constructor(private readonly bytes: Uint8Array) {
    this.view = new DataView(bytes.buffer, bytes.byteOffset, bytes.byteLength);
  }

  get remaining(): number {
    return this.bytes.length - this.position;
  }

  /** Moves on over the next bytes and tells where they begin. */
  private skip(length: number): number {
    if (length > this.remaining) {
      throw new Error(`Expected ${length} more bytes, got ${this.remaining}`);
    }
    const start = this.position;
    this.position += length;
    return start;
  }

  /** A copy, so that a later change of the source changes nothing that was read. */
  read(length: number): Uint8Array {
    const start = this.skip(length);
    // Not with `slice`, which gives a view of a Node buffer and no copy.
    return new Uint8Array(this.bytes.subarray(start, start + length));
  }

  /** The next bytes in reverse order, as hashes are shown to people. */
  readReverse(length = this.remaining): Uint8Array {
    return this.read(length).reverse();
  }

  readUint8(): number {
    return this.view.getUint8(this.skip(1));
  }

  readUint16(): number {
    return this.view.getUint16(this.skip(2), true);
  }

  readUint32(): number {
    return this.view.getUint32(this.skip(4), true);
  }

  readUint64(): bigint {
    return BigInt(this.readUint32()) + (BigInt(this.readUint32()) << 32n);
  }

  /** A count or a length, in 1 to 9 bytes. Only the shortest form is good. */
  readVarint(): number {
    const first = this.readUint8();
    if (first < 0xfd) return first;
    const [value, smallest] =
      first === 0xfd
        ? [this.readUint16(), 0xfd]
        : first === 0xfe
          ? [this.readUint32(), 0x1_0000]
          : [Number(this.readUint64()), 0x1_0000_0000];
    if (value < smallest || !Number.isSafeInteger(value)) {
      throw new Error(`The number ${value} is too large or written too long`);
    }
    return value;
  }

  /** Bytes that stand behind their length. */
  readVarBytes(): Uint8Array {
    return this.read(this.readVarint());
  }
}
