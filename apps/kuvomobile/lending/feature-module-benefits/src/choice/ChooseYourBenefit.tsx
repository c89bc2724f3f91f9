import type { MappedChallenge } from '../aggregation/items'
import { isGrantingUserActionRequired } from '../vocabulary/benefitPredicates'
import { ChooseYourBenefitEligible } from './ChooseYourBenefitEligible'
import { ChooseYourBenefitGrantingUserActionRequired } from './ChooseYourBenefitGrantingUserActionRequired'

/** The benefits of a choice: to take one, or only to look at. */
export const ChooseYourBenefit = ({ challenge }: { challenge: MappedChallenge }) =>
  isGrantingUserActionRequired(challenge.status) ? (
    <ChooseYourBenefitGrantingUserActionRequired challenge={challenge} />
  ) : (
    <ChooseYourBenefitEligible challenge={challenge} />
  )
