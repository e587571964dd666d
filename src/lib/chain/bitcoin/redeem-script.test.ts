/*
 * Checks pushes of data against bitcoinjs-lib, and runs the escrow script in a small stack
 * machine. That machine, passes, starts from a given stack and answers false as soon as a command
 * throws. The escrow tests make fresh keys for each number of inputs and build the stacks that
 * take the deposit back or claim it with two signatures of one key; wayUp supplies the hashes that
 * link this key to the root.
 */
import {createHash, randomBytes} from 'node:crypto';
import {bytesToHex} from '@noble/hashes/utils.js';
import {opcodes as op, script as otherScript} from 'bitcoinjs-lib';
import {QuendraLibCash} from '@/lib/chain/bitcoin/libraries';
import {escrowScript, push} from '@/lib/chain/bitcoin/redeem-script';

const {Address, PrivateKey} = QuendraLibCash;
const {ECDSA, Signature} = QuendraLibCash.crypto;
type Key = InstanceType<typeof PrivateKey>;

const hash = (name: string, bytes: Uint8Array): Uint8Array =>
  Uint8Array.from(createHash(name).update(bytes).digest());
const sha256 = (bytes: Uint8Array) => hash('sha256', bytes);
const hash160 = (bytes: Uint8Array) => hash('ripemd160', sha256(bytes));
const join = (...parts: Uint8Array[]) => Uint8Array.from(Buffer.concat(parts));

test.each([0, 1, 2, 75, 76, 255, 256, 520])(
  '%i bytes are pushed in the shortest way',
  length => {
    // A single byte of 1 to 16, or 0x81 for minus one, has a command of its own, while 0 and 17
    // need a length before them.
    for (const byte of [0, 1, 16, 17, 0x81]) {
      const bytes = new Uint8Array(length).fill(byte);
      expect(push(bytes)).toEqual(Uint8Array.from(otherScript.compile([bytes])));
    }
  },
);

// The other library knows only the commands of Bitcoin.
const SPLIT = 0x7f;
const CHECKDATASIG = 0xba;
const CHECKDATASIGVERIFY = 0xbb;

