import type { SharedState } from '@kuvo/shared-state'
import { useSelector } from 'react-redux'

export type IncentiveKind = 'CUPO' | 'INTRO' | 'ZUVERI' | 'ELEVATE' | 'ELEVATE_ZUVERI'

/** What the client pays no interest on in the app's shop, of these kinds or of any; the one with most instalments. */
export function useInterestFree(kinds?: IncentiveKind[]) {
  const incentives = useSelector((state: SharedState) => state.incentives.incentives)
  return incentives
    .filter(({ type, interestRate }) => interestRate === 0 && (!kinds || kinds.some((kind) => kind === type)))
    .sort((a, b) => b.maxInstallment - a.maxInstallment)[0]
}
