import { Text } from '@kuvo/ui-kit'
import { useLuckyTransactionFactory } from '../aggregation/factories'
import { useBenefitContext, useCard } from '../cards/BenefitContext'
import { CardBody } from '../cards/bodies'
import { ClockHeader } from '../cards/ClockHeader'
import { BenefitCardTemplate, ChallengeCard } from '../cards/frames'
import { LockedTitle, UsedTitle, WonTitle } from '../cards/headers'
import { useLuckyTexts } from '../cards/useLuckyTexts'
import { selectUnit } from '../dynamic-discount/selectUnit'
import { BenefitsFragments } from './BenefitsFragments'

const { ButtonSingleFragment, DescriptionSingleFragment, InvitationTextFragment, ProgressFragment } = BenefitsFragments

/** A lucky purchase in the profile: its discount, or the credit line that comes with it. */
export function DynamicDiscountBenefits() {
  const card = useBenefitContext()
  const { getComponentState, getLuckyTransactionVariant } = useLuckyTransactionFactory(card)
  if (!card) return null
  const units = { zelvo: ZelvoProfileVariants, boost: CupoBoostProfileVariants }
  const Unit = selectUnit(getLuckyTransactionVariant(), getComponentState(), units)
  return <Unit />
}

function Accomplished() {
  const text = useLuckyTexts('accomplished')
  return (
    <BenefitCardTemplate>
      <WonTitle words={text} />
      <DescriptionSingleFragment>{text('bottom-message')}</DescriptionSingleFragment>
      <ButtonSingleFragment buttonText={text('view-more')} />
    </BenefitCardTemplate>
  )
}

const CupoBoostProfileVariants = {
  Eligible: () => {
    const text = useLuckyTexts('eligible')
    const { allyData } = useCard()
    return (
      <ChallengeCard>
        <LockedTitle words={text} />
        <ProgressFragment>
          <InvitationTextFragment allyName={allyData?.name} />
        </ProgressFragment>
        <ButtonSingleFragment buttonText={text('view-more')} />
      </ChallengeCard>
    )
  },
  Accomplished,
}

const ZelvoProfileVariants = {
  Eligible: () => {
    const text = useLuckyTexts('eligible')
    return (
      <ChallengeCard>
        <ChallengeCard.Title>
          <ClockHeader caption={text('caption')} title={text('title-profile')} description={text('description')} />
        </ChallengeCard.Title>
        <CardBody>
          <Text.Body>{text('bottom-message')}</Text.Body>
        </CardBody>
        <ButtonSingleFragment buttonText={text('cta')} />
      </ChallengeCard>
    )
  },
  Accomplished,
  Redeemed: () => {
    const text = useLuckyTexts('redeemed')
    return (
      <ChallengeCard>
        <UsedTitle words={text} />
        <DescriptionSingleFragment>{text('bottom-message')}</DescriptionSingleFragment>
        <ButtonSingleFragment buttonText={text('view-more')} />
      </ChallengeCard>
    )
  },
}