/** Whether the script lets the stack pass, by the rules of the Bitcoin Cash nodes. */
const passes = (
  script: Uint8Array,
  start: Uint8Array[],
  spending: Uint8Array,
): boolean => {
  const stack = [...start];
  const aside: Uint8Array[] = [];
  const branches: boolean[] = [];
  // An empty item is still an object and passes the check, so only a missing one throws.
  const take = (from = stack): Uint8Array => {
    const top = from.pop();
    if (!top) throw new Error('The stack is empty');
    return top;
  };
  // An item without bytes, or with zeros alone, counts as false.
  const takeTruth = () => take().some(byte => byte !== 0);
  const putTruth = (truth: boolean) => stack.push(Uint8Array.from(truth ? [1] : []));
  const equal = () => Buffer.compare(take(), take()) === 0;
  const must = (truth: boolean) => {
    if (!truth) throw new Error('The script demands something else');
  };
  const isSigned = (key: Uint8Array, digest: Uint8Array, signature: Uint8Array) =>
    ECDSA.verify(digest, Signature.fromString(bytesToHex(signature)), {
      toBuffer: () => key,
    });
  // Arguments are evaluated from left to right, which gives the order on the stack: the key on
  // top, below it the message, then the signature.
  const isDataSigned = () => isSigned(take(), sha256(take()), take());
  const commands: Record<number, () => unknown> = {
    [op.OP_VERIFY]: () => must(takeTruth()),
    [op.OP_TOALTSTACK]: () => aside.push(take()),
    [op.OP_FROMALTSTACK]: () => stack.push(take(aside)),
    [op.OP_DROP]: () => take(),
    [op.OP_DUP]: () => stack.push(...[take()].flatMap(top => [top, top])),
    [op.OP_NIP]: () => stack.splice(-2, 1),
    // The count is taken off before the stack is indexed: 0 copies the top item, 2 the third from
    // the top. Reaching too deep ends in take([]), which throws.
    [op.OP_PICK]: () => stack.push(stack.at(-1 - (take()[0] ?? 0)) ?? take([])),
    [op.OP_SWAP]: () => stack.push(take(), take()),
    // The top item becomes the right part, the one below it the left.
    [op.OP_CAT]: () =>
      stack.push([take(), take()].reduce((right, left) => join(left, right))),
    // An empty position means 0. One equal to the length is allowed and leaves an empty right
    // part, which lands on top.
    [SPLIT]: () => {
      const [at = 0] = take();
      const bytes = take();
      must(at <= bytes.length);
      stack.push(bytes.slice(0, at), bytes.slice(at));
    },
    [op.OP_EQUAL]: () => putTruth(equal()),
    [op.OP_EQUALVERIFY]: () => must(equal()),
    [op.OP_NOT]: () => putTruth(!takeTruth()),
    [op.OP_SHA256]: () => stack.push(sha256(take())),
    [op.OP_HASH160]: () => stack.push(hash160(take())),
    // The last byte of a transaction signature isn't part of the signature proper, so it is cut
    // off before the check.
    [op.OP_CHECKSIG]: () => putTruth(isSigned(take(), spending, take().slice(0, -1))),
    [CHECKDATASIG]: () => putTruth(isDataSigned()),
    [CHECKDATASIGVERIFY]: () => must(isDataSigned()),
  };
  try {
    for (let at = 0; at < script.length; at += 1) {
      const code = script[at] ?? 0;
      // One false entry at any depth stops the commands, so an inner branch can't run within an
      // outer one that is skipped.
      const active = !branches.includes(false);
      // A skipped IF takes nothing from the stack, but still gets an entry for its ENDIF to
      // remove.
      if (code === op.OP_IF) branches.push(active && takeTruth());
      else if (code === op.OP_ELSE) branches.push(!branches.pop());
      else if (code === op.OP_ENDIF) branches.pop();
      else if (code < op.OP_PUSHDATA1) {
        if (active) stack.push(script.slice(at + 1, at + 1 + code));
        // Pushed bytes are passed over in skipped branches too, or they would be read as commands.
        at += code;
      } else if (active) {
        const command = commands[code];
        // OP_1 has the code 81, so taking off 80 leaves the number itself.
        if (code >= op.OP_1 && code <= op.OP_16) stack.push(Uint8Array.of(code - 80));
        else if (command) command();
        else throw new Error(`The command ${code} is unknown`);
      }
    }
    // Exactly one item may remain, and it must be true.
    return stack.length === 1 && takeTruth();
  } catch {
    return false;
  }
};

/** The output to spend within what an input signs, here of a payment to somebody. */
const signedText = (output: Uint8Array, payee: string): Uint8Array =>
  join(
    Uint8Array.of(2, 0, 0, 0),
    sha256(output),
    randomBytes(32),
    output,
    new Uint8Array(26 + 8 + 4),
    sha256(Buffer.from(payee)),
    Uint8Array.of(0, 0, 0, 0, 0x41, 0, 0, 0),
  );

/**
 * Hashed twice, whereas isDataSigned hashes its message once: the signature fits there only if the
 * message is already the first hash of the text.
 */
const sign = (key: Key, text: Uint8Array) =>
  ECDSA.sign(sha256(sha256(text)), key).toDER();

/** The way from a key up to the root of all keys: each neighbour, and whether it stands on the right. */
const wayUp = (keys: Key[], key: Key): Uint8Array[] => {
  const way: Uint8Array[] = [];
  let row = keys.map(each => hash160(each.publicKey.toBuffer()));
  let at = keys.indexOf(key);
  while (row.length > 1) {
    // An odd row repeats its last hash. For the third of three keys, the first neighbour is
    // therefore its own hash, on the right, and the second is the hash of the first pair, on the
    // left.
    if (row.length % 2 === 1) row.push(...row.slice(-1));
    const neighbour = row[at % 2 ? at - 1 : at + 1] ?? new Uint8Array();
    // Added in front, so the lowest level ends up last, nearest to the top of the stack. An empty
    // item marks a neighbour on the left.
    way.unshift(neighbour, Uint8Array.from(at % 2 ? [] : [1]));
    row = row.flatMap((left, place) =>
      place % 2 ? [] : [hash160(join(left, row[place + 1] ?? left))],
    );
    at = Math.floor(at / 2);
  }
  return way;
};

