/*
 * Writes the call data for a contract function: four bytes of selector, then the values in words
 * of 32 bytes. encodeCall reads the types out of the signature and passes them with the values to
 * encodeValues, which lays them out, while encodeValue writes a single one. For a list,
 * encodeValue calls encodeValues again on the items, so the items follow the same layout. A value
 * that does not fit its type throws, and no data is returned.
 */
import {numberToBytesBE} from '@noble/curves/utils.js';
import {keccak_256} from '@noble/hashes/sha3.js';
import {concatBytes, utf8ToBytes} from '@noble/hashes/utils.js';
import type {AtomicAmount} from '@/lib/chain/atomic-amount';
import {evmAddressBytes} from '@/lib/chain/evm/evm-address';
import {readHex, writeHex} from '@/lib/chain/evm/hex';
import {uint256} from '@/lib/chain/evm/uint256';

/** Addresses and bytes are hex texts. */
export type AbiValue = AtomicAmount | readonly AtomicAmount[];

const WORD = 32;

/**
 * A number of 2^256 or more throws in uint256 and is not cut off.
 */
const word = (amount: AtomicAmount): Uint8Array => numberToBytesBE(uint256(amount), WORD);

const isList = (type: string): boolean => type.endsWith('[]');
/** Its length depends on the value, so it stands behind the values of fixed length. */
const isDynamic = (type: string): boolean => type === 'bytes' || isList(type);

const encodeValue = (type: string, value: AbiValue): Uint8Array => {
  if (isList(type)) {
    if (typeof value !== 'object') throw new Error(`Expected a list, got "${value}"`);
    const types = value.map(() => type.slice(0, -'[]'.length));
    // Offsets inside a list count from behind its length word, so the items are laid out on their
    // own.
    return concatBytes(word(value.length), encodeValues(types, value));
  }
  if (typeof value === 'object') throw new Error(`Expected one ${type}, got a list`);
  switch (type) {
    case 'uint256':
      return word(value);
    case 'address':
      // 12 zero bytes and the 20 of the address fill one word.
      return concatBytes(new Uint8Array(12), evmAddressBytes(String(value)));
    case 'bytes': {
      const bytes = readHex(String(value), 'bytes');
      // The zero bytes that fill the last word: 4 bytes need 28, while 32 or none need 0.
      const rest = -bytes.length & (WORD - 1);
      return concatBytes(word(bytes.length), bytes, new Uint8Array(rest));
    }
    default:
      throw new Error(`No value of the type "${type}" can be written`);
  }
};

const encodeValues = (
  types: readonly string[],
  values: readonly AbiValue[],
): Uint8Array => {
  const heads: Uint8Array[] = [];
  const tails: Uint8Array[] = [];
  // The tails stand behind all heads, and each head takes one word: with 3 types the first tail is
  // at 96.
  let tailAt = types.length * WORD;
  types.forEach((type, at) => {
    const bytes = encodeValue(type, values[at] ?? '');
    if (isDynamic(type)) {
      heads.push(word(tailAt));
      tails.push(bytes);
      tailAt += bytes.length;
    } else {
      heads.push(bytes);
    }
  });
  return concatBytes(...heads, ...tails);
};

/** The call data for a contract's function, such as "transfer(address,uint256)". */
export const encodeCall = (signature: string, ...values: AbiValue[]): string => {
  const types = signature.slice(signature.indexOf('(') + 1, -1).split(',');
  // Types and values are paired by position, so a wrong count must be caught before the layout.
  if (types.length !== values.length) {
    throw new Error(
      `Expected ${types.length} values for ${signature}, got ${values.length}`,
    );
  }
  // The selector depends on every letter of the signature: a space, or "uint" for "uint256", would
  // give another one.
  const selector = keccak_256(utf8ToBytes(signature)).subarray(0, 4);
  return writeHex(concatBytes(selector, encodeValues(types, values)));
};
