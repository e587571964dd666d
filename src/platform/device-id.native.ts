/*
 * Reads the phone's id synchronously, so callers need not await it.
 */
import {getUniqueIdSync} from 'react-native-device-info';

export const getUniqueId = (): string => getUniqueIdSync();
