import type { StoreVersion } from './storeVersion'

/** A browser always loads the newest version: there is nothing to install. */
export const getStoreVersion = async (): Promise<StoreVersion> => ({ version: '', url: '' })
