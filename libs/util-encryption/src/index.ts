export { AppEncryption } from './AppEncryption'
export { SealedBox } from './SealedBox'
