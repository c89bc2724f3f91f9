import { SHOP_FEATURE_TOGGLES } from '@kuvo/data-access-feature-toggle'
import { useClientToggle } from '@kuvo/shared-hooks'
import type { IncentivesState } from '@kuvo/shared-state'
import { useSelector } from 'react-redux'
import { INCENTIVE_TYPE } from '../vocabulary'

const elevateTypes: string[] = [INCENTIVE_TYPE.ELEVATE, INCENTIVE_TYPE.ELEVATE_ZUVERI]

/** Whether this client's incentives are shown as premium ones. */
export function useElevateBenefits() {
  const incentives = useSelector((state: { incentives?: Partial<IncentivesState> }) => state.incentives?.incentives)
  const isElevateEnabled = useClientToggle(SHOP_FEATURE_TOGGLES.ELEVATE_UX_BENEFITS_ENABLED_RELEASE)
  const hasElevateBenefits =
    Array.isArray(incentives) && incentives.some(({ isElevate, type }) => isElevate && elevateTypes.includes(type))
  return { isElevateEnabled, hasElevateBenefits, shouldShowElevate: isElevateEnabled && hasElevateBenefits }
}
