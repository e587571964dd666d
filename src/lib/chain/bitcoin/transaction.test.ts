/*
 * Checks the rules of building, signing and serializing transactions, mostly with Bitcoin and with
 * the other coins where they differ. Fixed keys and one made-up transaction id feed small builders
 * such as `unspent`, `spending`, `paying` and `shared`, which return a fresh object per call
 * because the methods of a transaction change it in place. Refusals are told apart by a part of
 * their message, so rewording an error can break a test here.
 */
import {secp256k1} from '@noble/curves/secp256k1.js';
import {
  QuendraLib,
  QuendraLibCash,
  QuendraLibDoge,
  QuendraLibLtc,
} from '@/lib/chain/bitcoin/libraries';

const {Address, PrivateKey, Transaction} = QuendraLib;

const txid = 'ab'.repeat(32);
const key = new PrivateKey('1'.repeat(64));
const second = new PrivateKey('2'.repeat(64));
const third = new PrivateKey('3'.repeat(64));
const stranger = new PrivateKey('4'.repeat(64));
const address = new Address(key.publicKey).toString();
const payee = new Address(stranger.publicKey).toString();
const changeAddress = Address.fromPublicKey(
  second.publicKey,
  'livenet',
  'P2WPKH',
).toString();

const unspent = (satoshis: bigint | number, vout = 0) => ({
  txid,
  vout,
  satoshis,
  address,
});
/**
 * Converting to `Number` is exact only up to 2^53, so tests of larger amounts compare the `bigint`
 * values instead.
 */
const amounts = ({outputs}: {outputs: readonly {satoshis: bigint}[]}) =>
  outputs.map(({satoshis}) => Number(satoshis));

describe('what is spent', () => {
  // The atomic amount wins when both are given. In floating point 0.29 * 100,000,000 is slightly
  // less than 29,000,000, so cutting off the fraction would lose a unit; 50 / 100,000,000 turns
  // into the text "5e-7"; and the last amount has more digits than a number can hold.
  test.each([
    [{satoshis: '1', amount: 7}, 1n],
    [{amount: 0.29}, 29_000_000n],
    [{amount: 50 / 100_000_000}, 50n],
    [{amount: 20_999_999.976_900_01}, 2_099_999_997_690_001n],
    [{amount: '184467440737.09551615'}, 2n ** 64n - 1n],
  ])('%p holds %p atomic units', (amount, satoshis) => {
    const output = new Transaction.UnspentOutput({
      txid,
      outputIndex: 0,
      address,
      ...amount,
    });
    expect(output.satoshis).toBe(satoshis);
  });

  test.each([
    ['a short transaction id', {txid: 'ab'}, '64 hex digits'],
    ['no place', {vout: undefined}, 'place of an output'],
    ['a place below the first', {vout: -1}, 'place of an output'],
    ['a place beyond 32 bits', {vout: 2 ** 32}, 'place of an output'],
    ['no amount', {satoshis: undefined}, 'Expected an amount'],
    [
      'an amount with nine decimals',
      {satoshis: undefined, amount: 0.123456789},
      'at most 8 decimals',
    ],
    ['half a unit', {satoshis: 0.5}, 'whole number'],
    ['more than 64 bits hold', {satoshis: 2n ** 64n}, "can't hold"],
    ['neither address nor script', {address: undefined}, 'needs an address'],
    [
      'an address of another coin',
      {address: 'DBXu2kgc3xtvCUWFcxFE3r9hEYgmuaaCyD'},
      'no Bitcoin address',
    ],
  ])('%s is refused', (_, field, message) => {
    // The row is spread last, so an `undefined` in it removes a field that `unspent` has filled
    // in.
    const record = {...unspent(1000), ...field};
    expect(() => new Transaction().from(record)).toThrow(message);
  });

  test('nothing is spent twice', () => {
    const transaction = new Transaction().from([unspent(1000), unspent(1000, 1)]);
    // Upper-case hex names the same output, so the comparison has to ignore the case of the id.
    const again = {...unspent(1000, 1), txid: txid.toUpperCase()};
    expect(() => transaction.from(again)).toThrow(`${txid}:1 can't be spent twice`);
    // The refused call has added nothing. The next line shows that a pair within a single call is
    // found as well.
    expect(transaction.inputs).toHaveLength(2);
    expect(() => transaction.from([unspent(1, 2), unspent(1, 2)])).toThrow('twice');
  });

  test('keys that are not those of the output are refused', () => {
    const publicKeys = [key, second].map(each => each.publicKey);
    const shared = Address.createMultisig(publicKeys, 1).toString();
    const record = {...unspent(1000), address: shared};
    // The address was made for one signature of two keys. Asking for two gives a different script,
    // whose hash is not the one in the address.
    expect(() => new Transaction().from(record, publicKeys, 2)).toThrow('another script');
  });
});

