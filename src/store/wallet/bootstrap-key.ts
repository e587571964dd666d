import {type LogAction, LogActions} from '@/store/log/actions';
import type {KeyRecord} from '@/store/wallet/types';

/** The key as it was saved: its secrets in `properties`, its public fields in `methods`. */
const rebuildKey = (saved: KeyRecord): KeyRecord => {
  if (!saved.properties) {
    throw new Error('expected the properties of the key, found none');
  }
  return saved;
};

/** Makes a saved key usable, or logs why it can't be and gives nothing back. */
export const bootstrapKey = (
  saved: KeyRecord,
  keyId: string,
  log: (action: LogAction) => void,
): KeyRecord | undefined => {
  // These two hold no secrets that a key could be made of.
  if (keyId === 'readonly' || saved.hardwareSource) return saved;
  try {
    const key = rebuildKey(saved);
    log(LogActions.info(`bindKey - ${keyId}`));
    return key;
  } catch (error) {
    const entry = LogActions.error(`Failed to bindWalletKeys - ${keyId} -`, error);
    log(LogActions.persistLog(entry));
    return undefined;
  }
};
