/*
 * Checks how headers are read and how their work is judged, starting from the first blocks of four
 * coins as 80 bytes of hex. Altered copies of those texts then cover a changed nonce, targets at
 * and beyond the valid range, and a version that marks work done elsewhere.
 */
import {
  QuendraLib,
  QuendraLibCash,
  QuendraLibDoge,
  QuendraLibLtc,
} from '@/lib/chain/bitcoin/libraries';

const noParent = '00'.repeat(32);
const bitcoinGenesis = `01000000${noParent}3ba3edfd7a7b12b27ac72c3e67768f617fc81bc3888a51323a9fb8aa4b1e5e4a29ab5f49ffff001d1dac2b7c`;
const litecoinGenesis = `01000000${noParent}d9ced4ed1130f7b7faad9be25323ffafa33232a17c3edf6cfd97bee6bafbdd97b9aa8e4ef0ff0f1ecd513f7c`;
const dogecoinGenesis = `01000000${noParent}696ad20e2dd4365c7459b4a4a5af743d5e92c6da3229e6532cd605f6533f2a5b24a6a152f0ff0f1e67860100`;

test.each([
  [
    'Bitcoin',
    QuendraLib,
    bitcoinGenesis,
    '000000000019d6689c085ae165831e934ff763ae46a2a6c172b3f1b60a8ce26f',
  ],
  [
    'Bitcoin Cash',
    QuendraLibCash,
    bitcoinGenesis,
    '000000000019d6689c085ae165831e934ff763ae46a2a6c172b3f1b60a8ce26f',
  ],
  [
    'Litecoin',
    QuendraLibLtc,
    litecoinGenesis,
    '12a765e31ffd4059bada1e25190f6e98c99d9714d334efa41a195a7e7e04bfe2',
  ],
  [
    'Dogecoin',
    QuendraLibDoge,
    dogecoinGenesis,
    '1a91e3dace36e2be3bf030a65679fe821aa1d6ef92e7c9902eb318182c355691',
  ],
])('the first block of %s', (_coin, {BlockHeader}, text, id) => {
  const header = new BlockHeader(text);
  // The id is a double SHA-256 for all four coins, but Litecoin and Dogecoin measure work with
  // scrypt, so there the next check covers a different hash.
  expect(header.id).toBe(id);
  expect(header.hasProofOfWork()).toBe(true);
  expect(new BlockHeader(header.toBuffer()).toString()).toBe(text);
  // The last number but one step on.
  const tampered = text.replace(/..(?=.{6}$)/, digits => (digits === '1d' ? '1e' : '1d'));
  // The replaced pair is the lowest byte of the nonce: 1d becomes 1e for Bitcoin, while cd and 67
  // become 1d.
  expect(new BlockHeader(tampered).hasProofOfWork()).toBe(false);
});

test('reads every field', () => {
  expect(new QuendraLib.BlockHeader(bitcoinGenesis)).toMatchObject({
    version: 1,
    prevId: noParent,
    merkleRoot: '4a5e1e4baab89f3a32518a88c31bc87f618f76673e2cc77ab2127b7afdeda33b',
    time: 1231006505,
    bits: 0x1d00ffff,
    nonce: 2083236893,
  });
});

test('half of all hashes meet the easiest target, and none an impossible one', () => {
  // Starting at 10 keeps the nonce at two digits, so the header stays 80 bytes long.
  for (let nonce = 10; nonce < 30; nonce += 1) {
    const headerWith = (bits: string) =>
      new QuendraLib.BlockHeader(
        bitcoinGenesis.replace(/ffff001d.{8}$/, `${bits}${nonce}000000`),
      );
    const header = headerWith('ffff7f20');
    // The bits read as 0x207fffff, which puts 0x7fffff 8 * (0x20 - 3) = 232 places up, so the
    // first six digits of the id decide.
    expect(header.hasProofOfWork()).toBe(header.id < '7fffff');
    const belowZero = headerWith('ffffff20');
    const beyond256Bits = headerWith('ffff7f21');
    // 0x20ffffff has the sign bit set, and 0x217fffff moves 23 bits up by 240 places, past 256.
    // Both targets become 0.
    for (const each of [belowZero, beyond256Bits]) {
      expect(each.hasProofOfWork()).toBe(false);
    }
  }
});

test('has no word on work that was done on the block of another coin', () => {
  const {Block, BlockHeader} = QuendraLibDoge;
  const text = dogecoinGenesis.replace(/^.{8}/, '02016200');
  // 02016200 reads as 0x00620102, which contains the flag 0x100. The constructor accepts it, and
  // only the question about work throws.
  expect(() => new BlockHeader(text).hasProofOfWork()).toThrow("another coin's");
  // The version is refused before the transaction count is read, so its absence here doesn't
  // matter.
  expect(() => new Block(text)).toThrow("another coin's");
});
