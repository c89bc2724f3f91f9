export type { Encrypted } from './AppEncryption'
export { AppEncryption } from './AppEncryption'
