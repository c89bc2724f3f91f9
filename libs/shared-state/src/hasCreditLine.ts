import type { LendingState } from './slices/lending'

/** The record of a credit line is always there; only one with a state is somebody's. */
export const hasCreditLine = ({ kuvoCupo }: Pick<LendingState, 'kuvoCupo'>) => Boolean(kuvoCupo.state.value)
