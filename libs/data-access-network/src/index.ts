export { loadAppVersion } from './loadAppVersion'
export { useCheckAppVersion } from './useCheckAppVersion'
export { useNetworkStatus } from './useNetworkStatus'
