/*
 * Builds pseudo-random transactions twice, with the library under test and with `bitcoinjs-lib`,
 * and expects the same bytes before and after signing. The kinds of coins supply an output, its
 * keys and the script that is signed; `hashOf`, `signatureOf` and `dummy` then make the unlocking
 * data for the other library by hand. The random values come from a counter that the whole module
 * shares, so they depend on the order of the calls.
 */
import {createHash} from 'node:crypto';
import {Transaction as OtherTransaction, payments, script} from 'bitcoinjs-lib';
import {ECPairFactory, type ECPairInterface} from 'ecpair';
import * as ecc from 'tiny-secp256k1';
import {
  QuendraLib,
  QuendraLibCash,
  QuendraLibDoge,
  QuendraLibLtc,
} from '@/lib/chain/bitcoin/libraries';

const ECPair = ECPairFactory(ecc);

let randomCount = 0;
/** Looks random, but is the same in every run. */
const randomBytes = (): Buffer => {
  // One more call anywhere shifts every value drawn after it, and a case run alone sees other
  // values than in a full run.
  randomCount += 1;
  return createHash('sha256').update(`${randomCount}`).digest();
};
const randomBelow = (limit: number): number => randomBytes().readUInt32LE() % limit;
const pick = <Item>(items: readonly Item[]): Item =>
  items[randomBelow(items.length)] as Item;
/**
 * Each item gets a random number to be sorted by; the list passed in stays as it was.
 */
const shuffled = <Item>(items: readonly Item[]): Item[] =>
  items
    .map(item => ({item, place: randomBelow(2 ** 32)}))
    .sort((a, b) => a.place - b.place)
    .map(({item}) => item);

/** An output to spend and how it is spent, as the other library has it. */
interface Coin {
  output?: Uint8Array;
  signedScript?: Uint8Array;
  /** In the order of the script. */
  keys: ECPairInterface[];
  required?: number;
  isWitness?: boolean;
  witnessProgram?: Uint8Array;
}

/**
 * A P2WPKH output is signed over the P2PKH script of its key, so this one script serves the plain
 * and the witness kind.
 */
const singleKey = (compressed = true) => {
  const key = ECPair.fromPrivateKey(randomBytes(), {compressed});
  return {keys: [key], signedScript: payments.p2pkh({pubkey: key.publicKey}).output};
};

const severalKeys = () => {
  // Three keys are drawn twice as often as the other counts. Eight and nine lie on both sides of
  // the step where the signer bits of `dummy` need a second byte.
  const keys = Array.from({length: pick([1, 2, 3, 3, 8, 9])}, () =>
    ECPair.fromPrivateKey(randomBytes()),
  ).sort((a, b) => Buffer.compare(a.publicKey, b.publicKey));
  // At least one signature is needed and at most as many as there are keys, so `required` is never
  // zero and can also tell these coins from those with a single key.
  const required = 1 + randomBelow(keys.length);
  const redeem = payments.p2ms({m: required, pubkeys: keys.map(key => key.publicKey)});
  return {keys, required, redeem, signedScript: redeem.output};
};

const plainKinds: (() => Coin)[] = [
  () => {
    const coin = singleKey(pick([true, false]));
    return {...coin, output: coin.signedScript};
  },
  () => {
    const {redeem, ...coin} = severalKeys();
    return {...coin, output: payments.p2sh({redeem}).output};
  },
];

const witnessKinds: (() => Coin)[] = [
  () => {
    // Only compressed keys are used here, since P2WPKH doesn't admit the long form.
    const coin = singleKey();
    const pubkey = coin.keys[0]?.publicKey;
    return {...coin, output: payments.p2wpkh({pubkey}).output, isWitness: true};
  },
  () => {
    const {redeem, ...coin} = severalKeys();
    return {...coin, output: payments.p2wsh({redeem}).output, isWitness: true};
  },
  () => {
    // Here the witness script is wrapped twice: the output holds the hash of the witness program,
    // and the program itself has to appear in the input script.
    const {redeem, ...coin} = severalKeys();
    const nested = payments.p2wsh({redeem});
    const {output} = payments.p2sh({redeem: nested});
    return {...coin, output, isWitness: true, witnessProgram: nested.output};
  },
];

