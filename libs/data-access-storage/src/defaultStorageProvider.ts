import type { StorageProvider } from './StorageProvider'

/** Stores nothing and answers empty, until the app has chosen a real store. */
export const defaultStorageProvider: StorageProvider = {
  getItem: async () => null,
  setItem: async () => {},
  removeItem: async () => {},
  getAllKeys: async () => [],
  clear: async () => {},
  getMany: async () => ({}),
  setMany: async () => {},
  removeMany: async () => {},
  migrateFromLegacyStorage: async () => {},
}
