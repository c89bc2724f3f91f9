import { chooseCupoV2 } from '@kuvo/shared-feature-lending'
import { CupoState, CupoStateReason, type LendingState } from '@kuvo/shared-state'

const textsOf = {
  LowAvailableCupo: 'available-low-balance',
  FrozenByDelinquency: 'frozen',
  FrozenByECM: 'frozen',
  FrozenByDruoProcessing: 'frozen',
  CanceledByDelinquency: 'frozen',
  CanceledPerUserRequest: 'deactivated',
  CanceledByEcm: 'closed',
  CanceledAllLoansCanceled: 'closed',
  NotAssigned: 'not-assigned',
  Available: undefined,
  AvailableV2: undefined,
} as const

type Line = Parameters<typeof chooseCupoV2>[0]

/** Under which key the texts stand that say why the line can't be used, as the credits screen says it; none for a usable one. */
export function obstacleOf(lending: Line) {
  const { value, reason } = lending.kuvoCupo.state
  if (value === CupoState.CANCELED && reason === CupoStateReason.PER_USER_REQUEST) return 'deactivated'
  return textsOf[chooseCupoV2(lending) ?? 'NotAssigned']
}

/** The line is over, or was switched off. */
export const isClosed = ({ kuvoCupo: { state } }: Pick<LendingState, 'kuvoCupo'>) =>
  state.value === CupoState.CANCELED || state.value === CupoState.BLOCKED