type Method = 'ecdsa' | 'schnorr';

const signatureOf = (
  key: ECPairInterface,
  hash: Uint8Array,
  method: Method,
  sigtype: number,
): Uint8Array => {
  if (method === 'ecdsa') {
    // The encoder accepts only the classic hash types and would throw on 0x41, so it is given 1
    // and the last byte is replaced.
    const bytes = script.signature.encode(key.sign(hash), 1);
    return Buffer.from([...bytes.subarray(0, -1), sigtype]);
  }
  // The two numbers come from the library under test itself, so for Schnorr the comparison covers
  // the hash, the encoding and the placing.
  const privateKey = new QuendraLibCash.PrivateKey(key.privateKey ?? '');
  const {r = 0n, s = 0n} = QuendraLibCash.crypto.Schnorr?.sign(hash, privateKey) ?? {};
  // Without the padding, a number with leading zeros would come out shorter than 32 bytes and
  // shift what follows.
  const hex = [r, s].map(number => number.toString(16).padStart(64, '0')).join('');
  return Buffer.from([...Buffer.from(hex, 'hex'), sigtype]);
};

/** What stands below the signatures of several keys: for Schnorr, one bit per signer. */
const dummy = (coin: Coin, signers: readonly ECPairInterface[], method: Method) => {
  if (method === 'ecdsa') return Buffer.of();
  // With three keys, of which the first and the third sign, the sum is 1 + 4 = 5. With nine keys,
  // of which the first and the last sign, it is 1 + 256 = 257, written as the bytes 1 and 1.
  const bits = coin.keys.reduce(
    (sum, key, at) => sum + (signers.includes(key) ? 2 ** at : 0),
    0,
  );
  return Buffer.of(bits & 0xff, bits >> 8).subarray(0, coin.keys.length > 8 ? 2 : 1);
};

/**
 * The type 0x41 of Bitcoin Cash takes the same path as a witness, as its hash covers the amount
 * too.
 */
const hashOf = (
  transaction: OtherTransaction,
  at: number,
  {signedScript = Buffer.of(), isWitness}: Coin,
  satoshis: bigint,
  sigtype: number,
): Uint8Array =>
  isWitness || sigtype > 1
    ? transaction.hashForWitnessV0(at, signedScript, satoshis, sigtype)
    : transaction.hashForSignature(at, signedScript, sigtype);

