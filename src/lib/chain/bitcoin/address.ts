import {sha256} from '@noble/hashes/sha2.js';
import {bytesToHex, concatBytes, hexToBytes} from '@noble/hashes/utils.js';
import {bech32, bech32m} from '@scure/base';
import {decodeCashAddress, encodeCashAddress} from '@/lib/chain/bitcoin/cash-address';
import {type Coin, findNetwork, type Network, networkOf} from '@/lib/chain/bitcoin/coins';
import {base58check, hash160, readBase58check} from '@/lib/chain/bitcoin/hash';
import {assemble, escrowScript, multisigScript} from '@/lib/chain/bitcoin/redeem-script';

const HASH_LENGTHS = {
  pubkeyhash: 20,
  scripthash: 20,
  witnesspubkeyhash: 20,
  witnessscripthash: 32,
  taproot: 32,
} as const;

export type AddressType = keyof typeof HASH_LENGTHS;

/** The wallet service's words for the types. */
const SCRIPT_TYPES: Readonly<Record<string, AddressType>> = {
  P2PKH: 'pubkeyhash',
  P2SH: 'scripthash',
  P2WPKH: 'witnesspubkeyhash',
  P2WSH: 'witnessscripthash',
};

/** Anything that gives the bytes of a public key. */
export interface PublicKeyBytes {
  toBuffer(): Uint8Array;
  readonly network?: Network;
}

/** An address as plain data, the same for all coins. */
export interface AddressRecord {
  hash: string;
  type: string;
  network: string;
}

interface Parts {
  readonly type: AddressType;
  readonly hash: Uint8Array;
  readonly network: Network;
}

const addressType = (name: string): AddressType => {
  const type = SCRIPT_TYPES[name] ?? name;
  if (!Object.hasOwn(HASH_LENGTHS, type))
    throw new Error(`Unknown address type "${name}"`);
  return type as AddressType;
};

/** Version 0 has the older checksum, all later ones the newer one. */
const WITNESS_FORMS = {
  witnesspubkeyhash: {version: 0, codec: bech32},
  witnessscripthash: {version: 0, codec: bech32},
  taproot: {version: 1, codec: bech32m},
} as const;

const isWitness = (type: AddressType): type is keyof typeof WITNESS_FORMS =>
  type in WITNESS_FORMS;

/** Private keys have a `toBuffer` too, and what is paid to a hash of one is lost. */
const keyBytes = (publicKey: PublicKeyBytes): Uint8Array => {
  const bytes = publicKey.toBuffer();
  if (bytes.length !== 33 && bytes.length !== 65) {
    throw new Error(`A public key has 33 or 65 bytes, not ${bytes.length}`);
  }
  return bytes;
};

const readBase58 = (
  coin: Coin,
  text: string,
  networkName?: string,
): Parts | undefined => {
  const bytes = readBase58check(text);
  if (!bytes) return undefined;
  const [version] = bytes;
  for (const type of ['pubkeyhash', 'scripthash'] as const) {
    const network = findNetwork(coin, networkName, each => each[type] === version);
    if (network && bytes.length === 1 + HASH_LENGTHS[type]) {
      return {type, hash: bytes.slice(1), network};
    }
  }
  return undefined;
};

const readWitness = (
  coin: Coin,
  text: string,
  networkName?: string,
): Parts | undefined => {
  const prefix = text.slice(0, text.lastIndexOf('1')).toLowerCase();
  const network = findNetwork(coin, networkName, each => each.bech32 === prefix);
  if (!network) return undefined;
  // Nobody can spend from later versions yet, so paying to one would be a loss.
  for (const type of ['witnesspubkeyhash', 'witnessscripthash', 'taproot'] as const) {
    const {version, codec} = WITNESS_FORMS[type];
    const [first, ...words] = codec.decodeUnsafe(text)?.words ?? [];
    const hash = codec.fromWordsUnsafe(words);
    if (first === version && hash?.length === HASH_LENGTHS[type]) {
      return {type, hash, network};
    }
  }
  return undefined;
};

const readCash = (coin: Coin, text: string, networkName?: string): Parts | undefined => {
  for (const network of Object.values(coin.networks)) {
    if (!network.cashPrefix) return undefined;
    if (networkName !== undefined && network !== networkOf(coin, networkName)) continue;
    const address = decodeCashAddress(network.cashPrefix, text);
    if (address) return {...address, network};
  }
  return undefined;
};

const read = (coin: Coin, text: string, networkName?: string): Parts | undefined =>
  readBase58(coin, text, networkName) ??
  readWitness(coin, text, networkName) ??
  readCash(coin, text, networkName);

const ofText = (coin: Coin, text: string, networkName?: string): Parts => {
  const parts = read(coin, text, networkName);
  if (parts) return parts;
  // The text isn't repeated: people paste secrets into the wrong field.
  const on = networkName === undefined ? '' : ` for ${networkName}`;
  throw new Error(`The text is no ${coin.name} address${on}`);
};

