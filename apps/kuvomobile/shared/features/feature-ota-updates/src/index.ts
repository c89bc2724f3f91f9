export { OTA_DEFAULT_CONFIG } from './constants'
export { OtaLoadingScreen } from './OtaLoadingScreen'
export { OtaUpdateBanner } from './OtaUpdateBanner'
export { useOtaUpdates } from './useOtaUpdates'
