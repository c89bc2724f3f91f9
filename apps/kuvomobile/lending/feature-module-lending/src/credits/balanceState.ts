import { ClientSegment, CupoState, CupoStateReason, type LendingState } from '@kuvo/shared-state'

export const BalanceStates = { Default: 'Default', Canceled: 'Canceled', AllLoansCanceled: 'AllLoansCanceled' } as const

/** A cancelled credit line with nothing left to pay takes the whole page. */
export function balanceStateOf({ kuvoCupo, financialStatus }: Pick<LendingState, 'kuvoCupo' | 'financialStatus'>) {
  const { value, reason } = kuvoCupo.state
  if (value !== CupoState.CANCELED) return BalanceStates.Default
  if (reason === CupoStateReason.ALL_LOANS_CANCELED) return BalanceStates.AllLoansCanceled
  return financialStatus.clientSegment === ClientSegment.NO_ACTIVE_LOANS
    ? BalanceStates.Canceled
    : BalanceStates.Default
}

/** Neither a credit line nor anything bought on credit. */
export const hasNothingYet = ({ kuvoCupo, loans = [] }: Pick<LendingState, 'kuvoCupo' | 'loans'>) =>
  kuvoCupo.state.value === CupoState.NOT_ASSIGNED && loans.length === 0
