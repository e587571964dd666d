/*
 * Builds the library of one coin by passing the coin's settings, and the classes already made,
 * from one class factory to the next. A guard on a global marker runs first, so a second library
 * for the same coin fails before any class is made. Hashes, encodings, opcodes and units don't
 * depend on the coin and are the same objects in each library. Some members exist only for coins
 * whose settings call for them.
 */
import {secp256k1} from '@noble/curves/secp256k1.js';
import {bytesToNumberBE, equalBytes, numberToBytesBE} from '@noble/curves/utils.js';
import {hmac} from '@noble/hashes/hmac.js';
import {scrypt} from '@noble/hashes/scrypt.js';
import {sha256, sha512} from '@noble/hashes/sha2.js';
import {bytesToHex, concatBytes, hexToBytes, randomBytes} from '@noble/hashes/utils.js';
import {base58} from '@scure/base';
import {atomicAmount} from '@/lib/chain/atomic-amount';
import {addressClass} from '@/lib/chain/bitcoin/address';
import {base32, convertBits} from '@/lib/chain/bitcoin/base32';
import {blockClass} from '@/lib/chain/bitcoin/block';
import {blockHeaderClass} from '@/lib/chain/bitcoin/block-header';
import {bitcoin, type Coin, dogecoin} from '@/lib/chain/bitcoin/coins';
import {createEcdsa} from '@/lib/chain/bitcoin/ecdsa';
import {encoding} from '@/lib/chain/bitcoin/encoding';
import {DuplicateInstanceError, InvalidDataError} from '@/lib/chain/bitcoin/errors';
import {sha256sha256} from '@/lib/chain/bitcoin/hash';
import {hdKeyCache} from '@/lib/chain/bitcoin/hd-key-cache';
import {hdPrivateKeyClass} from '@/lib/chain/bitcoin/hd-private-key';
import {hdPublicKeyClass} from '@/lib/chain/bitcoin/hd-public-key';
import {merkleBlockClass} from '@/lib/chain/bitcoin/merkle-block';
import {messageClass} from '@/lib/chain/bitcoin/message';
import {OPCODES} from '@/lib/chain/bitcoin/opcodes';
import {checkData} from '@/lib/chain/bitcoin/preconditions';
import {privateKeyClass} from '@/lib/chain/bitcoin/private-key';
import {Point, publicKeyClass} from '@/lib/chain/bitcoin/public-key';
import {createSchnorr} from '@/lib/chain/bitcoin/schnorr';
import {scriptClass} from '@/lib/chain/bitcoin/script';
import {signatureClass} from '@/lib/chain/bitcoin/signature';
import {transactionClass} from '@/lib/chain/bitcoin/transaction';
import {Unit} from '@/lib/chain/bitcoin/unit';
import {uriClass} from '@/lib/chain/bitcoin/uri';
import {createVersionGuard} from '@/lib/chain/bitcoin/version-guard';

const Hash = {
  sha256,
  sha256sha256,
  // The order of arguments is the reverse of `hmac`'s, which takes the key first. Both are byte
  // arrays, so the compiler won't notice a swap.
  sha256hmac: (data: Uint8Array, key: Uint8Array): Uint8Array => hmac(sha256, key, data),
  sha512,
};

/**
 * Follows the returned object, so a new member needs no second declaration. Members that are
 * spread in on a condition are optional here, and callers must check for them.
 */
export type CoinLibrary = ReturnType<typeof createCoinLibrary>;

/**
 * Everything that the app does with one coin of the Bitcoin family. Once per process: the
 * objects that one copy made would be strangers to another.
 */
export const createCoinLibrary = (coin: Coin) => {
  const version = `v${coin.version}`;
  const versionGuard = createVersionGuard(coin);
  // The guard has to see the marker before the next line sets it; afterwards it would find this
  // library's own version and refuse the first load too.
  versionGuard(Reflect.get(globalThis, coin.globalMarker));
  Reflect.set(globalThis, coin.globalMarker, version);

  // The order follows the dependencies: keys need `Address`, a private key needs the class of its
  // public key, and `HDPrivateKey` needs both `PrivateKey` and `HDPublicKey`.
  const Address = addressClass(coin);
  const PublicKey = publicKeyClass(coin, Address);
  const PrivateKey = privateKeyClass(coin, PublicKey);
  const HDPublicKey = hdPublicKeyClass(coin, PublicKey);
  const HDPrivateKey = hdPrivateKeyClass(coin, PrivateKey, HDPublicKey);
  const Signature = signatureClass(coin);
  const ECDSA = createEcdsa(Signature);
  // Undefined for coins without a fork id. The same value decides below whether `Schnorr`,
  // `base32` and `convertBits` are offered.
  const Schnorr = coin.hasForkId ? createSchnorr(Signature) : undefined;
  const Script = scriptClass(coin, Address);
  const Transaction = transactionClass(coin, {Address, Script, ECDSA, Schnorr});
  // Made once, so that full blocks, merkle blocks and callers share one header class.
  const BlockHeader = blockHeaderClass(coin);

  // Spreading `undefined` or `false` adds no key, so a member that a coin lacks is absent rather
  // than undefined. `Message` and `_HDKeyCache` depend on the identity of the coin object: an
  // equal copy of `bitcoin` would get no `Message`.
  return {
    version,
    versionGuard,
    crypto: {
      BN: {fromBuffer: bytesToNumberBE},
      ECDSA,
      ...(Schnorr && {Schnorr}),
      Hash,
      Random: {bytes: randomBytes},
      Point,
      Signature,
    },
    encoding,
    util: {
      buffer: {bytesToHex, concatBytes, equalBytes, hexToBytes},
      js: {atomicAmount},
      preconditions: {checkData},
      ...(Schnorr && {base32, convertBits}),
    },
    errors: {DuplicateInstanceError, InvalidDataError},
    Address,
    Block: blockClass(BlockHeader, Transaction),
    MerkleBlock: merkleBlockClass(BlockHeader),
    BlockHeader,
    HDPrivateKey,
    HDPublicKey,
    ...(coin === bitcoin && {Message: messageClass(Address)}),
    Networks: coin.networks,
    Opcode: OPCODES,
    PrivateKey,
    PublicKey,
    Script,
    Transaction,
    URI: uriClass(coin, Address),
    Unit,
    /** What the library stands on. */
    libraries: {
      numbers: {bytesToNumberBE, numberToBytesBE},
      base58,
      buffers: Uint8Array,
      secp256k1,
      ...(coin.usesScrypt && {scrypt}),
    },
    ...(coin === dogecoin && {_HDKeyCache: hdKeyCache}),
  };
};
