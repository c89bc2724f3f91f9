// The library's door: one `export { Name } from './Name'` for each thing that others may use.
export { AdvanceQuestionnaire } from './AdvanceQuestionnaire'
export { type AdvanceConfig, advanceConfig } from './advanceConfig'
export {
  type AmountLimits,
  computeAmountError,
  DEFAULT_MAX_AMOUNT,
  parseNumericValue,
  resolveAmountLimits,
} from './amountRules'
export { LoanDetail } from './LoanDetail'
export { PlanRow } from './PlanRow'
export { StepLayout } from './StepLayout'
export type { CashAdvanceLoanProposal } from './types'
export { useLoanRows } from './useLoanRows'
export { useSubmitAmount } from './useSubmitAmount'
