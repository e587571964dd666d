import {ByteWriter} from '@/lib/chain/bitcoin/byte-writer';
import {sha256sha256} from '@/lib/chain/bitcoin/hash';
import {
  type InputFields,
  type TransactionFields,
  writeOutpoint,
  writeOutput,
  writeTransaction,
} from '@/lib/chain/bitcoin/transaction-codec';

const OUTPOINT_LENGTH = 36;
const SEQUENCE_LENGTH = 4;

const noScript = {toBuffer: () => Uint8Array.of()};

const writeList = <Item>(
  items: readonly Item[],
  write: (writer: ByteWriter, item: Item) => void,
): Uint8Array => {
  const writer = new ByteWriter();
  for (const item of items) write(writer, item);
  return writer.toBytes();
};

const writeSequence = (writer: ByteWriter, {sequenceNumber}: InputFields): void => {
  writer.writeUint32(sequenceNumber);
};

export type Sighash = ReturnType<typeof sighash>;

/**
 * Makes the hashes that the signatures of a transaction sign. They cover all its inputs and
 * outputs; what they have in common is put together once.
 */
export const sighash = (transaction: TransactionFields) => {
  const {version, inputs, outputs, lockTime} = transaction;
  const blank = writeTransaction(
    {...transaction, inputs: inputs.map(input => ({...input, script: noScript}))},
    false,
  );
  // An input without a script has one byte between the two, for the script's length.
  const inputLength = OUTPOINT_LENGTH + 1 + SEQUENCE_LENGTH;
  const inputsStart = new ByteWriter()
    .writeUint32(version)
    .writeVarint(inputs.length)
    .toBytes().length;
  const outpoints = writeList(inputs, writeOutpoint);
  const sequences = writeList(inputs, writeSequence);
  const outpointsHash = sha256sha256(outpoints);
  const sequencesHash = sha256sha256(sequences);
  const outputsHash = sha256sha256(writeList(outputs, writeOutput));

  const checkInput = (inputIndex: number): void => {
    if (!inputs[inputIndex]) throw new Error(`There is no input ${inputIndex}`);
  };
  /** One input's part of a list whose parts are all of one length. */
  const part = (list: Uint8Array, length: number, inputIndex: number): Uint8Array =>
    list.subarray(inputIndex * length, (inputIndex + 1) * length);

  return {
    /** Of the transaction as if the signed input alone had a script. */
    legacy(inputIndex: number, script: Uint8Array, sigtype: number): Uint8Array {
      checkInput(inputIndex);
      const before = inputsStart + inputIndex * inputLength + OUTPOINT_LENGTH;
      return sha256sha256(
        new ByteWriter()
          .write(blank.subarray(0, before))
          .writeVarBytes(script)
          .write(blank.subarray(before + 1))
          .writeUint32(sigtype)
          .toBytes(),
      );
    },

    /** Covers the spent amount too (BIP143): for witnesses, and for all of Bitcoin Cash. */
    withAmount(
      inputIndex: number,
      script: Uint8Array,
      satoshis: bigint,
      sigtype: number,
    ): Uint8Array {
      checkInput(inputIndex);
      return sha256sha256(
        new ByteWriter()
          .writeUint32(version)
          .write(outpointsHash)
          .write(sequencesHash)
          .write(part(outpoints, OUTPOINT_LENGTH, inputIndex))
          .writeVarBytes(script)
          .writeUint64(satoshis)
          .write(part(sequences, SEQUENCE_LENGTH, inputIndex))
          .write(outputsHash)
          .writeUint32(lockTime)
          .writeUint32(sigtype)
          .toBytes(),
      );
    },
  };
};
