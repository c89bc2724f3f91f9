// The library's door: one `export { Name } from './Name'` for each thing that others may use.
export { RegisterDeviceContextStage, RegisterDeviceContextStage as default } from './RegisterDeviceContextStage'
export { useRegisterDeviceContext } from './useRegisterDeviceContext'
