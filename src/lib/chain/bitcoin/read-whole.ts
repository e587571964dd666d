import {hexToBytes} from '@noble/hashes/utils.js';
import {ByteReader} from '@/lib/chain/bitcoin/byte-reader';
import {checkData} from '@/lib/chain/bitcoin/preconditions';

/** Reads one thing from bytes or their hex text, which must hold nothing else. */
export const readWhole = <Thing>(
  source: string | Uint8Array,
  read: (reader: ByteReader) => Thing,
): Thing => {
  const reader = new ByteReader(typeof source === 'string' ? hexToBytes(source) : source);
  const thing = read(reader);
  checkData(reader.remaining === 0, `${reader.remaining} bytes too many`);
  return thing;
};
