// The library's door: one `export { Name } from './Name'` for each thing that others may use.
export {
  CashAdvanceRegisterDeviceContextStage,
  CashAdvanceRegisterDeviceContextStage as default,
} from './CashAdvanceRegisterDeviceContextStage'
export { useCashAdvanceRegisterDeviceContext } from './useCashAdvanceRegisterDeviceContext'
