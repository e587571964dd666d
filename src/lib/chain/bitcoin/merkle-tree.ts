import {equalBytes} from '@noble/curves/utils.js';
import {concatBytes} from '@noble/hashes/utils.js';
import {sha256sha256} from '@/lib/chain/bitcoin/hash';
import {checkData} from '@/lib/chain/bitcoin/preconditions';

/** The last hash of a row may have no neighbour, and then stands for it too. */
const parentOf = (left: Uint8Array, right = left): Uint8Array =>
  sha256sha256(concatBytes(left, right));

/** The one hash that stands for all of them in their order. */
export const merkleRoot = (row: readonly Uint8Array[]): Uint8Array => {
  const [root] = row;
  checkData(root !== undefined, 'A tree of hashes needs at least one');
  return row.length === 1
    ? root
    : merkleRoot(row.flatMap((hash, at) => (at % 2 ? [] : parentOf(hash, row[at + 1]))));
};

/** As much of a tree as it takes to show that some of its hashes are in it (BIP37). */
export interface PartialTree {
  /** The number of hashes in the lowest row of the whole tree. */
  readonly width: number;
  readonly hashes: readonly Uint8Array[];
  /** A bit for each place on the way, that of the first one lowest: does it lead to a match? */
  readonly flags: Uint8Array;
}

/** The root that the hashes lead to, and those that the tree is there to show. */
export const readPartialTree = ({width, hashes, flags}: PartialTree) => {
  checkData(width > 0, 'A tree of hashes needs at least one');
  const widths = [width];
  for (let row = width; row > 1; widths.push(row)) row = Math.ceil(row / 2);

  const matches: Uint8Array[] = [];
  let hashesRead = 0;
  let flagsRead = 0;

  const visit = (row: number, at: number): Uint8Array => {
    const flag = ((flags[flagsRead >> 3] ?? 0) >> (flagsRead & 7)) & 1;
    flagsRead += 1;
    if (row === 0 || !flag) {
      const hash = hashes[hashesRead];
      checkData(hash !== undefined, 'The tree lacks a hash');
      hashesRead += 1;
      if (flag) matches.push(hash);
      return hash;
    }
    const left = visit(row - 1, 2 * at);
    if (2 * at + 1 === widths[row - 1]) return parentOf(left);
    const right = visit(row - 1, 2 * at + 1);
    // Two trees can have one root if a hash may stand beside itself.
    checkData(!equalBytes(left, right), 'The tree holds a hash twice');
    return parentOf(left, right);
  };

  const root = visit(widths.length - 1, 0);
  checkData(
    hashesRead === hashes.length && Math.ceil(flagsRead / 8) === flags.length,
    'The tree holds more than its way needs',
  );
  return {root, matches};
};
