export { STATUS_CHANGE, useStatusChangeOutcome } from './status/useStatusChangeOutcome'
export { useSettingsAccountNavigator } from './useSettingsAccountNavigator'