// The counts cover a tree without levels, full trees, and odd rows on one level (3) or on two (5).
describe.each([1, 2, 3, 5, 8])('the escrow of a payment with %i inputs', count => {
  const keys = Array.from({length: count}, () => new PrivateKey());
  const reclaim = new PrivateKey();
  const script = escrowScript(
    keys.map(each => each.publicKey.toBuffer()),
    reclaim.publicKey.toBuffer(),
  );
  const spending = sha256(Buffer.from('any transaction that spends the deposit'));
  const output = join(randomBytes(32), Uint8Array.of(1, 0, 0, 0));
  // Both texts spend the same output and differ in the payee, which makes them a double spend.
  const toMerchant = signedText(output, 'merchant');
  const toPayer = signedText(output, 'payer');

  // The last item lies on top: the public key, below it the way up, then the second text and the
  // first, each above its signature.
  const claim = (
    key: Key,
    first: Uint8Array,
    second: Uint8Array,
    way = wayUp(keys, key),
  ) =>
    passes(
      script,
      [
        sign(key, first),
        first,
        sign(key, second),
        second,
        ...way,
        key.publicKey.toBuffer(),
      ],
      spending,
    );

  test('has the address of its script', () => {
    const publicKeys = keys.map(each => each.publicKey);
    const address = Address.createEscrow(publicKeys, reclaim.publicKey, 'testnet');
    expect(address.toObject()).toEqual({
      type: 'scripthash',
      network: 'testnet',
      hash: bytesToHex(hash160(script)),
    });
  });

  test('goes back to the payer', () => {
    const unlock = (key: Key, digest: Uint8Array) => {
      const signature = join(ECDSA.sign(digest, key).toDER(), Uint8Array.of(0x41));
      return passes(script, [signature, key.publicKey.toBuffer()], spending);
    };
    expect(unlock(reclaim, spending)).toBe(true);
    expect(unlock(reclaim, sha256(spending))).toBe(false);
    for (const key of keys) expect(unlock(key, spending)).toBe(false);
  });

  test('is lost by whoever spends an input twice', () => {
    for (const key of keys) expect(claim(key, toMerchant, toPayer)).toBe(true);
  });

  test('is safe from everybody else', () => {
    const [key = reclaim] = keys;
    // The payee is that of the good claim, but the output is another one, so nothing was spent
    // twice.
    const another = signedText(join(randomBytes(32), new Uint8Array(4)), 'payer');
    expect(claim(key, toMerchant, another)).toBe(false);
    expect(claim(key, toMerchant, toMerchant)).toBe(false);
    const stranger = new PrivateKey();
    // The stranger borrows the way of a real key, as wayUp would not find its own in the list.
    expect(claim(stranger, toMerchant, toPayer, wayUp(keys, key))).toBe(false);
    expect(claim(key, toMerchant, toPayer, [randomBytes(20), Uint8Array.of(1)])).toBe(
      false,
    );
    // The second text was signed by somebody else.
    const proof = [sign(key, toMerchant), toMerchant, sign(stranger, toPayer), toPayer];
    const end = [...wayUp(keys, key), key.publicKey.toBuffer()];
    expect(passes(script, [...proof, ...end], spending)).toBe(false);
    // With the pairs swapped, the foreign signature stands in the other place and has to fail
    // there as well.
    expect(
      passes(script, [...proof.slice(2), ...proof.slice(0, 2), ...end], spending),
    ).toBe(false);
  });
});