test('a transaction with a part of an unknown kind is refused, not misread', () => {
  const hex = new Transaction().from(unspent(1000)).to(payee, 900).toString();
  // The first 8 hex digits are the version and the last 8 the lock time. In between go the marker
  // 00, the flag 08 and a byte for the unknown part; reading stops at the flag, before that byte
  // matters.
  const withPart = `${hex.slice(0, 8)}0008${hex.slice(8, -8)}00${hex.slice(-8)}`;
  expect(() => new Transaction(withPart)).toThrow('the flag 8');
});

describe('addresses of one transaction', () => {
  const onNetwork = (network: string, type?: string) =>
    Address.fromPublicKey(key.publicKey, network, type).toString();

  test('are of one network', () => {
    // The input's address already ties the transaction to the main network, before any payment is
    // added.
    const transaction = new Transaction().from(unspent(1000));
    expect(() => transaction.to(onNetwork('testnet'), 500)).toThrow('The address is for');
    expect(() => transaction.change(onNetwork('regtest', 'P2WPKH'))).toThrow(
      'The address is for regtest',
    );
  });

  test('may look like those of another test network', () => {
    const old = onNetwork('regtest');
    const shared = Address.createMultisig([key.publicKey], 1, 'regtest').toString();
    // An address of the old form looks the same on both test networks, so the parser can't tell
    // that this one was made for regtest.
    expect(new Address(old).network.name).toBe('testnet');
    const transaction = new Transaction()
      .to(old, 1000)
      .to(onNetwork('regtest', 'P2WPKH'), 1000)
      .to(old, 1000)
      .to(shared, 1000);
    // The P2WPKH address of regtest has settled the network by now. The ambiguous ones fit it
    // before and after, but an address that is clearly of testnet doesn't.
    expect(() => transaction.to(onNetwork('testnet', 'P2WPKH'), 1000)).toThrow();
  });

  test('are of one coin', () => {
    const foreign = new QuendraLibLtc.Address(key.publicKey);
    // An address object is recognised by its coin, while the same address as text fails earlier,
    // when it is parsed.
    expect(() => new Transaction().to(foreign, 1000)).toThrow('another coin');
    expect(() => new Transaction().to(foreign.toString(), 1000)).toThrow('no Bitcoin');
  });
});

describe('outputs', () => {
  test('hold up to 64 bits', () => {
    const transaction = new Transaction()
      .from(unspent(1000))
      .to(payee, 2n ** 64n - 1n)
      .to(payee, '1');
    // Going through the bytes shows that the full 64 bits survive writing and reading. That the
    // outputs exceed the input doesn't matter here, as only `serialize` objects to it.
    expect(
      new Transaction(transaction.toBuffer()).outputs.map(each => each.satoshis),
    ).toEqual([2n ** 64n - 1n, 1n]);
    expect(() => transaction.to(payee, 2n ** 64n)).toThrow("can't hold");
    expect(() => transaction.to(payee, -1)).toThrow('whole number');
  });

  test('need a script: what stands under an empty one belongs to everybody', () => {
    // `Reflect.construct` gets past the type check, which would not let the script be left out.
    expect(() => Reflect.construct(Transaction.Output, [{satoshis: 1000}])).toThrow();
  });

  test('can be sorted, but not dropped or doubled', () => {
    const transaction = new Transaction().to(payee, 1000).to(payee, 2000);
    expect(
      amounts(transaction.sortOutputs(([a, b]) => [b, a].flatMap(o => o ?? []))),
    ).toEqual([2000, 1000]);
    expect(() => transaction.sortOutputs(outputs => outputs.slice(1))).toThrow('Sorting');
    // This sorter returns the right number of outputs, but one of them twice, so comparing lengths
    // alone would not catch it.
    expect(() => transaction.sortOutputs(([a]) => (a ? [a, a] : []))).toThrow('Sorting');
    expect(() => transaction.sortOutputs(outputs => [...outputs, ...outputs])).toThrow();
    // None of the failed attempts has touched the order set by the first sort.
    expect(amounts(transaction)).toEqual([2000, 1000]);
  });
});

