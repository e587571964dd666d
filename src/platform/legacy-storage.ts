/** The store that the app kept its state in before the key-value store. */
export interface LegacyStorage {
  getAllKeys(): Promise<string[]>;
  getItem(key: string): Promise<string | null>;
  clear(): Promise<void>;
}

/** In a browser there never was one. */
export const legacyStorage: LegacyStorage = {
  getAllKeys: async () => [],
  getItem: async () => null,
  clear: async () => {},
};
