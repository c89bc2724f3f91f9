/*
 * Draws a credit line's card in one of two bodies, chosen by the state that the factory derives
 * from the challenge in context. Each body then picks its frame by withFooter: one of fixed height
 * on the home, or one that grows and ends in a footer in the profile.
 */
import { useDirectTransactionFactory } from '../aggregation/factories'
import { useBenefitContext } from './BenefitContext'
import { DescriptionSingleFragment, DescriptionWithButtonFragment, StandardFooterFragment } from './bodies'
import { BenefitCardCarousel, BenefitCardTemplate, ChallengeCard, ChallengeCardCarousel } from './frames'
import { LockedTitle, WonTitle } from './headers'
import { useCreditLineBenefitCardCopy } from './useCreditLineBenefitCardCopy'

/** A larger credit line, or one that is kept: granted at once when the goal is reached. */
export function CreditLine() {
  const card = useBenefitContext()
  const state = useDirectTransactionFactory(card).getComponentState()
  // This comes after both hooks, which have to run in the same order at each drawing; so the
  // factory is also called without a card.
  if (!card || state === 'granting_user_luck_required') return null
  return state === 'eligible' ? <Eligible /> : <Accomplished />
}

// In the profile they are as high as they need, and lead on.

function Eligible() {
  const { challenge, translator } = useCreditLineBenefitCardCopy('eligible')
  const Frame = challenge.withFooter ? ChallengeCard : ChallengeCardCarousel
  // A missing end is passed on as null, because undefined would make the description show a button
  // in place of the progress.
  return (
    <Frame>
      <LockedTitle words={translator} />
      <DescriptionWithButtonFragment customDate={challenge.expiresAt ?? null} />
      {challenge.withFooter && <StandardFooterFragment />}
    </Frame>
  )
}

/**
 * Drawn for every state that CreditLine doesn't name.
 */
function Accomplished() {
  const { challenge, translator } = useCreditLineBenefitCardCopy('accomplished')
  const Frame = challenge.withFooter ? BenefitCardTemplate : BenefitCardCarousel
  return (
    <Frame>
      <WonTitle words={translator} />
      <DescriptionSingleFragment>{translator('bottom-message')}</DescriptionSingleFragment>
      {challenge.withFooter && <StandardFooterFragment />}
    </Frame>
  )
}
