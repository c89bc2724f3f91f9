export { AppStorage, AppStorageProvider } from './AppStorage'
export type { LastLoginDateAdapter } from './LocalStorageLastLoginDateAdapter'
export { LocalStorageLastLoginDateAdapter } from './LocalStorageLastLoginDateAdapter'
export { StorageKeys } from './StorageKeys'
