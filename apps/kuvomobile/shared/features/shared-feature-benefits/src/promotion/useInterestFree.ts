import { type SharedState, UserRole } from '@kuvo/shared-state'
import { useSelector } from 'react-redux'
import { useWasRefused } from './creditRefusal'
import { canPayInInstallments, interestFreeOf, type Wish } from './interestFree'

/**
 * What this person can buy without interest in the app's shop today, with its limits and its last day; the one with
 * most instalments. Whatever promises "sin intereses" asks here.
 */
export const useInterestFree = (wish?: Wish) => useInterestFreeIncentives(wish)[0]

/** All of it, for the texts that tell of several. */
export function useInterestFreeIncentives(wish?: Wish) {
  const auth = useSelector((state: SharedState) => state.auth)
  const incentives = useSelector((state: SharedState) => state.incentives)
  const lending = useSelector((state: SharedState) => state.lending)
  return interestFreeOf({ auth, incentives, lending }, wish)
}

/** With or without interest. Whatever speaks of "cuotas" asks here. */
export function useCanPayInInstallments() {
  const isPossible = useSelector(({ lending }: SharedState) => canPayInInstallments(lending))
  // What somebody has got since counts more than an earlier no.
  const hasCredit = useSelector(({ auth }: SharedState) => auth.role !== UserRole.LEAD)
  const wasRefused = useWasRefused()
  return isPossible && (hasCredit || !wasRefused)
}
