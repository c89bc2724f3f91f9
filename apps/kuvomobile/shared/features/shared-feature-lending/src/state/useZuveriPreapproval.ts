import type { ZuveriPreapproval } from '@kuvo/shared-state'
import { useAppSelector } from './store'

/** The offer of a larger credit, as everybody reads it. */
export function useZuveriPreapproval() {
  const { eligibilityConfig, customZuveriTreatment } = useAppSelector(({ lending }) => lending)
  const zuveriPreapproval: Partial<ZuveriPreapproval> = eligibilityConfig.zuveriPreapproval ?? {}
  return { userHasZuveriPreapproval: Boolean(zuveriPreapproval.segment), zuveriPreapproval, customZuveriTreatment }
}
