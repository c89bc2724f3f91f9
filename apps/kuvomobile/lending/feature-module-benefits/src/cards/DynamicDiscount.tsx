/*
 * Draws the home's card of a lucky purchase. The factory tells the variant and the state, and
 * selectUnit picks a component by them from two tables, one with the clock and one with the credit
 * line's title and progress. All the components use carousel frames, so they are equally high and
 * have no footer.
 */
import { useLuckyTransactionFactory } from '../aggregation/factories'
import { selectUnit } from '../dynamic-discount/selectUnit'
import { useBenefitContext } from './BenefitContext'
import { DescriptionSingleFragment, ProgressFragment } from './bodies'
import { ClockHeader } from './ClockHeader'
import { BenefitCardCarousel, ChallengeCardCarousel } from './frames'
import { LockedTitle, UsedTitle, WonTitle } from './headers'
import { useLuckyTexts } from './useLuckyTexts'

/** A lucky purchase on the home: its discount, or the credit line that comes with it. */
export function DynamicDiscount() {
  const card = useBenefitContext()
  const { getComponentState, getLuckyTransactionVariant } = useLuckyTransactionFactory(card)
  if (!card) return null
  // The tables are read at drawing time, when the module has long been loaded, so they can be
  // constants declared further down.
  const units = { zelvo: ZelvoCardVariants, boost: CupoBoostCardVariants }
  const Unit = selectUnit(getLuckyTransactionVariant(), getComponentState(), units)
  return <Unit />
}

function Accomplished() {
  const text = useLuckyTexts('accomplished')
  return (
    <BenefitCardCarousel>
      <WonTitle words={text} />
      <DescriptionSingleFragment>{text('bottom-message')}</DescriptionSingleFragment>
    </BenefitCardCarousel>
  )
}

/**
 * The entries are drawn as components, not called as plain functions, so a hook may run inside
 * their markup.
 */
const CupoBoostCardVariants = {
  Eligible: () => (
    <ChallengeCardCarousel>
      <LockedTitle words={useLuckyTexts('eligible')} />
      <ProgressFragment />
    </ChallengeCardCarousel>
  ),
  Accomplished,
}

const ZelvoCardVariants = {
  Eligible: () => {
    const text = useLuckyTexts('eligible')
    return (
      <ChallengeCardCarousel>
        <ClockHeader caption={text('caption')} title={text('title')} description={text('description')} />
      </ChallengeCardCarousel>
    )
  },
  Accomplished,
  Redeemed: () => {
    const text = useLuckyTexts('redeemed')
    return (
      <ChallengeCardCarousel>
        <UsedTitle words={text} />
        <DescriptionSingleFragment>{text('bottom-message')}</DescriptionSingleFragment>
      </ChallengeCardCarousel>
    )
  },
}
