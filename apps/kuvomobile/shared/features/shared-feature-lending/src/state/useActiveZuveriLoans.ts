import { ACTIVE_LOAN_STATES, type LoanState, ZUVERI_EVALUATION_TYPE } from '@kuvo/shared-state'
import { useAppSelector } from './store'

/** The client's larger credits, which stand beside the credit line. */
export function useActiveZuveriLoans(states: readonly LoanState[] = ACTIVE_LOAN_STATES) {
  const all = useAppSelector(({ lending }) => lending.loans)
  const loans = (all ?? []).filter(
    ({ evaluationType, state }) => evaluationType === ZUVERI_EVALUATION_TYPE && states.includes(state),
  )
  return { loans, userHasActiveZuveriLoans: loans.length > 0 }
}
