import {QuendraLib} from '@/lib/chain/bitcoin/libraries';

const {MerkleBlock, crypto} = QuendraLib;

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
const text = `${header}0700000004${all}011d`;

test('shows that a transaction is in a published block', () => {
  const block = new MerkleBlock(text);
  expect(block.header.hasProofOfWork()).toBe(true);
  expect(block.transactionIds).toEqual([
    '652b0aa4cf4f17bdb31f7a1d308331bba91f3b3cbf8f39c9cb5e19d4015b9f01',
  ]);
  expect(block.toString()).toBe(text);
});

test.each([
  ['another hash', `0700000004${all.replace('019f', '029f')}011d`, "don't belong"],
  ['another match', `0700000004${all}0115`, 'more than'],
  ['another number of transactions', `0500000004${all}011d`, 'more than'],
  ['a hash too few', `0700000003${hashes.slice(1).join('')}011d`, 'lacks a hash'],
  ['a hash too many', `0700000005${all}${hashes[0]}011d`, 'more than'],
  ['a byte too many for the way', `0700000004${all}021d00`, 'more than'],
  ['no transactions', '000000000000', 'at least one'],
])('refuses %s', (_what, proof, message) => {
  expect(() => new MerkleBlock(header + proof).transactionIds).toThrow(message);
});

test('refuses a tree that shows a hash beside itself, which can be made up', () => {
  const [hash = ''] = hashes;
  const pair = Buffer.from(hash + hash, 'hex');
  const root = Buffer.from(crypto.Hash.sha256sha256(pair)).toString('hex');
  const madeUp = header.slice(0, 72) + root + header.slice(136);
  const proofOf = (tree: string) => () => new MerkleBlock(madeUp + tree).transactionIds;
  expect(proofOf(`0200000002${hash}${hash}0107`)).toThrow('twice');
});
