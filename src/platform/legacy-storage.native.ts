import AsyncStorage from '@react-native-async-storage/async-storage';
import type {LegacyStorage} from '@/platform/legacy-storage';

export const legacyStorage: LegacyStorage = {
  getAllKeys: async () => [...(await AsyncStorage.getAllKeys())],
  getItem: key => AsyncStorage.getItem(key),
  clear: () => AsyncStorage.clear(),
};
