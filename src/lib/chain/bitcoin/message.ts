import {secp256k1} from '@noble/curves/secp256k1.js';
import {utf8ToBytes} from '@noble/hashes/utils.js';
import {base64} from '@scure/base';
import type {Address, AddressClass} from '@/lib/chain/bitcoin/address';
import {ByteWriter} from '@/lib/chain/bitcoin/byte-writer';
import {sha256sha256} from '@/lib/chain/bitcoin/hash';
import type {PrivateKey} from '@/lib/chain/bitcoin/private-key';

/** Keeps a signed message from ever being a signed transaction. */
const PREFIX = utf8ToBytes('Bitcoin Signed Message:\n');

/**
 * The first byte of a signature counts on from here: which of up to four keys has signed, and,
 * in steps of 4, whether its address is one of the uncompressed key or of the compressed one,
 * or one of two witness addresses.
 */
const FIRST_HEADER = 27;
const HEADERS = 16;

const hashOf = (text: string): Uint8Array =>
  sha256sha256(
    new ByteWriter().writeVarBytes(PREFIX).writeVarBytes(utf8ToBytes(text)).toBytes(),
  );

/** A text that the owner of an address signs to prove it theirs. */
export const messageClass = (Address: AddressClass) =>
  class Message {
    constructor(readonly text: string) {}

    /** The signature as base64 text. */
    sign(privateKey: PrivateKey): string {
      const signature = secp256k1.sign(hashOf(this.text), privateKey.toBuffer(), {
        prehash: false,
        format: 'recovered',
      });
      const [recovery = 0] = signature;
      signature[0] = FIRST_HEADER + recovery + (privateKey.compressed ? 4 : 0);
      return base64.encode(signature);
    }

    /** Whether the key of the address has signed the text. */
    verify(address: string | Address, signature: string): boolean {
      const owner = new Address(address);
      try {
        const bytes = base64.decode(signature);
        const header = (bytes[0] ?? 0) - FIRST_HEADER;
        if (header < 0 || header >= HEADERS) return false;
        bytes[0] = header % 4;
        const point = secp256k1.Signature.fromBytes(bytes, 'recovered').recoverPublicKey(
          hashOf(this.text),
        );
        const key = {toBuffer: () => point.toBytes(header >= 4)};
        const signer = new Address(key, owner.network.name, owner.type);
        return signer.toString() === owner.toString();
      } catch {
        // No signature at all, or an address that belongs to a script.
        return false;
      }
    }
  };
