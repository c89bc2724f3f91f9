import { useKuvoRoute } from '@kuvo/util-navigation'
import type { MappedChallenge } from '../aggregation/items'
import type { BenefitStatistics } from '../data/documents'
import { useBenefitSurveyHandler } from '../surveys/useBenefitSurveyHandler'
import { BenefitDefinitionType, BenefitGrantingStrategyType } from '../vocabulary/benefitEnums'
import { isAccomplishedChallenge, isGrantingUserActionRequired } from '../vocabulary/benefitPredicates'
import { SpinningWheelScreen } from '../wheel/SpinningWheelScreen'
import { BenefitDetailsVariants } from './BenefitDetailsVariants'
import { LeadsToProfile } from './LeadsToProfile'

interface BenefitDetailsProps {
  challenge: MappedChallenge
  type?: string
  statistics?: BenefitStatistics
}

const { Choice, Direct, LuckyTransaction, SpinningWheel } = BenefitGrantingStrategyType
const { CREDIT_LINE_INCREASE, DYNAMIC_DISCOUNT, KEEP_CREDIT_LINE } = BenefitDefinitionType

export function BenefitDetailsScreen() {
  const { challenge, ...params } = useKuvoRoute<Partial<BenefitDetailsProps> | undefined>().params ?? {}
  return challenge ? <BenefitDetails {...params} challenge={challenge} /> : <LeadsToProfile />
}

/** One challenge and its benefit, on a page of its kind. */
export function BenefitDetails({ challenge, type, statistics }: BenefitDetailsProps) {
  const { handleClose } = useBenefitSurveyHandler({ challenge, type })
  const strategy = challenge.benefitGrantingStrategyType
  const kind = challenge.type.toUpperCase()
  if (strategy === LuckyTransaction && kind === DYNAMIC_DISCOUNT) {
    return <BenefitDetailsVariants.DynamicDiscount challenge={challenge} type={type} statistics={statistics} />
  }
  // A wheel that can be spun is all there is to see.
  const isWaiting = isGrantingUserActionRequired(challenge.status)
  if (strategy === SpinningWheel && isWaiting) return <SpinningWheelScreen challenge={challenge} />

  const Variant = BenefitDetailsVariants[variantOf(challenge, kind)]
  return <Variant challenge={challenge} handleClose={handleClose} />
}

function variantOf({ benefitGrantingStrategyType: strategy, status }: MappedChallenge, kind: string) {
  if (strategy === Choice && isGrantingUserActionRequired(status)) return 'GrantingUserActionRequired'
  if (strategy === Direct && (kind === CREDIT_LINE_INCREASE || kind === KEEP_CREDIT_LINE)) return 'CreditLine'
  if (!isAccomplishedChallenge(status)) return 'Eligible'
  return strategy === Choice ? 'AccomplishedChoice' : 'Accomplished'
}
