import { asyncStorageHandler } from './asyncStorageHandler'
import { defaultStorageProvider } from './defaultStorageProvider'
import type { StorageProvider } from './StorageProvider'

export const AppStorageProvider = { DEFAULT: 'DEFAULT', ASYNC_STORAGE: 'ASYNC_STORAGE' } as const
export type AppStorageProvider = keyof typeof AppStorageProvider

const providers: Record<AppStorageProvider, StorageProvider> = {
  DEFAULT: defaultStorageProvider,
  ASYNC_STORAGE: asyncStorageHandler,
}
let provider = defaultStorageProvider

/** Small texts that outlive a run. Nothing secret: tokens belong in the secure store. */
export const AppStorage: StorageProvider & { setProvider: (name: AppStorageProvider) => void } = {
  setProvider: (name) => {
    provider = providers[name]
  },
  getItem: (key) => provider.getItem(key),
  setItem: (key, value) => provider.setItem(key, value),
  removeItem: (key) => provider.removeItem(key),
  getAllKeys: () => provider.getAllKeys(),
  clear: () => provider.clear(),
  getMany: (keys) => provider.getMany(keys),
  setMany: (values) => provider.setMany(values),
  removeMany: (keys) => provider.removeMany(keys),
  migrateFromLegacyStorage: () => provider.migrateFromLegacyStorage(),
}
