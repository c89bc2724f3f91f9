/*
 * Passes the storage contract's calls on to React Native's AsyncStorage, turning records into
 * lists of pairs and back for the batch calls.
 */
import AsyncStorage from '@react-native-async-storage/async-storage'
import type { StorageProvider } from './StorageProvider'

/** The platform's persistent store. */
export const asyncStorageHandler: StorageProvider = {
  getItem: (key) => AsyncStorage.getItem(key),
  setItem: (key, value) => AsyncStorage.setItem(key, value),
  removeItem: (key) => AsyncStorage.removeItem(key),
  getAllKeys: () => AsyncStorage.getAllKeys(),
  clear: () => AsyncStorage.clear(),
  // The pairs [['a', '1'], ['b', null]] become { a: '1', b: null }.
  getMany: async (keys) => Object.fromEntries(await AsyncStorage.multiGet(keys)),
  setMany: (values) => AsyncStorage.multiSet(Object.entries(values)),
  removeMany: (keys) => AsyncStorage.multiRemove(keys),
  migrateFromLegacyStorage: async () => {},
}
