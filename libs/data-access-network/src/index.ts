export { loadAppVersion } from './loadAppVersion'
export { useCheckAppVersion } from './useCheckAppVersion'
export type { NetworkReport, NetworkStatusOptions } from './useNetworkStatus'
export { useNetworkStatus } from './useNetworkStatus'
