import {
  ClientSegment,
  CupoState,
  CupoStateReason,
  DRUO_TRANSACTION_STATUS_VALUE,
  type FinancialStatus,
  type KuvoCupo,
  type LendingState,
} from '@kuvo/shared-state'

export type CupoLine = Pick<KuvoCupo, 'state' | 'isPurchaseAffordable'> & {
  automaticPayment?: Partial<FinancialStatus['automaticPayment']>
}

const ofDelinquency: unknown[] = [
  CupoStateReason.DELINQUENCY,
  CupoStateReason.DELINQUENCY_THRESHOLD,
  CupoStateReason.SOFT_DELINQUENCY,
]

/** Which view tells of this credit line; none while nothing is known of it. */
export function chooseCupo({ state: { value, reason }, isPurchaseAffordable, automaticPayment }: CupoLine) {
  switch (value) {
    case CupoState.AVAILABLE:
      return isPurchaseAffordable ? 'Available' : 'LowAvailableCupo'
    case CupoState.FROZEN:
      if (
        automaticPayment?.isConnected &&
        automaticPayment.currentTransactionStatus === DRUO_TRANSACTION_STATUS_VALUE.PROCESSING
      ) {
        return 'FrozenByDruoProcessing'
      }
      return ofDelinquency.includes(reason) ? 'FrozenByDelinquency' : 'FrozenByECM'
    case CupoState.NOT_ASSIGNED:
      return 'NotAssigned'
    case CupoState.CANCELED:
      return 'CanceledByDelinquency'
    case CupoState.BLOCKED:
      return reason === CupoStateReason.PER_USER_REQUEST ? 'CanceledPerUserRequest' : 'CanceledByDelinquency'
  }
}

/** The second generation tells two more ends apart, and candidates for several products. */
export function chooseCupoV2({
  kuvoCupo,
  financialStatus: { automaticPayment, clientSegment },
  isMultiProductCandidate,
}: Pick<LendingState, 'kuvoCupo' | 'financialStatus' | 'isMultiProductCandidate'>) {
  const { value, reason } = kuvoCupo.state
  if (value === CupoState.CANCELED && reason === CupoStateReason.ALL_LOANS_CANCELED) return 'CanceledAllLoansCanceled'
  if (value === CupoState.CANCELED && clientSegment === ClientSegment.NO_ACTIVE_LOANS) return 'CanceledByEcm'
  const choice = chooseCupo({ ...kuvoCupo, automaticPayment })
  return choice === 'Available' && isMultiProductCandidate ? 'AvailableV2' : choice
}

const keptByPaying: unknown[] = ['Available', 'AvailableV2', 'LowAvailableCupo', 'FrozenByDelinquency']

/** Whether paying what is late keeps this line, or gives it back. Others are paused or closed for another reason. */
export const isKeptByPaying = (lending: Parameters<typeof chooseCupoV2>[0]) =>
  keptByPaying.includes(chooseCupoV2(lending))