describe('the change', () => {
  const spending = () => new Transaction().from(unspent(100_000)).change(changeAddress);

  // A transaction with one input and two outputs, one of them to a witness address, has 223
  // bytes with the longest signature.
  test.each([
    ['a whole fee', spending().to(payee, 60_000).fee(1000), [60_000, 39_000]],
    ['a rate per byte', spending().to(payee, 60_000).feePerByte(1.5), [60_000, 39_665]],
    [
      'a rate per 1000 bytes',
      spending().to(payee, 60_000).feePerKb(1001),
      [60_000, 39_776],
    ],
    [
      'the last that was asked for',
      spending().to(payee, 60_000).feePerKb(9).fee(1),
      [60_000, 39_999],
    ],
    ['no fee', spending().to(payee, 60_000), [60_000, 40_000]],
    [
      'an escrow',
      spending().to(payee, 50_000).escrow(payee, 9000).fee(1000),
      [50_000, 9000, 40_000],
    ],
    [
      'payments that were sorted before',
      new Transaction()
        .from(unspent(100_000))
        .to(payee, 60_000)
        .sortOutputs(outputs => outputs)
        .change(changeAddress),
      [60_000, 40_000],
    ],
    ['the least change', spending().to(payee, 98_454).fee(1000), [98_454, 546]],
    ['dust', spending().to(payee, 98_455).fee(1000), [98_455]],
    ['too little money', spending().to(payee, 100_001).fee(1000), [100_001]],
  ])('with %s', (_, transaction, expected) => {
    // The change is what inputs leave after payments and fee. At 1.5 per byte, 223 bytes cost
    // 334.5, rounded up to 335, which leaves 39,665; at 1001 per 1000 bytes they cost 223.223,
    // rounded up to 224. A change of 546 is kept, but 545 is dropped and adds to the fee.
    expect(amounts(transaction)).toEqual(expected);
  });

  test('keeps the place that sorting gave it, even while it is too small to be there', () => {
    const transaction = spending().to(payee, 50_000).to(payee, 20_000).fee(1000);
    expect(transaction.changeIndex).toBe(2);
    transaction.sortOutputs(outputs => [...outputs].reverse());
    expect(amounts(transaction)).toEqual([29_000, 20_000, 50_000]);
    // 100,000 - 70,000 - 30,000 leaves nothing for the change, so its output disappears. With a
    // fee of 10,000 it returns with 20,000, in first place, where the reversal had put it.
    expect(amounts(transaction.fee(30_000))).toEqual([20_000, 50_000]);
    expect(transaction.changeIndex).toBeUndefined();
    expect(amounts(transaction.fee(10_000))).toEqual([20_000, 20_000, 50_000]);
    expect(transaction.changeIndex).toBe(0);
  });
});

