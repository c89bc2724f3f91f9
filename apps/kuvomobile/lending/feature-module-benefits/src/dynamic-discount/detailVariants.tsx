/*
 * Holds the pages of a lucky purchase in two sets, one for its discount and one for the raised
 * credit line, each keyed by how far the benefit is. DynamicDiscount has selectUnit pick one and
 * hands it the same props whichever it is. All but one draw LuckyPage and differ in state, values,
 * date and event; a credit line still to be earned gets an ordinary challenge page with its goal.
 */
import { formatCurrency } from '@kuvo/currency-util-format'
import { useAppSelector } from '@kuvo/shared-feature-lending'
import type { MappedChallenge } from '../aggregation/items'
import type { BenefitStatistics } from '../data/documents'
import { ChallengePage } from '../details/ChallengePage'
import { descriptionOf } from '../details/descriptionOf'
import { EligibilityIncrease } from '../details/eligibility'
import { LuckyPage } from '../zelvo/LuckyPage'

export interface DetailVariantProps {
  challenge: MappedChallenge
  /** Which of the two promises it is about. */
  benefitCopy: string
  statistics?: BenefitStatistics
  handleClose: () => void
}

/**
 * What LuckyPage gets in every state. The challenge itself is taken out and replaced by the few
 * fields needed; the remaining props pass through.
 */
const common = ({ challenge, ...props }: DetailVariantProps) => ({
  ...props,
  allyName: challenge.allyData?.name,
  interval: challenge.winningTransactionInterval,
  termsUrl: challenge.termsAndConditionsUrl,
})

export const ZELVO_EVENTS = {
  ACCOMPLISHED_VIEWED: 'ZELVO_ACCOMPLISHED_VIEWED',
  ELIGIBLE_VIEWED: 'ZELVO_ELIGIBLE_VIEWED',
  REDEEMED_VIEWED: 'ZELVO_REDEEMED_VIEWED',
} as const

/**
 * The rate is already in per cent: 10 gives "10%". Without one it reads "0%".
 */
const rateOf = ({ dynamicDiscount }: MappedChallenge) => `${dynamicDiscount?.calculationPercentage ?? 0}%`

/** The amount once it is known; until then the rate by which it is worked out. */
const discountOf = (challenge: MappedChallenge) => {
  // `||` also skips an amount of 0: a redeemed value of 0 beside a worked-out 20000 shows the
  // 20000, and with neither the rate is shown.
  const amount = challenge.redeemedDiscountValue || challenge.dynamicDiscount?.value
  return amount ? formatCurrency(amount) : rateOf(challenge)
}

export const ZelvoDetailVariants = {
  Accomplished: (props: DetailVariantProps) => (
    <LuckyPage
      {...common(props)}
      state="accomplished"
      values={{ discount: discountOf(props.challenge) }}
      expiresAt={props.challenge.benefitExpiresAt}
      event={ZELVO_EVENTS.ACCOMPLISHED_VIEWED}
    />
  ),
  // Shows the rate even if an amount is present, and the date by which the challenge ends rather
  // than that of the benefit.
  Eligible: (props: DetailVariantProps) => (
    <LuckyPage
      {...common(props)}
      state="eligible"
      values={{ discount: rateOf(props.challenge) }}
      expiresAt={props.challenge.expiresAt}
      event={ZELVO_EVENTS.ELIGIBLE_VIEWED}
    />
  ),
  // Passes no date, since a discount that was used has nothing left to run out.
  Redeemed: (props: DetailVariantProps) => (
    <LuckyPage
      {...common(props)}
      state="redeemed"
      values={{ discount: discountOf(props.challenge) }}
      event={ZELVO_EVENTS.REDEEMED_VIEWED}
    />
  ),
}

/**
 * Called once per state while the module loads, so each component keeps its identity. Calling it
 * during a render would make a new component each time and mount the page afresh.
 */
const boostWith = (state: 'accomplished' | 'redeemed') =>
  function CupoBoost(props: DetailVariantProps) {
    const { creditLineUpgrade } = props.challenge
    const currentCupo = useAppSelector(({ lending }) => lending.kuvoCupo.totalKuvoCupo)
    // An amount that is missing is shown as zero money, so the texts don't end up with a hole.
    const values = { newCupo: formatCurrency(creditLineUpgrade ?? 0), currentCupo: formatCurrency(currentCupo ?? 0) }
    // The date of the benefit is that of its discount: more credit stays.
    return <LuckyPage {...common(props)} state={state} values={values} />
  }

export const CupoBoostDetailVariants = {
  /** Luck decides on the discount alone: more credit comes with the goal. */
  Eligible: ({ challenge, benefitCopy, handleClose }: DetailVariantProps) => (
    <ChallengePage challenge={challenge} benefitCopy={benefitCopy} handleClose={handleClose}>
      <EligibilityIncrease {...descriptionOf(challenge)} />
    </ChallengePage>
  ),
  Accomplished: boostWith('accomplished'),
  Redeemed: boostWith('redeemed'),
}
