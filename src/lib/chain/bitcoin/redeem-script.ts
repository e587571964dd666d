import {bytesToHex, concatBytes, hexToBytes} from '@noble/hashes/utils.js';
import {hash160} from '@/lib/chain/bitcoin/hash';
import {opcode} from '@/lib/chain/bitcoin/opcodes';

/** No script that is spent by its hash may be longer. */
const MAX_REDEEM_SCRIPT = 520;

/** The command that puts the bytes on the stack, in its shortest form. */
export const push = (bytes: Uint8Array): Uint8Array => {
  const {length} = bytes;
  const [first = 0] = bytes;
  // Small numbers have commands of their own, and nodes pass on no other form.
  if (length === 1 && first >= 1 && first <= 16) {
    return Uint8Array.of(opcode('OP_1') + first - 1);
  }
  if (length === 1 && first === 0x81) return Uint8Array.of(opcode('OP_1NEGATE'));
  if (length < 0x4c) return concatBytes(Uint8Array.of(length), bytes);
  if (length <= 0xff) {
    return concatBytes(Uint8Array.of(opcode('OP_PUSHDATA1'), length), bytes);
  }
  if (length <= 0xffff) {
    const size = Uint8Array.of(opcode('OP_PUSHDATA2'), length & 0xff, length >> 8);
    return concatBytes(size, bytes);
  }
  throw new Error(`A script can't hold ${length} bytes in one piece`);
};

/** A script from its parts: the names of commands, parted by blanks, and bytes to push. */
export const assemble = (...parts: (string | Uint8Array)[]): Uint8Array =>
  concatBytes(
    ...parts.map(part =>
      typeof part === 'string'
        ? Uint8Array.from(part.split(' '), name => opcode(`OP_${name}`))
        : push(part),
    ),
  );

/**
 * Spent by `required` signatures of the keys. The keys stand in ascending order (BIP67), so
 * all members of a wallet get the same address whatever order they know each other in.
 */
export const multisigScript = (
  publicKeys: readonly Uint8Array[],
  required: number,
): Uint8Array => {
  const count = publicKeys.length;
  if (required < 1 || required > count) {
    throw new Error(`Expected 1 to ${count} required signatures, got ${required}`);
  }
  // Three commands, and each key behind its length.
  const length = publicKeys.reduce((sum, key) => sum + 1 + key.length, 3);
  if (length > MAX_REDEEM_SCRIPT) {
    throw new Error(
      `Expected a script of at most ${MAX_REDEEM_SCRIPT} bytes, but that of ${count} public keys has ${length}`,
    );
  }
  // Hex texts have the order of their bytes.
  const keys = publicKeys.map(bytesToHex).sort().map(hexToBytes);
  return assemble(`${required}`, ...keys, `${count} CHECKMULTISIG`);
};

/** The root of the keys' hashes, and how many steps lead to it from a key. */
const keyTree = (
  publicKeys: readonly Uint8Array[],
): {root: Uint8Array; depth: number} => {
  let row = publicKeys.map(hash160);
  let depth = 0;
  while (row.length > 1) {
    row = row.flatMap((left, at) =>
      at % 2 ? [] : hash160(concatBytes(left, row[at + 1] ?? left)),
    );
    depth += 1;
  }
  const [root] = row;
  if (!root) throw new Error('An escrow needs the public key of at least one input');
  return {root, depth};
};

/** Takes the output to spend out of the text that an input's signature signs. */
const takeOutpoint = [
  Uint8Array.of(68),
  'SPLIT NIP',
  Uint8Array.of(36),
  'SPLIT DROP',
] as const;

/**
 * Lets a merchant take a payment at once. The payer gets the deposit back with the reclaim
 * key. Whoever shows that the payer spent one of the payment's inputs twice may take it: two
 * texts that differ, name the same output to spend, and are both signed by a key of the
 * inputs.
 *
 * Stack for the claim, the top last: signature and text, the other signature and text, then
 * for each step down the tree the neighbour's hash and whether it stands on the right (1) or
 * on the left (0), then the key.
 */
export const escrowScript = (
  inputPublicKeys: readonly Uint8Array[],
  reclaimPublicKey: Uint8Array,
): Uint8Array => {
  const {root, depth} = keyTree(inputPublicKeys);
  const climb = Array.from({length: depth}, () => 'SWAP IF SWAP ENDIF CAT HASH160');
  return assemble(
    'DUP HASH160',
    hash160(reclaimPublicKey),
    'EQUAL IF CHECKSIG ELSE DUP TOALTSTACK HASH160',
    ...climb,
    root,
    'EQUALVERIFY',
    // The texts differ …
    'DUP 3 PICK EQUAL NOT VERIFY',
    // … but spend the same output, …
    'DUP',
    ...takeOutpoint,
    '3 PICK',
    ...takeOutpoint,
    'EQUALVERIFY',
    // … and the key has signed both.
    'SHA256 FROMALTSTACK DUP TOALTSTACK CHECKDATASIGVERIFY',
    'SHA256 FROMALTSTACK CHECKDATASIG ENDIF',
  );
};
