/*
 * Puts a real block together from the hex of its header and two transactions, and checks that it
 * is read, identified and written back unchanged. Variants with altered, reordered, missing or
 * repeated transactions must parse but fail the comparison with the header's Merkle root. Texts
 * that end too early or too late must not parse at all.
 */
import {bytesToHex} from '@noble/hashes/utils.js';
import {Block as OtherBlock, Transaction} from 'bitcoinjs-lib';
import {QuendraLib} from '@/lib/chain/bitcoin/libraries';

// Block 170 of Bitcoin, which holds the first payment from one person to another.
const header =
  '0100000055bd840a78798ad0da853f68974f3d183e2bd1db6a842c1feecf222a00000000ff104ccb05421ab93e63f8c3ce5c2c2e9dbb37de2764b3a3175c8166562cac7d51b96a49ffff001d283e9e70';
const reward =
  '01000000010000000000000000000000000000000000000000000000000000000000000000ffffffff0704ffff001d0102ffffffff0100f2052a01000000434104d46c4968bde02899d2aa0963367c7a6ce34eec332b32e42e5f3407e052d64ac625da6f0718e7b302140434bd725706957c092db53805b821a85b23a7ac61725bac00000000';
/**
 * Spends 50 bitcoins into two outputs: 00ca9a3b is 0x3b9aca00, or 10 bitcoins in the smallest
 * unit, and 00286bee is 40.
 */
const payment =
  '0100000001c997a5e56e104102fa209c6a852dd90660a20b2d9c352423edce25857fcd3704000000004847304402204e45e16932b8af514961a1d3a1a25fdf3f4f7732e9d624c6c61548ab5fb8cd410220181522ec8eca07de4860a4acdd12909d831cc56cbbac4622082221a8768d1d0901ffffffff0200ca9a3b00000000434104ae1a62fe09c5f51b13905f07f06b99a2f7159b2225f374cd378d71302fa28414e7aab37397f554a7df5f142c21c1b7303b8a0626f1baded5c72a704f7e6cd84cac00286bee0000000043410411db93e1dcdb8a016b49840f8c53bc1eb68a382e97b1482ecad7b148a6909a5cb2e0eaddfb84ccf9744464f82e160bfa9b8b64f9d4c03f999b8643f656b412a3ac00000000';

const {Block} = QuendraLib;

test('a published block', () => {
  const text = `${header}02${reward}${payment}`;
  const block = new Block(text);
  expect(block.id).toBe(
    '00000000d1145790a8694403d4063f323d499e655c83426834d4ce2f8dd4a2ee',
  );
  expect(block.transactions.map(({id}) => id)).toEqual([
    'b1fea52486ce0c62bb442b530a3f0132b826c74e473d1f2c220bfa78111c5082',
    'f4184fc596403b9d638783cf57adfe4c75c605f6356fbc91338530e9831e9e16',
  ]);
  expect(block.hasTransactionsOfHeader()).toBe(true);
  expect(block.toString()).toBe(text);
});

// The leading two digits are the transaction count and must match what follows, or the constructor
// would throw before the root is compared.
test.each([
  ['another amount', `02${reward}${payment.replace('00ca9a3b', '01ca9a3b')}`],
  ['another order', `02${payment}${reward}`],
  ['one missing', `01${reward}`],
  ['none', '00'],
])('notices %s', (_what, transactions) => {
  expect(new Block(header + transactions).hasTransactionsOfHeader()).toBe(false);
});

test('notices a last transaction that stands twice, which leaves the root as it is', () => {
  // The last four bytes are the lock time. Setting it to 1 gives a third transaction with an id of
  // its own.
  const other = payment.replace(/.{8}$/, '01000000');
  const three = [reward, payment, other];
  // Another library computes the root, so the expectation doesn't rest on the code under test.
  const root = OtherBlock.calculateMerkleRoot(
    three.map(text => Transaction.fromHex(text)),
  );
  // In hex, the version and the parent's hash fill digits 0 to 71 and the root 72 to 135. The new
  // header no longer has valid work, which neither reading nor the root check looks at.
  const ownHeader = header.slice(0, 72) + bytesToHex(root) + header.slice(136);
  const isWhole = (...transactions: string[]) =>
    new Block(
      `${ownHeader}0${transactions.length}${transactions.join('')}`,
    ).hasTransactionsOfHeader();
  expect(isWhole(...three)).toBe(true);
  // An odd last hash is paired with itself, so a, b, c and a, b, c, c share one root; only the
  // check for repeated ids tells them apart.
  expect(isWhole(...three, other)).toBe(false);
});

test.each([
  ['an end that is missing', `02${reward}`],
  ['more behind the end', `01${reward}00`],
])('refuses %s', (_what, transactions) => {
  expect(() => new Block(header + transactions)).toThrow(/bytes/);
});
