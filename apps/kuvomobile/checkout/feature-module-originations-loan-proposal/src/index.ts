// The library's door: one `export { Name } from './Name'` for each thing that others may use.
export { LoanProposalStage, LoanProposalStage as default } from './LoanProposalStage'
export { useSubmitLoanProposal } from './useSubmitLoanProposal'
