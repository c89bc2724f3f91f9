/*
 * Picks the page for the challenge in the route's params, from its granting strategy, its type and
 * its status. Special cases return early: no challenge, a lucky dynamic discount, a wheel ready to
 * spin. Whatever is left goes through variantFor, and those variants share the same props.
 */
import { useKuvoRoute } from '@kuvo/util-navigation'
import { useBackNavigation } from '../../useBackNavigation'
import type { MappedChallenge } from '../aggregation/items'
import type { BenefitStatistics } from '../data/documents'
import { BenefitDefinitionType, BenefitGrantingStrategyType } from '../vocabulary/benefitEnums'
import { isAccomplishedChallenge, isGrantingUserActionRequired } from '../vocabulary/benefitPredicates'
import { SpinningWheelScreen } from '../wheel/SpinningWheelScreen'
import { BenefitDetailsVariants } from './BenefitDetailsVariants'
import { LeadsToProfile } from './LeadsToProfile'

interface DetailsParams {
  challenge: MappedChallenge
  type: string
  statistics?: BenefitStatistics
}

const { Choice, Direct, LuckyTransaction, SpinningWheel } = BenefitGrantingStrategyType
const { CREDIT_LINE_INCREASE, DYNAMIC_DISCOUNT, KEEP_CREDIT_LINE } = BenefitDefinitionType

/** One challenge and its benefit, on a page of its kind. */
export function BenefitDetailsScreen() {
  // The route may come without params, or with some of them, hence the empty object and the check
  // for a challenge below.
  const { challenge, type, statistics } = useKuvoRoute<Partial<DetailsParams> | undefined>().params ?? {}
  const { handleBack } = useBackNavigation()
  if (!challenge) return <LeadsToProfile />

  const strategy = challenge.benefitGrantingStrategyType
  // In capitals for the comparison with BenefitDefinitionType, so the case in which the type
  // arrives doesn't matter.
  const kind = challenge.type.toUpperCase()
  // Stands before any look at the status, so this page serves the challenge in all its phases.
  if (strategy === LuckyTransaction && kind === DYNAMIC_DISCOUNT) {
    return <BenefitDetailsVariants.DynamicDiscount challenge={challenge} type={type} statistics={statistics} />
  }
  const isWaiting = isGrantingUserActionRequired(challenge.status)
  // A wheel that can be spun is all there is to see.
  if (strategy === SpinningWheel && isWaiting) return <SpinningWheelScreen challenge={challenge} />

  const isCreditLine = kind === CREDIT_LINE_INCREASE || kind === KEEP_CREDIT_LINE
  const Variant = variantFor()
  return <Variant challenge={challenge} handleClose={handleBack} />

  // The order counts. A Choice goes from Eligible to GrantingUserActionRequired while it waits,
  // and to AccomplishedChoice once accomplished. A Direct credit line keeps its page in every
  // status, so it is asked before the accomplished check.
  function variantFor() {
    const { Accomplished, AccomplishedChoice, CreditLine, Eligible, GrantingUserActionRequired } =
      BenefitDetailsVariants
    if (strategy === Choice && isWaiting) return GrantingUserActionRequired
    if (strategy === Direct && isCreditLine) return CreditLine
    // The narrowing from the early return doesn't reach into a hoisted function, hence the
    // question mark.
    if (!isAccomplishedChallenge(challenge?.status)) return Eligible
    return strategy === Choice ? AccomplishedChoice : Accomplished
  }
}
