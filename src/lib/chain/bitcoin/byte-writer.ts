/*
 * Collects byte arrays in the order of the calls and joins them only in `toBytes`. The number
 * methods write the lowest byte first and, like the rest, end in `write`, whose returned `this`
 * lets calls be chained.
 */
import {concatBytes} from '@noble/hashes/utils.js';

/** Writes what `ByteReader` reads. An array of bytes keeps the lowest 8 bits of a number. */
export class ByteWriter {
  private readonly pieces: Uint8Array[] = [];

  write(bytes: Uint8Array): this {
    // Kept by reference: a change to the array before `toBytes` shows in the result.
    this.pieces.push(bytes);
    return this;
  }

  writeReverse(bytes: Uint8Array): this {
    // `reverse` works in place, so the copy spares the caller's array.
    return this.write(Uint8Array.from(bytes).reverse());
  }

  writeUint8(value: number): this {
    return this.write(Uint8Array.of(value));
  }

  writeUint16(value: number): this {
    return this.write(Uint8Array.of(value, value >> 8));
  }

  writeUint32(value: number): this {
    return this.write(Uint8Array.of(value, value >> 8, value >> 16, value >> 24));
  }

  writeUint64(value: bigint): this {
    // In halves: the engine of a phone may lack `setBigUint64`.
    this.writeUint32(Number(value & 0xffff_ffffn));
    return this.writeUint32(Number(value >> 32n));
  }

  /**
   * The first byte tells the width: 252 becomes fc, 253 becomes fd fd 00.
   */
  writeVarint(value: number): this {
    if (value < 0xfd) return this.writeUint8(value);
    if (value <= 0xffff) return this.writeUint8(0xfd).writeUint16(value);
    if (value <= 0xffff_ffff) return this.writeUint8(0xfe).writeUint32(value);
    return this.writeUint8(0xff).writeUint64(BigInt(value));
  }

  writeVarBytes(bytes: Uint8Array): this {
    return this.writeVarint(bytes.length).write(bytes);
  }

  toBytes(): Uint8Array {
    return concatBytes(...this.pieces);
  }
}
