import type {KeyRecord} from '@/store/wallet/types';

/** The words of a key's recovery phrase; none for a key that holds no readable phrase. */
export const getMnemonic = ({properties}: Pick<KeyRecord, 'properties'>): string[] =>
  // White space includes the wide blank between the words of Japanese phrases.
  properties?.mnemonic?.match(/\S+/g) ?? [];
