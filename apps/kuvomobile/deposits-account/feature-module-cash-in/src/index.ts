// The library's door: one `export { Name } from './Name'` for each thing that others may use.
export { CashInNavigator } from './CashInNavigator'
export { SAVINGS_DEPOSIT } from './data/openDeposits'
export { useDepositOutcome } from './data/useDepositOutcome'