describe('serialize', () => {
  // There is no change address, so the fee really paid is 1,000,000 less the outputs, whatever
  // `fee` says. `paying(999_600, 1000)` asks for 1000 but pays 400.
  const paying = (amount: number, fee: number) =>
    new Transaction().from(unspent(1_000_000)).to(payee, amount).fee(fee);
  const off = {
    disableSmallFees: true,
    disableLargeFees: true,
    disableDustOutputs: true,
  };

  test.each([
    [
      'disableSmallFees',
      'no fee',
      paying(1_000_000, 0),
      'at least 19 atomic units, got 0',
    ],
    [
      'disableSmallFees',
      'less than was asked for',
      paying(999_600, 1000),
      'at least 500 atomic units, got 400',
    ],
    [
      'disableLargeFees',
      'a fee beyond all measure',
      paying(600_000, 400_000),
      'at most 382000 atomic units, got 400000',
    ],
    [
      'disableLargeFees',
      'a forgotten change address',
      paying(900_000, 1000),
      'at most 2546 atomic units, got 100000',
    ],
    [
      'disableDustOutputs',
      'dust',
      paying(545, 1455).to(payee, 998_000),
      'Output 0 holds 545',
    ],
  ] as const)('only %s lets pass %s', (option, _, transaction, message) => {
    // In the dust row 545 + 998,000 leaves exactly the 1455 asked for, so no check of the fee can
    // fail before that of the output.
    const signed = transaction.sign(key);
    expect(() => signed.serialize()).toThrow(message);
    // With the other checks switched off the same message must still come, and switching off this
    // one alone must be enough to pass. Together they show that just one check objects to each
    // row.
    expect(() => signed.serialize({...off, [option]: false})).toThrow(message);
    expect(signed.serialize({[option]: true})).toBe(`${signed}`);
  });

  // The first transaction has no signatures, the second pays out one unit more than it spends, and
  // the third was read from bytes, which don't say how much its input holds.
  test.each([
    ['lacks signatures', paying(990_000, 10_000)],
    ['hold 1 atomic units more', paying(1_000_001, 0).sign(key)],
    ['is not known', new Transaction(paying(990_000, 10_000).sign(key).toBuffer())],
  ])('no option lets pass a transaction that "%s"', (message, transaction) => {
    expect(() => transaction.serialize(off)).toThrow(message);
  });

  test('the least amount is enough, and data needs none', () => {
    const script = QuendraLib.Script.fromData(Uint8Array.of(1));
    // 989,454 + 546 = 990,000, so the fee of 10,000 is met exactly and the data output takes
    // nothing from it.
    const transaction = paying(989_454, 10_000)
      .to(payee, 546)
      .addOutput({script, satoshis: 0});
    // The amount of zero takes eight bytes, or 16 hex digits. Behind it come the length 2 and the
    // two bytes of the script.
    expect(transaction.sign(key).serialize()).toContain(`${'0'.repeat(16)}026a51`);
  });

  test.each([
    ['btc', QuendraLib],
    ['bch', QuendraLibCash],
    ['doge', QuendraLibDoge],
    ['ltc', QuendraLibLtc],
  ])(
    'a paper wallet of %s with an old, long key is emptied for 10000 units',
    (_, lib) => {
      // The long form of a public key hashes to another address than the short one, so
      // `compressed: false` has to reach both the address and the signature.
      const paper = new lib.PrivateKey({
        toBuffer: () => key.toBuffer(),
        compressed: false,
      });
      const from = new lib.Address(paper.publicKey).toString(true);
      const swept = new lib.Transaction()
        .from([0, 1].map(vout => ({txid, vout, satoshis: 5_000_000, address: from})))
        .to(new lib.Address(stranger.publicKey), 9_990_000)
        .fee(10_000)
        .sign(paper);
      // No check is switched off, so the result must pass the limits of each coin: 2 * 5,000,000 -
      // 9,990,000 leaves the fee of 10,000.
      expect(swept.serialize()).toContain(paper.publicKey.toString());
    },
  );
});

