export type DeviceEventListener = (value: unknown) => void;

/**
 * Named events for code that shares no caller. Nothing is queued: a listener hears what is
 * emitted while it is registered.
 */
export interface DeviceEventHub {
  emit(name: string, value?: unknown): void;
  addListener(name: string, listener: DeviceEventListener): {remove(): void};
}

/**
 * Keeps a failing listener from silencing the others and from failing the emitter. Its error
 * is thrown again on its own, where the app's crash handler takes it.
 */
export const isolated =
  (listener: DeviceEventListener): DeviceEventListener =>
  value => {
    try {
      listener(value);
    } catch (error) {
      setTimeout(() => {
        throw error;
      }, 0);
    }
  };
