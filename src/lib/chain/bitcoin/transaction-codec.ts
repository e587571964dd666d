/*
 * Turns the bytes of a transaction into plain fields and back. Reading takes everything from one
 * shared `ByteReader`, so its calls must keep the order of the bytes, and writing follows the same
 * order through a `ByteWriter`. Witnesses stand apart from their inputs, behind the outputs, and
 * are joined to them by position alone. The writer can also leave them out, which gives the second
 * length that the size for fees is worked out from.
 */
import {bytesToHex, hexToBytes} from '@noble/hashes/utils.js';
import type {ByteReader} from '@/lib/chain/bitcoin/byte-reader';
import {ByteWriter} from '@/lib/chain/bitcoin/byte-writer';

interface ScriptBytes {
  toBuffer(): Uint8Array;
}

export interface Outpoint {
  readonly prevTxId: string;
  readonly outputIndex: number;
}

export interface InputFields extends Outpoint {
  readonly script: ScriptBytes;
  readonly sequenceNumber: number;
  readonly witness: readonly Uint8Array[];
}

export interface OutputFields {
  readonly satoshis: bigint;
  readonly script: ScriptBytes;
}

/** What the bytes of a transaction say. */
export interface TransactionFields {
  readonly version: number;
  readonly inputs: readonly InputFields[];
  readonly outputs: readonly OutputFields[];
  readonly lockTime: number;
}

/** Stands where the number of inputs would, and says with the flag that witnesses follow. */
const WITNESS_MARKER = 0x00;
const WITNESS_FLAG = 0x01;

/** The count may be a lie, so the list grows only as far as the bytes reach. */
export const readList = <Item>(count: number, read: () => Item): Item[] => {
  const items: Item[] = [];
  while (items.length < count) items.push(read());
  return items;
};

export const readTransaction = (reader: ByteReader) => {
  const version = reader.readUint32();
  let inputCount = reader.readVarint();
  // A zero is no count here but the marker, so the real number of inputs is read again after the
  // flag.
  const hasWitness = inputCount === WITNESS_MARKER;
  if (hasWitness) {
    const flag = reader.readUint8();
    if (flag !== WITNESS_FLAG) {
      throw new Error(
        `Expected inputs, or the flag 1 for witnesses, got the flag ${flag}`,
      );
    }
    inputCount = reader.readVarint();
  }
  // The properties are evaluated from top to bottom and each moves the reader on, so their order
  // is the order of the bytes.
  const inputs = readList(inputCount, () => ({
    prevTxId: bytesToHex(reader.readReverse(32)),
    outputIndex: reader.readUint32(),
    script: reader.readVarBytes(),
    sequenceNumber: reader.readUint32(),
  }));
  const outputs = readList(reader.readVarint(), () => ({
    satoshis: reader.readUint64(),
    script: reader.readVarBytes(),
  }));
  const complete = inputs.map(input => ({
    ...input,
    witness: hasWitness ? readList(reader.readVarint(), () => reader.readVarBytes()) : [],
  }));
  return {version, inputs: complete, outputs, lockTime: reader.readUint32()};
};

export const writeOutpoint = (
  writer: ByteWriter,
  {prevTxId, outputIndex}: Outpoint,
): void => {
  // The hex form of an id runs against the order of its bytes in the transaction, so it is
  // reversed here and in `readTransaction`.
  writer.writeReverse(hexToBytes(prevTxId)).writeUint32(outputIndex);
};

export const writeOutput = (
  writer: ByteWriter,
  {satoshis, script}: OutputFields,
): void => {
  writer.writeUint64(satoshis).writeVarBytes(script.toBuffer());
};

/** Without a witness the bytes have the older form, which all four coins share. */
export const writeTransaction = (
  {version, inputs, outputs, lockTime}: TransactionFields,
  withWitness = inputs.some(({witness}) => witness.length > 0),
): Uint8Array => {
  const writer = new ByteWriter().writeUint32(version);
  if (withWitness) writer.writeUint8(WITNESS_MARKER).writeUint8(WITNESS_FLAG);
  writer.writeVarint(inputs.length);
  for (const input of inputs) {
    writeOutpoint(writer, input);
    writer.writeVarBytes(input.script.toBuffer()).writeUint32(input.sequenceNumber);
  }
  writer.writeVarint(outputs.length);
  for (const output of outputs) writeOutput(writer, output);
  if (withWitness) {
    // An input without a witness still gets a count of zero, because the reader expects one list
    // per input.
    for (const {witness} of inputs) {
      writer.writeVarint(witness.length);
      for (const item of witness) writer.writeVarBytes(item);
    }
  }
  return writer.writeUint32(lockTime).toBytes();
};

/** The size that fees are paid for: bytes of a witness count for a quarter. */
export const virtualSize = (transaction: TransactionFields): bigint => {
  const withoutWitness = writeTransaction(transaction, false).length;
  const full = writeTransaction(transaction).length;
  // With 100 bytes without witnesses and 210 with them, this is (300 + 210) / 4 = 127.5, rounded
  // up to 128.
  return BigInt(Math.ceil((3 * withoutWitness + full) / 4));
};
