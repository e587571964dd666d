/*
 * Tests proofs that transactions are in a block, first with a published example and altered copies
 * of it, then with trees built here. The helper functions hash a pair of nodes and put another
 * root into the header, so that a made-up tree can fit its block. The last test writes proofs by
 * its own means and expects the class to find the chosen transactions again.
 */
import {QuendraLib} from '@/lib/chain/bitcoin/libraries';

const {MerkleBlock, crypto} = QuendraLib;

const parentOf = (left: string, right: string): string => {
  const pair = Buffer.from(left + right, 'hex');
  return Buffer.from(crypto.Hash.sha256sha256(pair)).toString('hex');
};

// The example of the protocol's published description: one of seven transactions.
const header =
  '0100000082bb869cf3a793432a66e826e05a6fc37469f8efb7421dc880670100000000007f16c5962e8bd963659c793ce370d95f093bc7e367117b3c30c1f8fdd0d9728776381b4d4c86041b554b8529';
const hashes = [
  '3612262624047ee87660be1a707519a443b1c1ce3d248cbfc6c15870f6c5daa2',
  '019f5b01d4195ecbc9398fbf3c3b1fa9bb3183301d7a1fb3bd174fcfa40a2b65',
  '41ed70551dd7e841883ab8f0b16bf04176b7d1480e4f0af9f3d4c3595768d068',
  '20d2a7bc994987302e5b1ac80fc425fe25f8b63169ea78e68fbaaefa59379bbf',
];
const all = hashes.join('');
/**
 * Seven transactions, four hashes and one byte of flags. 1d is 00011101 in bits and is read from
 * the lowest: 1, 0, 1, 1, 1, 0, 0. The second hash is the match, at place 4 of the lowest row.
 */
const text = `${header}0700000004${all}011d`;

test('shows that a transaction is in a published block', () => {
  const block = new MerkleBlock(text);
  expect(block.header.hasProofOfWork()).toBe(true);
  expect(block.transactionIds).toEqual([
    '652b0aa4cf4f17bdb31f7a1d308331bba91f3b3cbf8f39c9cb5e19d4015b9f01',
  ]);
  expect(block.toString()).toBe(text);
});

// With flags 15 the walk ends after three of the four hashes. With five transactions, rows without
// a right neighbour shorten the way, and it needs just two.
test.each([
  ['another hash', `0700000004${all.replace('019f', '029f')}011d`, "don't belong"],
  ['another match', `0700000004${all}0115`, 'more than'],
  ['another number of transactions', `0500000004${all}011d`, 'more than'],
  ['a hash too few', `0700000003${hashes.slice(1).join('')}011d`, 'lacks a hash'],
  ['a hash too many', `0700000005${all}${hashes[0]}011d`, 'more than'],
  ['a byte too many for the way', `0700000004${all}021d00`, 'more than'],
  ['no transactions', '000000000000', 'at least one'],
])('refuses %s', (_what, proof, message) => {
  // The proof is checked when the ids are asked for, not while the bytes are read.
  expect(() => new MerkleBlock(header + proof).transactionIds).toThrow(message);
});

/**
 * Version and previous block take 36 bytes, or 72 hex digits; the root fills the next 64.
 */
const headerOf = (root: string): string => header.slice(0, 72) + root + header.slice(136);

test('refuses a tree that shows a hash beside itself, which can be made up', () => {
  const [hash = ''] = hashes;
  // Flags 07 lead from the root to both leaves. The root fits the header, so nothing but the
  // comparison of neighbours can refuse this tree.
  const proof = `${headerOf(parentOf(hash, hash))}0200000002${hash}${hash}0107`;
  expect(() => new MerkleBlock(proof).transactionIds).toThrow('twice');
});

// The rows have 100, 50, 25, 13, 7, 4, 2 and 1 hashes. Place 99 runs along the right edge, where a
// hash in an odd row has no neighbour.
test.each([[[0]], [[99]], [[3, 57, 58, 98]]])('shows %j of 100 transactions', chosen => {
  let row = Array.from({length: 100}, (_, at) => `${at}`.padStart(64, '0'));
  const rows = [row];
  while (row.length > 1) {
    const below = row;
    row = below.flatMap((hash, at) =>
      at % 2 ? [] : parentOf(hash, below[at + 1] ?? hash),
    );
    rows.push(row);
  }
  // As a node writes it: a bit for each place on the way, and a hash wherever the way ends.
  let bits = '';
  const ends: string[] = [];
  const visit = (height: number, at: number): void => {
    const hash = rows[height]?.[at];
    if (!hash) return;
    // Shifting a place by the height gives its ancestor in that row: place 57 lies below place 7
    // of row 3.
    const leadsOn = chosen.some(place => place >> height === at);
    // Each new bit goes in front, so the first one ends up lowest.
    bits = (leadsOn ? '1' : '0') + bits;
    if (height === 0 || !leadsOn) ends.push(hash);
    else for (const side of [0, 1]) visit(height - 1, 2 * at + side);
  };
  visit(rows.length - 1, 0);
  const byte = (value: number) => value.toString(16).padStart(2, '0');
  // Groups are counted from the end, so a shorter one comes first: 11 bits split into 3 and 8.
  // Reversing them below puts the byte with the earliest bits in front.
  const flags =
    bits.match(/.{1,8}(?=(.{8})*$)/g)?.map(each => Number.parseInt(each, 2)) ?? [];
  const proof =
    [100, 0, 0, 0, ends.length].map(byte).join('') +
    ends.join('') +
    [flags.length, ...flags.reverse()].map(byte).join('');
  // Ids show the bytes in reverse, so the number at the end of a hash stands at the start of its
  // id.
  expect(new MerkleBlock(headerOf(row.join('')) + proof).transactionIds).toEqual(
    chosen.map(at => `${at}`.padStart(2, '0').padEnd(64, '0')),
  );
});
