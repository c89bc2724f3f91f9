// The library's door: one `export { Name } from './Name'` for each thing that others may use.
export { DepositsAccount, useNavigateToCurrentProcess } from './savingsFeatures'
export { useSavingsScreens } from './useSavingsScreens'
