import type {
  HDPublicKey,
  HDPublicKeyClass,
  HDPublicKeyRecord,
} from '@/lib/chain/bitcoin/hd-public-key';

/** More accounts than anybody looks at in one go. */
const LIMIT = 50;

const keys = new Map<string, HDPublicKey>();

/**
 * Whoever lists the addresses of an account asks for each of them with the same text. It is
 * read once, and its key keeps the branches that lead to the addresses. Only public keys may
 * stay in memory like this.
 */
export const hdKeyCache = {
  read(
    HDPublicKey: HDPublicKeyClass,
    source: string | HDPublicKeyRecord,
    networkName: string,
  ): HDPublicKey {
    if (typeof source !== 'string') return new HDPublicKey(source, networkName);
    const id = `${networkName} ${source}`;
    const known = keys.get(id);
    // The same text may be a key of several coins.
    const key =
      known instanceof HDPublicKey ? known : new HDPublicKey(source, networkName);
    // The last one used stands at the end, and the first one has to go.
    keys.delete(id);
    keys.set(id, key);
    const [oldest = id] = keys.keys();
    if (keys.size > LIMIT) keys.delete(oldest);
    return key;
  },
};
