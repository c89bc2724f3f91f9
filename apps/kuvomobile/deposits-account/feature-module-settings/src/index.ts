export { useSettingsAccountNavigator } from './useSettingsAccountNavigator'