const ofPublicKey = (
  coin: Coin,
  publicKey: PublicKeyBytes,
  networkName: string = publicKey.network?.name ?? 'livenet',
  typeName = 'pubkeyhash',
): Parts => {
  const type = addressType(typeName);
  if (type !== 'pubkeyhash' && type !== 'witnesspubkeyhash') {
    throw new Error(`A single public key has no address of the type "${typeName}"`);
  }
  const bytes = keyBytes(publicKey);
  if (type === 'witnesspubkeyhash' && bytes.length !== 33) {
    throw new Error('A witness address needs a compressed public key');
  }
  return {type, hash: hash160(bytes), network: networkOf(coin, networkName)};
};

export type AddressClass = ReturnType<typeof addressClass>;
export type Address = InstanceType<AddressClass>;

/** The addresses of one coin. */
export const addressClass = (coin: Coin) =>
  class Address implements Parts {
    readonly type: AddressType;
    readonly hash: Uint8Array;
    readonly network: Network;

    /**
     * From a text, on any of the coin's networks unless one is named, or from a public key.
     * The network of a text that is good for several is the first of them.
     */
    constructor(
      source: string | PublicKeyBytes | Parts,
      networkName?: string,
      typeName?: string,
    ) {
      const parts =
        typeof source === 'string'
          ? ofText(coin, source, networkName)
          : 'toBuffer' in source
            ? ofPublicKey(coin, source, networkName, typeName)
            : source;
      if (parts.network !== coin.networks[parts.network.name]) {
        throw new Error(`The address is of another coin than ${coin.name}`);
      }
      if (parts.hash.length !== HASH_LENGTHS[parts.type]) {
        throw new Error(
          `The hash of an address of the type "${parts.type}" is too long or too short`,
        );
      }
      if (isWitness(parts.type) && !parts.network.bech32) {
        throw new Error(`${coin.name} has no addresses of the type "${parts.type}"`);
      }
      this.type = parts.type;
      this.hash = parts.hash;
      this.network = parts.network;
    }

    static isValid(text: unknown, networkName?: string): boolean {
      try {
        return typeof text === 'string' && read(coin, text, networkName) !== undefined;
      } catch {
        // A network that the coin doesn't have.
        return false;
      }
    }

    static fromString(text: string, networkName?: string): Address {
      return new Address(text, networkName);
    }

    static fromPublicKey(
      publicKey: PublicKeyBytes,
      networkName?: string,
      typeName?: string,
    ): Address {
      return new Address(publicKey, networkName, typeName);
    }

    /** The address of a script that spends what is paid to it. */
    static fromRedeemScript(
      script: Uint8Array,
      networkName = 'livenet',
      typeName: string = 'scripthash',
    ): Address {
      const type = addressType(typeName);
      if (type !== 'scripthash' && type !== 'witnessscripthash') {
        throw new Error(`A script has no address of the type "${typeName}"`);
      }
      const hash = type === 'scripthash' ? hash160(script) : sha256(script);
      return new Address({type, hash, network: networkOf(coin, networkName)});
    }

    /**
     * Spent by `required` of the keys. A nested address hides the witness script in an
     * ordinary script hash, for payers who know no witness addresses.
     */
    static createMultisig(
      publicKeys: readonly PublicKeyBytes[],
      required: number,
      networkName?: string,
      nested = false,
      typeName: string = 'scripthash',
    ): Address {
      const keys = publicKeys.map(keyBytes);
      const script = multisigScript(keys, required);
      const type = nested ? 'witnessscripthash' : addressType(typeName);
      if (isWitness(type) && keys.some(key => key.length !== 33)) {
        throw new Error('A witness address needs compressed public keys');
      }
      const address = Address.fromRedeemScript(script, networkName, type);
      return nested
        ? Address.fromRedeemScript(assemble('0', address.hash), networkName)
        : address;
    }

    /** Holds the deposit of a payment that a merchant takes at once. */
    static createEscrow(
      inputPublicKeys: readonly PublicKeyBytes[],
      reclaimPublicKey: PublicKeyBytes,
      networkName?: string,
    ): Address {
      if (!coin.hasForkId) throw new Error(`${coin.name} has no escrow addresses`);
      const script = escrowScript(
        inputPublicKeys.map(keyBytes),
        keyBytes(reclaimPublicKey),
      );
      return Address.fromRedeemScript(script, networkName);
    }

    /** From the record of an address of this or of another coin. */
    static fromObject({hash, type, network}: AddressRecord): Address {
      return new Address({
        type: addressType(type),
        hash: hexToBytes(hash),
        network: networkOf(coin, network),
      });
    }

    toObject(): AddressRecord {
      return {hash: bytesToHex(this.hash), type: this.type, network: this.network.name};
    }

    /** Only Bitcoin Cash addresses have a prefix to strip. */
    toString(stripPrefix = false): string {
      const {type, hash, network} = this;
      if (isWitness(type)) {
        const {version, codec} = WITNESS_FORMS[type];
        return codec.encode(network.bech32 ?? '', [version, ...codec.toWords(hash)]);
      }
      if (!network.cashPrefix) {
        return base58check.encode(concatBytes(Uint8Array.of(network[type]), hash));
      }
      const text = encodeCashAddress(network.cashPrefix, {type, hash});
      return stripPrefix ? text : `${network.cashPrefix}:${text}`;
    }

    toCashAddress(): string {
      if (!this.network.cashPrefix) throw new Error(`${coin.name} has no cash addresses`);
      return this.toString();
    }
  };
