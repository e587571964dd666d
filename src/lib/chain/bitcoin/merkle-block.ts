/*
 * Reads a block header together with a partial hash tree, and gives the ids of the transactions
 * the tree proves to be in that block. Construction only takes the bytes apart; the proof is
 * worked out whenever the ids are asked for. The same parts can be written back as bytes or hex.
 */
import {bytesToHex, concatBytes} from '@noble/hashes/utils.js';
import {
  type BlockHeader,
  type BlockHeaderClass,
  hashText,
} from '@/lib/chain/bitcoin/block-header';
import {ByteWriter} from '@/lib/chain/bitcoin/byte-writer';
import {type PartialTree, readPartialTree} from '@/lib/chain/bitcoin/merkle-tree';
import {checkData} from '@/lib/chain/bitcoin/preconditions';
import {readWhole} from '@/lib/chain/bitcoin/read-whole';
import {readList} from '@/lib/chain/bitcoin/transaction-codec';

/** Shows that some transactions are in a block without all the others (BIP37). */
export const merkleBlockClass = (BlockHeader: BlockHeaderClass) =>
  class MerkleBlock {
    readonly header: BlockHeader;
    private readonly tree: PartialTree;

    constructor(source: string | Uint8Array) {
      // The fields stand in the order of the bytes, since each call moves the reader on.
      // Reordering them would read the wrong values.
      [this.header, this.tree] = readWhole(source, reader => [
        BlockHeader.readFrom(reader),
        {
          width: reader.readUint32(),
          hashes: readList(reader.readVarint(), () => reader.read(32)),
          flags: reader.readVarBytes(),
        },
      ]);
    }

    /** The ids of the transactions that are in the block; throws if the proof is wrong. */
    get transactionIds(): string[] {
      // The ids may be used only once the computed root equals that of the header. A proof without
      // matches gives an empty list.
      const {root, matches} = readPartialTree(this.tree);
      checkData(
        hashText(root) === this.header.merkleRoot,
        `The hashes don't belong to the block ${this.header.id}`,
      );
      return matches.map(hashText);
    }

    toBuffer(): Uint8Array {
      const {width, hashes, flags} = this.tree;
      return new ByteWriter()
        .write(this.header.toBuffer())
        .writeUint32(width)
        .writeVarint(hashes.length)
        .write(concatBytes(...hashes))
        .writeVarBytes(flags)
        .toBytes();
    }

    toString(): string {
      return bytesToHex(this.toBuffer());
    }
  };
