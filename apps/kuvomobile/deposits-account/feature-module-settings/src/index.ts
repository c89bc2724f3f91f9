export { LIMITS_REQUEST, useLimitsOutcome } from './limits/useLimitsOutcome'
export { STATUS_CHANGE, useStatusChangeOutcome } from './status/useStatusChangeOutcome'
export { useSettingsAccountNavigator } from './useSettingsAccountNavigator'
