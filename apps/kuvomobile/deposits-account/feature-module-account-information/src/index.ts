// The library's door: one `export { Name } from './Name'` for each thing that others may use.
export { DepositsAccountConstants } from './DepositsAccountConstants'
export { DepositsModuleHooks } from './DepositsModuleHooks'
export { maskCurrencyDigits } from './hooks/useAmountVisibility'
export { ActionsStatuses, type DepositsAction } from './hooks/useDepositsActions'
export { depositsActions, depositsStore } from './state/depositsSlice'
