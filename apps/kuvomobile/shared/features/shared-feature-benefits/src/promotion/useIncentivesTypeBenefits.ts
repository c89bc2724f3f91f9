import type { LendingIncentive } from '@kuvo/shared-state'
import { INCENTIVE_TYPE, MAX_INSTALLMENT_3X0 } from '../vocabulary'

const financingTypes: string[] = [
  INCENTIVE_TYPE.CUPO,
  INCENTIVE_TYPE.INTRO,
  INCENTIVE_TYPE.ELEVATE,
  INCENTIVE_TYPE.ELEVATE_ZUVERI,
]

/** What the first incentive that finances a purchase is worth. */
export function useIncentivesTypeBenefits({ incentives }: { incentives: LendingIncentive[] }) {
  const first = incentives.find(({ type }) => financingTypes.includes(type))
  return { hasBenefits: first !== undefined, isBenefits3x0: first?.maxInstallment === MAX_INSTALLMENT_3X0 }
}
