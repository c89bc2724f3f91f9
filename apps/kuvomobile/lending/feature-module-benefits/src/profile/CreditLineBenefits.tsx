import { useDirectTransactionFactory } from '../aggregation/factories'
import { useBenefitContext } from '../cards/BenefitContext'
import { BenefitCardTemplate, ChallengeCard } from '../cards/frames'
import { LockedTitle, WonTitle } from '../cards/headers'
import { useCreditLineBenefitCardCopy } from '../cards/useCreditLineBenefitCardCopy'
import { BenefitsFragments } from './BenefitsFragments'

const { ButtonSingleFragment, DescriptionSingleFragment, InvitationTextFragment, ProgressFragment } = BenefitsFragments

/** A credit line that is raised or kept, and also gives more instalments. */
export function CreditLineBenefits() {
  const card = useBenefitContext()
  const state = useDirectTransactionFactory(card).getComponentState()
  if (!card) return null
  return state === 'eligible' ? <Eligible /> : <Accomplished />
}

function Eligible() {
  const { translator } = useCreditLineBenefitCardCopy('eligible')
  return (
    <ChallengeCard>
      <LockedTitle words={translator} />
      <ProgressFragment>
        <InvitationTextFragment invitationText={translator('invitation-text')} />
      </ProgressFragment>
      <ButtonSingleFragment buttonText={translator('view-more')} />
    </ChallengeCard>
  )
}

function Accomplished() {
  const { translator } = useCreditLineBenefitCardCopy('accomplished')
  return (
    <BenefitCardTemplate>
      <WonTitle words={translator} />
      <DescriptionSingleFragment>{translator('bottom-message')}</DescriptionSingleFragment>
      <ButtonSingleFragment buttonText={translator('view-more')} />
    </BenefitCardTemplate>
  )
}
