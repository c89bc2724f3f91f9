import { DetailPage } from '../details/DetailPage'
import { descriptionOf } from '../details/descriptionOf'
import { CHOICE_LAYOUT_CONFIG, layoutOf } from '../details/layouts'
import type { VariantProps } from '../details/variants'
import { RedirectionFragment } from '../fragments/RedirectionFragment'
import { ChallengeType } from '../vocabulary/benefitEnums'
import { ChooseYourBenefit } from './ChooseYourBenefit'
import { getBenefitDescriptionComponent } from './getBenefitDescriptionComponent'

/** A challenge that waits for its owner's choice. */
export function GrantingUserActionRequired({ challenge, handleClose }: VariantProps) {
  if (!challenge) return null
  const { benefitGrantingStrategyType, type } = challenge
  const Description = getBenefitDescriptionComponent(benefitGrantingStrategyType, type || ChallengeType.CREDIT_POLICY)
  const layout = layoutOf(challenge, CHOICE_LAYOUT_CONFIG)
  const ways = <RedirectionFragment showOnlyMarketplaceAndSearch={layout.showOnlyMarketplaceAndSearch} />
  return (
    <DetailPage handleClose={layout.showNavBar ? handleClose : undefined}>
      {layout.multiBenefitSelection && <ChooseYourBenefit challenge={challenge} />}
      {layout.redirectionPosition === 'top' && ways}
      {Description && <Description {...descriptionOf(challenge)} />}
      {layout.redirectionPosition === 'bottom' && ways}
    </DetailPage>
  )
}
