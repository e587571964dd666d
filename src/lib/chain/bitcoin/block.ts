/*
 * Reads a whole block into a header and its transactions, and writes the same layout back. Reading
 * takes the header first, then a count, then that many transactions. It doesn't compare them with
 * the header or check the work, so callers must ask for both separately.
 */
import {bytesToHex, hexToBytes} from '@noble/hashes/utils.js';
import {
  type BlockHeader,
  type BlockHeaderClass,
  hashText,
} from '@/lib/chain/bitcoin/block-header';
import {ByteWriter} from '@/lib/chain/bitcoin/byte-writer';
import {merkleRoot} from '@/lib/chain/bitcoin/merkle-tree';
import {readWhole} from '@/lib/chain/bitcoin/read-whole';
import type {Transaction, TransactionClass} from '@/lib/chain/bitcoin/transaction';
import {readList} from '@/lib/chain/bitcoin/transaction-codec';

/** The blocks of one coin. */
export const blockClass = (
  BlockHeader: BlockHeaderClass,
  Transaction: TransactionClass,
) =>
  class Block {
    readonly header: BlockHeader;
    readonly transactions: readonly Transaction[];

    constructor(source: string | Uint8Array) {
      // The order of the two entries matters, as both move the same reader on. A header whose work
      // was done on another coin's block throws before any transaction is read.
      [this.header, this.transactions] = readWhole(source, reader => [
        BlockHeader.readFrom(reader),
        readList(reader.readVarint(), () => Transaction.readFrom(reader)),
      ]);
    }

    get id(): string {
      return this.header.id;
    }

    /** Whether the transactions are the ones that the header was made for. */
    hasTransactionsOfHeader(): boolean {
      const ids = this.transactions.map(({id}) => id);
      // Repeating the last ones can leave the root as it is.
      if (ids.length === 0 || new Set(ids).size < ids.length) return false;
      // Ids are text with the last byte first, so they are turned back into hash order for the
      // tree. The reversal in place touches only the fresh array from `hexToBytes`.
      const root = merkleRoot(ids.map(id => hexToBytes(id).reverse()));
      return hashText(root) === this.header.merkleRoot;
    }

    toBuffer(): Uint8Array {
      // Must keep the order in which the constructor reads.
      const writer = new ByteWriter()
        .write(this.header.toBuffer())
        .writeVarint(this.transactions.length);
      for (const transaction of this.transactions) writer.write(transaction.toBuffer());
      return writer.toBytes();
    }

    toString(): string {
      return bytesToHex(this.toBuffer());
    }
  };
