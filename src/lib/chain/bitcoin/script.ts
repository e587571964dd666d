import {bytesToHex, hexToBytes} from '@noble/hashes/utils.js';
import type {Address, AddressClass, AddressType} from '@/lib/chain/bitcoin/address';
import {ByteReader} from '@/lib/chain/bitcoin/byte-reader';
import {type Coin, networkOf} from '@/lib/chain/bitcoin/coins';
import {OPCODES, opcode} from '@/lib/chain/bitcoin/opcodes';
import {assemble} from '@/lib/chain/bitcoin/redeem-script';

/** What stands around the hash in the script of an output to each type of address, as hex. */
const FRAMES: Readonly<Record<AddressType, readonly [before: string, after: string]>> = {
  // DUP HASH160 … EQUALVERIFY CHECKSIG
  pubkeyhash: ['76a914', '88ac'],
  // HASH160 … EQUAL
  scripthash: ['a914', '87'],
  // The version of the witness, and its hash.
  witnesspubkeyhash: ['0014', ''],
  witnessscripthash: ['0020', ''],
  taproot: ['5120', ''],
};

export interface Destination {
  readonly type: AddressType;
  readonly hash: Uint8Array;
}

/** The script that only the owner of the address can spend. */
export const destinationScript = ({type, hash}: Destination): Uint8Array => {
  const [before, after] = FRAMES[type];
  return hexToBytes(before + bytesToHex(hash) + after);
};

/** Whom an output with this script pays, if it has the form of an address. */
export const scriptDestination = (script: Uint8Array): Destination | undefined => {
  const text = bytesToHex(script);
  for (const type of Object.keys(FRAMES) as AddressType[]) {
    const [before, after] = FRAMES[type];
    // The last byte in front of the hash is its length.
    const end = before.length + 2 * Number.parseInt(before.slice(-2), 16);
    if (text.startsWith(before) && text.slice(end) === after && text.length >= end) {
      return {type, hash: hexToBytes(text.slice(before.length, end))};
    }
  }
  return undefined;
};

const NAMES = new Map(Object.entries(OPCODES).map(([name, code]) => [code, name]));

/** How many bytes follow the command to be put on the stack; nothing for other commands. */
const pushedLength = (code: number, reader: ByteReader): number | undefined => {
  switch (code) {
    case opcode('OP_PUSHDATA1'):
      return reader.readUint8();
    case opcode('OP_PUSHDATA2'):
      return reader.readUint16();
    case opcode('OP_PUSHDATA4'):
      return reader.readUint32();
    default:
      return code > 0 && code < opcode('OP_PUSHDATA1') ? code : undefined;
  }
};

/** The commands of a script by name, and the bytes that it puts on the stack. */
export const scriptParts = (script: Uint8Array): (string | Uint8Array)[] => {
  const reader = new ByteReader(script);
  const parts: (string | Uint8Array)[] = [];
  while (reader.remaining > 0) {
    const code = reader.readUint8();
    const length = pushedLength(code, reader);
    parts.push(
      length === undefined
        ? (NAMES.get(code) ?? `OP_UNKNOWN_${code}`)
        : reader.read(length),
    );
  }
  return parts;
};

export type ScriptClass = ReturnType<typeof scriptClass>;
export type Script = InstanceType<ScriptClass>;

/** The scripts of one coin, which say what it takes to spend an output. */
export const scriptClass = (coin: Coin, Address: AddressClass) =>
  class Script {
    private readonly bytes: Uint8Array;

    /** From its bytes, their hex text or another script. */
    constructor(source: string | Uint8Array | {toBuffer(): Uint8Array}) {
      if (typeof source === 'string') this.bytes = hexToBytes(source);
      // Not with `slice`, which gives a view of a Node buffer and no copy.
      else this.bytes = new Uint8Array('toBuffer' in source ? source.toBuffer() : source);
    }

    /** Of an output that pays the address. */
    static fromAddress(address: Address | string): Script {
      return new Script(destinationScript(new Address(address)));
    }

    /** Of an output that pays nobody and only keeps the bytes in the chain. */
    static fromData(data: Uint8Array): Script {
      return new Script(assemble('RETURN', data));
    }

    get length(): number {
      return this.bytes.length;
    }

    get parts(): (string | Uint8Array)[] {
      return scriptParts(this.bytes);
    }

    /** Nobody can ever spend such an output. */
    isDataOutput(): boolean {
      return this.bytes[0] === opcode('OP_RETURN');
    }

    /** The script itself doesn't tell the network; nothing when it has no address. */
    toAddress(networkName = 'livenet'): Address | undefined {
      const destination = scriptDestination(this.bytes);
      const network = networkOf(coin, networkName);
      if (!destination) return undefined;
      const isBase58 =
        destination.type === 'pubkeyhash' || destination.type === 'scripthash';
      return isBase58 || network.bech32
        ? new Address({...destination, network})
        : undefined;
    }

    toBuffer(): Uint8Array {
      return this.bytes.slice();
    }

    toString(): string {
      return bytesToHex(this.bytes);
    }

    /** The form for people: "OP_HASH160 748284390f9e263a4b766a75d0633c50426eb875 OP_EQUAL". */
    toText(): string {
      return this.parts
        .map(part => (typeof part === 'string' ? part : bytesToHex(part)))
        .join(' ');
    }
  };
