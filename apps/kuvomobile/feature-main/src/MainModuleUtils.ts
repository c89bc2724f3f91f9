import { isVersionLessThan } from './state/isVersionLessThan'
import { STATUS_BAR_ANDROID_COLOR } from './state/statusBarColors'

export const MainModuleUtils = { isVersionLessThan, STATUS_BAR_ANDROID_COLOR }
