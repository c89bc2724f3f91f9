export { AppEncryption } from './AppEncryption'
export { type Sealed, SealedBox } from './SealedBox'
