import {openBrowserDatabase} from '@/platform/browser-database';

const KEY = 'id';

/** Apart from the data that the id seals. */
const database = openBrowserDatabase('nexora-device');

let deviceId = '';

export const saveDeviceId = (): Promise<void> =>
  database.write(new Map([[KEY, deviceId]]));

/** Finds this browser's id, or makes one and saves it before anything is sealed with it. */
export const loadDeviceId = async (): Promise<void> => {
  const stored = (await database.readAll()).get(KEY);
  if (stored) {
    deviceId = stored;
    return;
  }
  const bytes = crypto.getRandomValues(new Uint8Array(16));
  deviceId = Array.from(bytes, byte => byte.toString(16).padStart(2, '0')).join('');
  await saveDeviceId();
};

/** The id of this device: the same at every start, and different on every other device. */
export const getUniqueId = (): string => deviceId;
