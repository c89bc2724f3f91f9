import { useLuckyTransactionFactory } from '../aggregation/factories'
import type { MappedChallenge } from '../aggregation/items'
import { isBenefitNewModel } from '../cards/getBenefitComponent'
import type { BenefitStatistics } from '../data/documents'
import { Accomplished } from '../details/Accomplished'
import { ChallengePage } from '../details/ChallengePage'
import { descriptionOf } from '../details/descriptionOf'
import { EligibilityPolicy } from '../details/eligibility'
import { useBenefitSurveyHandler } from '../surveys/useBenefitSurveyHandler'
import { LuckyTransactionVariant } from '../vocabulary/benefitEnums'
import { isAccomplishedChallenge } from '../vocabulary/benefitPredicates'
import { CupoBoostDetailVariants, ZelvoDetailVariants } from './detailVariants'
import { selectUnit } from './selectUnit'

interface DynamicDiscountProps {
  challenge?: MappedChallenge
  type?: string
  statistics?: BenefitStatistics
}

/** The page of a lucky purchase: of its discount, or of the credit line that comes with it. */
export function DynamicDiscount({ challenge, type, statistics }: DynamicDiscountProps) {
  const { getComponentState, getLuckyTransactionVariant } = useLuckyTransactionFactory(challenge)
  const { handleClose } = useBenefitSurveyHandler({ challenge, type })
  if (!challenge) return null
  const benefitCopy = getLuckyTransactionVariant()
  // The discount's own pages invite to win, or tell of what was won: not of what is over, or on its way.
  if (benefitCopy === LuckyTransactionVariant.ZELVO && !isBenefitNewModel(challenge)) {
    if (isAccomplishedChallenge(challenge.status))
      return <Accomplished challenge={challenge} handleClose={handleClose} />
    return (
      <ChallengePage challenge={challenge} handleClose={handleClose}>
        <EligibilityPolicy {...descriptionOf(challenge)} />
      </ChallengePage>
    )
  }
  const units = { zelvo: ZelvoDetailVariants, boost: CupoBoostDetailVariants }
  const Unit = selectUnit(benefitCopy, getComponentState(), units)
  return <Unit challenge={challenge} benefitCopy={benefitCopy} statistics={statistics} handleClose={handleClose} />
}
