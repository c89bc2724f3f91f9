import { phaseOf } from '../aggregation/phaseOf'
import { ChooseYourBenefit } from '../choice/ChooseYourBenefit'
import { BenefitGrantingStrategyType } from '../vocabulary/benefitEnums'
import { ChallengePage } from './ChallengePage'
import { descriptionOf } from './descriptionOf'
import { getBenefitDescriptionComponent } from './eligibility'
import type { VariantProps } from './variants'

/** A challenge that isn't accomplished: its goal, how far it is, and how it works. */
export function Eligible({ challenge, handleClose }: VariantProps) {
  if (!challenge) return null
  const { benefitGrantingStrategyType: strategy, type } = challenge
  const Description = getBenefitDescriptionComponent(strategy, type)
  const hasChoice = strategy === BenefitGrantingStrategyType.Choice && phaseOf(challenge) !== 'ended'
  return (
    <ChallengePage challenge={challenge} handleClose={handleClose}>
      {hasChoice && <ChooseYourBenefit challenge={challenge} />}
      {Description && <Description {...descriptionOf(challenge)} />}
    </ChallengePage>
  )
}
