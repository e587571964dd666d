/*
 * Keeps the browser's listeners in a set for each event name and calls them synchronously, in the
 * order they were added.
 */
import {
  type DeviceEventHub,
  type DeviceEventListener,
  isolated,
} from '@/platform/device-event-hub';

const listeners = new Map<string, Set<DeviceEventListener>>();

export const deviceEvents: DeviceEventHub = {
  emit: (name, value) => {
    // A copy, since listeners come and go while they are called.
    for (const listener of [...(listeners.get(name) ?? [])]) {
      listener(value);
    }
  },
  addListener: (name, listener) => {
    // A fresh wrapper per registration, so a function added twice is called twice and removed
    // separately.
    const registered = isolated(listener);
    const ofName = listeners.get(name) ?? new Set();
    listeners.set(name, ofName.add(registered));
    return {remove: () => ofName.delete(registered)};
  },
};
