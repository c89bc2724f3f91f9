// The library's door: one `export { Name } from './Name'` for each thing that others may use.
export { DepositsAccountConstants } from './DepositsAccountConstants'
export { DepositsModuleComponents } from './DepositsModuleComponents'
export { DepositsModuleHooks } from './DepositsModuleHooks'
export { DepositsModuleScreens } from './DepositsModuleScreens'
export { maskCurrencyDigits } from './hooks/useAmountVisibility'
export { ActionsStatuses, type DepositsAction } from './hooks/useDepositsActions'
export { depositsActions, depositsStore } from './state/depositsSlice'
export { useDepositsAccountNavigator } from './useDepositsAccountNavigator'
