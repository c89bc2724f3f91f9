// The library's door: one `export { Name } from './Name'` for each thing that others may use.
export {
  CashAdvanceLoanProposalsStage,
  CashAdvanceLoanProposalsStage as default,
} from './CashAdvanceLoanProposalsStage'
