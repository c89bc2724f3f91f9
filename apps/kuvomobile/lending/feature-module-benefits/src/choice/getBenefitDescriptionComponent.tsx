import { DescriptionBlock } from '../details/DescriptionBlock'
import type { DescriptionInput } from '../details/descriptionOf'
import { BenefitGrantingStrategyType, ChallengeType } from '../vocabulary/benefitEnums'

/** What to know before choosing. */
const ChoiceDescription = ({ isAllyFundedDiscount: _, ...input }: DescriptionInput) => (
  <DescriptionBlock
    {...input}
    family="selection"
    rows={[
      ['rewards', 'details-description-selection-1'],
      ['event-upcoming', 'details-description-selection-2'],
    ]}
  />
)

const strategies: string[] = Object.values(BenefitGrantingStrategyType)
const types: string[] = Object.values(ChallengeType)

/** As its namesake for open challenges, but for one that waits for its owner's choice. */
export const getBenefitDescriptionComponent = (strategy = '', type = '') =>
  strategies.includes(strategy) && types.includes(type) ? ChoiceDescription : null