describe('signing', () => {
  const members = [key, second, third];
  const publicKeys = members.map(each => each.publicKey);
  // Input 0 needs two signatures of the three members, and input 1 only that of `key`. The outputs
  // leave 10,000 of the 200,000 for the fee.
  const shared = (lib = QuendraLib) =>
    new lib.Transaction()
      .from(
        {
          ...unspent(100_000),
          address: lib.Address.createMultisig(publicKeys, 2).toString(),
        },
        publicKeys,
        2,
      )
      .from({...unspent(100_000, 1), address: new lib.Address(key.publicKey)})
      .to(new lib.Address(stranger.publicKey), 190_000);

  test('a key signs what it can', () => {
    const transaction = shared();
    const signed = (by: typeof key) =>
      transaction.getSignatures(by).map(({inputIndex}) => inputIndex);
    expect([key, second, stranger].map(signed)).toEqual([[0, 1], [0], []]);
  });

  // The name `constructor` is inherited by ordinary objects, so a plain property lookup would find
  // something under it. It must be refused like any other unknown method.
  test.each([
    ['schnorr', 1, 'signing method ecdsa, got "schnorr"'],
    ['constructor', 1, 'signing method'],
    ['ecdsa', 2, 'signature hash type 1, got 2'],
    ['ecdsa', 0x41, 'signature hash type 1, got 65'],
  ])('by the method %s with the hash type %i is refused', (method, sigtype, message) => {
    expect(() => shared().sign(key, sigtype, method)).toThrow(message);
  });

  type Shared = ReturnType<typeof shared>;
  test.each<[string, (transaction: Shared) => Shared]>([
    ['another version', transaction => transaction.setVersion(1)],
    ['another input', transaction => transaction.from(unspent(1000, 2))],
    ['another payment', transaction => transaction.to(payee, 1000)],
    ['a change address', transaction => transaction.change(payee)],
    ['a fee', transaction => transaction.fee(1000)],
    ['a fee rate', transaction => transaction.feePerKb(1000)],
    ['replaceability', transaction => transaction.enableRBF()],
    ['another order', transaction => transaction.sortOutputs(outputs => outputs)],
  ])('%s takes the signatures away, and leaves copies alone', (_, change) => {
    const transaction = shared().sign(key);
    const copy = new Transaction(transaction);
    // The text is taken before the original changes, so that the last line can tell whether the
    // copy was affected.
    const signed = `${copy}`;
    const fresh = change(shared()).sign(second).sign(third);
    // Had the signature of `key` survived the change, it would fill one of the two places and the
    // result would differ from `fresh`, which `key` never signed. Input 1 stays unsigned in both.
    expect(`${change(transaction).sign(second).sign(third)}`).toBe(`${fresh}`);
    expect(`${copy}`).toBe(signed);
  });

  test('copies are signed each on its own', () => {
    const transaction = shared().sign(key);
    const copy = new Transaction(transaction).sign(second);
    // If both shared one list of signatures, this one would show up in the copy too. The copy is
    // already complete, so its own later call with `third` changes nothing and doesn't throw.
    transaction.sign(third);
    expect(`${copy}`).toBe(`${shared().sign(key).sign(second)}`);
    expect(`${transaction}`).toBe(`${shared().sign(key).sign(third)}`);
    // Nothing is missing any more.
    expect(`${copy.sign(third)}`).toBe(`${shared().sign(key).sign(second)}`);
  });

  test('inputs that come later are replaceable too', () => {
    // Replaceability is asked for while there are no inputs yet, so it has to be remembered for
    // those added later.
    const {inputs} = new Transaction().enableRBF().from(unspent(1000));
    expect(inputs[0]?.sequenceNumber).toBe(0xfffffffd);
  });

  describe('with signatures from elsewhere', () => {
    const {ECDSA, Signature} = QuendraLib.crypto;
    // This transaction serves all tests of the group, and the last one completes its input. The
    // refusals have to run first, since they expect the input to be unsigned.
    const transaction = shared();
    const [input] = transaction.inputs;
    const [good, ofOtherInput] = transaction.getSignatures(key);
    const [ofOtherPayment] = shared().to(payee, 1000).getSignatures(key);
    if (!input || !good || !ofOtherInput || !ofOtherPayment)
      throw new Error('No signature');
    const {r, s} = good.signature;
    // A correct signature of the right hash, but by a key outside the script. It passes the
    // verification in `addSignature` and is stopped only when `place` finds no place for the key.
    const uninvited = ECDSA.sign(input.hash(transaction), stranger);

    // For the larger s, the order of the curve minus s gives a second signature that fits the same
    // hash mathematically; only the smaller of the two is accepted. The hash type 0x83, or 131, is
    // refused before anything is hashed.
    test.each([
      ['for another input', {inputIndex: 1}, 'is for input 1'],
      ['of another input', {signature: ofOtherInput.signature}, "doesn't fit"],
      ['of another payment', {signature: ofOtherPayment.signature}, "doesn't fit"],
      ['of another member', {publicKey: second.publicKey}, "doesn't fit"],
      [
        'of a stranger',
        {signature: uninvited, publicKey: stranger.publicKey},
        "can't sign the input",
      ],
      [
        'with the larger s',
        {signature: new Signature(r, secp256k1.Point.Fn.ORDER - s)},
        "doesn't fit",
      ],
      ['of fewer outputs', {sigtype: 0x83}, 'hash type 1, got 131'],
    ])('one %s is refused', (_, field, message) => {
      expect(() => input.addSignature(transaction, {...good, ...field})).toThrow(message);
      // A refused signature must not count towards the two that are needed.
      expect(input.isSigned).toBe(false);
    });

    test('as many as needed are taken', () => {
      const add = (member: typeof key) => {
        // A fresh transaction with the same content has the same hash, so its signatures fit the
        // shared one.
        const [signature] = shared().getSignatures(member);
        if (signature) input.addSignature(transaction, signature);
      };
      add(third);
      // The same member again only replaces the signature in its own place, so the count stays at
      // one of two.
      add(third);
      expect(input.isSigned).toBe(false);
      add(key);
      // A member who has signed may repeat it even when the input is complete. `second` is refused
      // below because its place is still empty.
      add(key);
      expect(input.isSigned).toBe(true);
      expect(() => add(second)).toThrow('all the signatures that it needs');
    });
  });

  test('members of a shared wallet sign by one method', () => {
    const transaction = shared(QuendraLibCash).sign(key, undefined, 'schnorr');
    expect(() => transaction.sign(second)).toThrow('the same method');
    // The refused ECDSA signature has left no trace, so the same member can still complete the
    // input by Schnorr.
    transaction.sign(second, undefined, 'schnorr');
    expect(transaction.inputs[0]?.isSigned).toBe(true);
  });
});
