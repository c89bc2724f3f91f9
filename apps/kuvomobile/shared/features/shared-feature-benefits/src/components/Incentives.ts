import { BenefitsAlert } from './BenefitsAlert'
import { BenefitsBadge } from './BenefitsBadge'
import { BenefitsBanner } from './BenefitsBanner'
import { BenefitsBottomSheet } from './BenefitsBottomSheet'
import { BenefitsModal } from './BenefitsModal'
import { ElevateBenefitsAlert } from './ElevateBenefitsAlert'

/** What shows instalment incentives wherever products are sold. */
export const Incentives = {
  BenefitsAlert,
  BenefitsModal,
  BenefitsBadge,
  BenefitsBanner,
  BenefitsBottomSheet,
  ElevateBenefitsAlert,
}
