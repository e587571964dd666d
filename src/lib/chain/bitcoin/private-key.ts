import {secp256k1} from '@noble/curves/secp256k1.js';
import {bytesToNumberBE} from '@noble/curves/utils.js';
import {bytesToHex, concatBytes, hexToBytes} from '@noble/hashes/utils.js';
import {type Coin, findNetwork, type Network, networkOf} from '@/lib/chain/bitcoin/coins';
import {base58check, readBase58check} from '@/lib/chain/bitcoin/hash';
import {Point, type PublicKey, type PublicKeyClass} from '@/lib/chain/bitcoin/public-key';

export type PrivateKeyClass = ReturnType<typeof privateKeyClass>;
export type PrivateKey = InstanceType<PrivateKeyClass>;

/** Another private key, which may be one of another coin. */
interface PrivateKeySource {
  toBuffer(): Uint8Array;
  readonly network?: Network;
  readonly compressed?: boolean;
}

interface Parts {
  readonly bytes: Uint8Array;
  readonly network: Network;
  readonly compressed: boolean;
}

/** Ends the wallet import format of a key whose public key is written compressed. */
const COMPRESSED = 0x01;

// No message here repeats the text: it may be a real key with one wrong letter.
const readText = (coin: Coin, text: string, networkName?: string): Parts => {
  if (/^[0-9a-f]{64}$/i.test(text)) {
    const network = networkOf(coin, networkName ?? 'livenet');
    return {bytes: hexToBytes(text), network, compressed: true};
  }
  const payload = readBase58check(text) ?? new Uint8Array();
  const network = findNetwork(
    coin,
    networkName,
    ({privatekey}) => privatekey === payload[0],
  );
  const compressed = payload.length === 34 && payload[33] === COMPRESSED;
  if (!network || !(compressed || payload.length === 33)) {
    const on = networkName === undefined ? '' : ` for ${networkName}`;
    throw new Error(`The text is no ${coin.name} private key${on}`);
  }
  return {bytes: payload.slice(1, 33), network, compressed};
};

const ofBytes = (
  coin: Coin,
  source: Uint8Array | PrivateKeySource = secp256k1.utils.randomSecretKey(),
  networkName?: string,
): Parts => {
  const key: PrivateKeySource = 'toBuffer' in source ? source : {toBuffer: () => source};
  return {
    bytes: key.toBuffer(),
    network: networkOf(coin, networkName ?? key.network?.name ?? 'livenet'),
    compressed: key.compressed ?? true,
  };
};

/** The private keys of one coin. */
export const privateKeyClass = (coin: Coin, PublicKey: PublicKeyClass) =>
  class PrivateKey {
    readonly network: Network;
    readonly compressed: boolean;
    /** Truly private, so no log or JSON text of the object shows it. */
    readonly #bytes: Uint8Array;
    private publicKeyMemo?: PublicKey;

    /** A new random key. */
    constructor();
    // Not an optional source: with it, a text that is missing by mistake would make a new key.
    constructor(source: undefined, networkName: string);
    /**
     * The key of a text (64 hex digits or the wallet import format) or of 32 bytes. The wallet
     * import format names its network, which must be the one asked for.
     */
    constructor(source: string | Uint8Array | PrivateKeySource, networkName?: string);
    constructor(source?: string | Uint8Array | PrivateKeySource, networkName?: string) {
      const parts =
        typeof source === 'string'
          ? readText(coin, source, networkName)
          : ofBytes(coin, source, networkName);
      if (!secp256k1.utils.isValidSecretKey(parts.bytes)) {
        throw new Error(
          'A private key is a number of 32 bytes within the range of the curve',
        );
      }
      this.#bytes = Uint8Array.from(parts.bytes);
      this.network = parts.network;
      this.compressed = parts.compressed;
    }

    static fromString(text: string, networkName?: string): PrivateKey {
      return new PrivateKey(text, networkName);
    }

    static isValid(text: unknown, networkName?: string): boolean {
      try {
        return typeof text === 'string' && Boolean(new PrivateKey(text, networkName));
      } catch {
        return false;
      }
    }

    get publicKey(): PublicKey {
      this.publicKeyMemo ??= new PublicKey(
        Point.BASE.multiply(bytesToNumberBE(this.#bytes)),
        this.network.name,
        this.compressed,
      );
      return this.publicKeyMemo;
    }

    toPublicKey(): PublicKey {
      return this.publicKey;
    }

    /** Always 32 bytes, whatever the key begins with. */
    toBuffer(): Uint8Array {
      return Uint8Array.from(this.#bytes);
    }

    toString(): string {
      return bytesToHex(this.#bytes);
    }

    toWIF(): string {
      return base58check.encode(
        concatBytes(
          Uint8Array.of(this.network.privatekey),
          this.#bytes,
          Uint8Array.from(this.compressed ? [COMPRESSED] : []),
        ),
      );
    }
  };
