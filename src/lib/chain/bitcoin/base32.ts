import {bech32} from '@scure/base';

const CHARACTERS = 'qpzry9x8gf2tvdw0s3jn54khce6mua7l';

/** The text of numbers below 32, as it stands in cash addresses. */
export const base32 = {
  encode: (groups: readonly number[]): string =>
    groups.map(group => CHARACTERS[group]).join(''),

  /** Nothing when a character is none of the 32. */
  decode(text: string): number[] | undefined {
    const groups = Array.from(text, character => CHARACTERS.indexOf(character));
    return groups.includes(-1) ? undefined : groups;
  },
};

/** Turns bytes into such numbers, which hold 5 bits each, and back. */
export const convertBits = {
  fromBytes: bech32.toWords,
  /** Nothing when the bits don't come to whole bytes. */
  toBytes: bech32.fromWordsUnsafe,
};