test.each([
  ['Bitcoin', QuendraLib, [...plainKinds, ...witnessKinds], 'ecdsa', 0x01],
  ['Litecoin', QuendraLibLtc, [...plainKinds, ...witnessKinds], 'ecdsa', 0x01],
  ['Dogecoin', QuendraLibDoge, plainKinds, 'ecdsa', 0x01],
  ['Bitcoin Cash', QuendraLibCash, plainKinds, 'ecdsa', 0x41],
  ['Bitcoin Cash', QuendraLibCash, plainKinds, 'schnorr', 0x41],
] as const)(
  '40 transactions of %s, unsigned and signed, are those of another library',
  (_, {PrivateKey, Script, Transaction}, kinds, method, sigtype) => {
    for (let round = 0; round < 40; round += 1) {
      const coins = Array.from({length: 1 + randomBelow(4)}, () => ({
        ...pick(kinds)(),
        txid: randomBytes().toString('hex'),
        vout: pick([0, 1, 300, 2 ** 32 - 1]),
        satoshis: pick([1n, 546n, 123_456_789n, 2n ** 63n - 1n]),
      }));
      let ours = new Transaction();
      const other = new OtherTransaction();
      other.version = 2;
      if (pick([true, false])) {
        ours.setVersion(1);
        other.version = 1;
      }
      for (const {output = Buffer.of(), keys, required, txid, vout, satoshis} of coins) {
        const address = new Script(output).toAddress()?.toString();
        // The keys are handed over out of order, so the bytes match only if the library puts them
        // in the order of the script itself.
        const publicKeys = shuffled(keys).map(key =>
          Buffer.from(key.publicKey).toString('hex'),
        );
        if (required) ours.from({txid, vout, satoshis, address}, publicKeys, required);
        else ours.from({txid, vout, satoshis, address});
        other.addInput(Buffer.from(txid, 'hex').reverse(), vout);
      }
      // 300 outputs are more than a count of one byte can express, so the longer form of the
      // varint is covered too.
      for (let count = pick([1, 2, 300]); count > 0; count -= 1) {
        const output = Buffer.concat([Buffer.from('a914', 'hex'), randomBytes()]);
        const satoshis = BigInt(randomBelow(2 ** 32));
        ours.addOutput({script: output, satoshis});
        other.addOutput(output, satoshis);
      }
      if (pick([true, false])) {
        ours.enableRBF();
        for (const input of other.ins) input.sequence = 0xfffffffd;
      }
      const unsigned = other.toHex();
      expect(ours.uncheckedSerialize()).toBe(unsigned);

      // At a rate of 1 the fee equals the expected size in bytes. It has to be asked for before
      // signing, because setting a fee takes signatures away.
      const expectedSize = Number(ours.feePerByte(1).wantedFee());
      let signatureCount = 0;
      coins.forEach((coin, at) => {
        const {keys, required, signedScript = Buffer.of(), witnessProgram} = coin;
        const hash = hashOf(other, at, coin, coin.satoshis, sigtype);
        // Signers come in random order, whereas the stack below lists their signatures in the
        // order of the keys.
        const signers = shuffled(keys).slice(0, required ?? 1);
        signatureCount += signers.length;
        for (const signer of signers) {
          const key = new PrivateKey({
            toBuffer: () => signer.privateKey ?? Buffer.of(),
            compressed: signer.compressed,
          });
          if (required) {
            // A member of a shared wallet adds to a copy of what the others have signed.
            const copy = new Transaction(ours);
            // No other input uses this key, so the list holds just the signature for the input at
            // `at`.
            for (const signature of ours.getSignatures(key, undefined, method)) {
              copy.inputs[at]?.addSignature(copy, signature, method);
            }
            ours = copy;
          } else {
            ours.sign(key, undefined, method);
          }
        }
        const stack = [
          ...(required ? [dummy(coin, signers, method)] : []),
          ...keys
            .filter(key => signers.includes(key))
            .map(key => signatureOf(key, hash, method, sigtype)),
          required ? signedScript : (keys[0]?.publicKey ?? Buffer.of()),
        ];
        if (coin.isWitness) other.setWitness(at, stack);
        else other.setInputScript(at, script.compile(stack));
        if (witnessProgram) other.setInputScript(at, script.compile([witnessProgram]));
      });
      expect(ours.uncheckedSerialize()).toBe(other.toHex());
      expect(ours.id).toBe(other.getId());
      expect(ours.inputs.every(({isSigned}) => isSigned)).toBe(true);
      // The size that the fee was worked out from. Nobody knows beforehand that a key is long.
      if (coins.every(({keys}) => keys.every(({compressed}) => compressed))) {
        const spare = expectedSize - other.virtualSize();
        expect(spare).toBeGreaterThanOrEqual(0);
        // The size was worked out with 72 bytes per signature. A Schnorr signature has 65 with its
        // hash type, and ECDSA ones are usually one byte short at most, hence the two limits.
        expect(spare).toBeLessThanOrEqual(signatureCount * (method === 'ecdsa' ? 3 : 8));
      }
      const readBack = new Transaction(other.toHex());
      expect(readBack.uncheckedSerialize()).toBe(other.toHex());
      // Every later step takes the signatures away.
      expect(readBack.setVersion(other.version).uncheckedSerialize()).toBe(unsigned);
    }
  },
);
