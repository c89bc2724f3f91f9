/**
 * Contract of an asynchronous key-value store for strings: callers serialise other values
 * themselves and must expect null from a read.
 */
export type StorageProvider = {
  getItem: (key: string) => Promise<string | null>
  setItem: (key: string, value: string) => Promise<void>
  removeItem: (key: string) => Promise<void>
  getAllKeys: () => Promise<readonly string[]>
  clear: () => Promise<void>
  getMany: (keys: string[]) => Promise<Record<string, string | null>>
  setMany: (values: Record<string, string>) => Promise<void>
  removeMany: (keys: string[]) => Promise<void>
  migrateFromLegacyStorage: () => Promise<void>
}
