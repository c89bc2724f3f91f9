// The library's door: one `export { Name } from './Name'` for each thing that others may use.
export { CashAdvanceAmountStage, CashAdvanceAmountStage as default } from './CashAdvanceAmountStage'
