import {equalBytes} from '@noble/curves/utils.js';
import {sha256} from '@noble/hashes/sha2.js';
import {concatBytes, isBytes} from '@noble/hashes/utils.js';
import type {PublicKeyBytes} from '@/lib/chain/bitcoin/address';
import {hash160} from '@/lib/chain/bitcoin/hash';
import {multisigScript, push} from '@/lib/chain/bitcoin/redeem-script';
import {
  type Destination,
  destinationScript,
  scriptDestination,
  scriptParts,
} from '@/lib/chain/bitcoin/script';

/** A public key with its hash, which takes a while to make and is compared with many outputs. */
export interface HashedKey {
  readonly bytes: Uint8Array;
  readonly hash: Uint8Array;
}

export const hashedKey = (publicKey: PublicKeyBytes): HashedKey => {
  const bytes = publicKey.toBuffer();
  return {bytes, hash: hash160(bytes)};
};

/** A signature as it stands in a transaction, with its key. */
export interface PlacedSignature {
  readonly publicKey: Uint8Array;
  readonly bytes: Uint8Array;
  readonly method: string;
}

/** The signatures that an input has so far, each at the place of its key. */
export type Signatures = readonly (PlacedSignature | undefined)[];

/** What it takes to spend an output. */
export interface Lock {
  readonly required: number;
  /** Spent by a witness beside the script. */
  readonly isWitness: boolean;
  /** The script that signatures sign. */
  readonly signedScript: Uint8Array;
  /** Where the key's signature belongs; -1 when the key has no say. */
  placeOf(key: HashedKey): number;
  unlock(signatures: Signatures): {script: Uint8Array; witness: Uint8Array[]};
}

const nothing = Uint8Array.of();

const inScript = (...items: Uint8Array[]) => ({
  script: concatBytes(...items.map(push)),
  witness: [],
});

const keyLock = ({type, hash}: Destination): Lock => {
  const isWitness = type === 'witnesspubkeyhash';
  return {
    required: 1,
    isWitness,
    signedScript: destinationScript({type: 'pubkeyhash', hash}),
    placeOf: key => (equalBytes(key.hash, hash) ? 0 : -1),
    unlock([signature]) {
      const items = signature ? [signature.bytes, signature.publicKey] : [];
      return isWitness ? {script: nothing, witness: items} : inScript(...items);
    },
  };
};

/**
 * What a script with several keys wants below the signatures: nothing, or for Schnorr
 * signatures one bit for each key that has signed, the first key's being the lowest.
 */
const belowSignatures = (signatures: Signatures, keyCount: number): Uint8Array => {
  if (!signatures.some(signature => signature?.method === 'schnorr')) return nothing;
  const bits = signatures.reduce((sum, each, at) => (each ? sum | (1 << at) : sum), 0);
  return keyCount > 8 ? Uint8Array.of(bits & 0xff, bits >> 8) : Uint8Array.of(bits);
};

const multisigLock = (
  {type, hash}: Destination,
  publicKeys: readonly Uint8Array[],
  required: number,
): Lock => {
  const signedScript = multisigScript(publicKeys, required);
  // In the order of the script.
  const keys = scriptParts(signedScript).filter(isBytes);
  const witnessProgram = destinationScript({
    type: 'witnessscripthash',
    hash: sha256(signedScript),
  });
  const isNested = equalBytes(hash, hash160(witnessProgram));
  const isWitness = isNested || type === 'witnessscripthash';
  if (!isNested && !equalBytes(hash, (isWitness ? sha256 : hash160)(signedScript))) {
    throw new Error(
      'The output to spend has another script than that of its public keys',
    );
  }
  return {
    required,
    isWitness,
    signedScript,
    placeOf: ({bytes}) => keys.findIndex(key => equalBytes(key, bytes)),
    unlock(signatures) {
      const items = [
        belowSignatures(signatures, keys.length),
        ...signatures.flatMap(signature => signature?.bytes ?? []),
        signedScript,
      ];
      if (!isWitness) return inScript(...items);
      return {script: isNested ? push(witnessProgram) : nothing, witness: items};
    },
  };
};

/** Nothing for an output that can't be spent here: without its keys, or of an unknown form. */
export const lockOf = (
  script: Uint8Array,
  publicKeys: readonly Uint8Array[] | undefined,
  required = 1,
): Lock | undefined => {
  const destination = scriptDestination(script);
  switch (destination?.type) {
    case 'pubkeyhash':
    case 'witnesspubkeyhash':
      return keyLock(destination);
    case 'scripthash':
    case 'witnessscripthash':
      return publicKeys && multisigLock(destination, publicKeys, required);
    default:
      return undefined;
  }
};
