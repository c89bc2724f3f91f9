import { getDeviceMetadata } from './deviceMetadata'

export const useSecureDevice = () => ({ getDeviceMetadata })
