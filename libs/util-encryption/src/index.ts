export { AppEncryption } from './AppEncryption'
