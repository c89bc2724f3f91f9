// The library's door: one `export { Name } from './Name'` for each thing that others may use.
export { AccountKeeper, useAccountKeeper } from './AccountKeeper'
export { DepositsAccount } from './DepositsAccount'
export { insideSavings } from './insideSavings'
export { useNavigateToCurrentProcess } from './savingsFeatures'
export { useSavingsScreens } from './useSavingsScreens'
