import { LoanDetail } from '@kuvo/shared-feature-cash-advance'
import { BankAccountFlow } from './bank/BankAccountFlow'
import { ViewType } from './state/loanProposalsReducer'
import type { LoanProposals } from './useCashAdvanceLoanProposals'
import { LoanBankDetail } from './views/LoanBankDetail'
import { LoanProposalSelection } from './views/LoanProposalSelection'

/** One view at a time, from the list to the last look before the loan. */
export function StageContent(model: LoanProposals) {
  const { state, amount } = model
  switch (state.type) {
    case ViewType.LoanDetail:
      return (
        <LoanDetail
          amount={amount}
          selectedProposal={state.selectedProposal}
          showBrebMethod={model.showBrebMethod}
          onChangeProposal={model.onChangeProposal}
          onConfirm={model.onBankSelected}
        />
      )
    case ViewType.BankAccountFlow:
      return (
        <BankAccountFlow
          preSelectedBankCode={model.preSelectedBankCode}
          initialValues={state.bankFormValues}
          onConfirmed={model.onBankAccountConfirmed}
          onBack={() => model.onProposalSelected(state.selectedProposal)}
        />
      )
    case ViewType.LoanBankDetail:
      return (
        <LoanBankDetail
          amount={amount}
          selectedProposal={state.selectedProposal}
          bankAccount={state.bankFormValues}
          banks={model.banks}
          onChangeInstallments={model.onChangeInstallments}
          onChangeBankAccount={model.onChangeBankAccount}
          onConfirm={model.onConfirm}
          isLoading={model.isLoading}
          isAskedAgain={model.isAskedAgain}
          error={model.error}
        />
      )
    default:
      return (
        <LoanProposalSelection
          amount={amount}
          proposals={model.proposals}
          onProposalSelected={model.onProposalSelected}
          onChangeAmount={model.onChangeAmount}
        />
      )
  }
}
