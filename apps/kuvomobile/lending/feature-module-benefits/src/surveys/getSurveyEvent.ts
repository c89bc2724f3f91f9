import { SPRIG_EVENTS } from '@kuvo/data-access-surveys'
import { BenefitDefinitionType, BenefitGrantingStrategyType } from '../vocabulary/benefitEnums'

export interface SurveyRequest {
  type: string
  status: string
  benefitGrantingStrategy: string
  goalType: string
}

type Family = 'CUPO_BOOST' | 'KEEP_CUPO_BOOST' | 'PAY_IN_THE_APP' | 'CREDIT_POLICY' | 'DISCOUNTS'

const SURVEY_EVENT_MAPPING: Record<string, Family> = {
  [BenefitDefinitionType.CREDIT_LINE_INCREASE]: 'CUPO_BOOST',
  [BenefitDefinitionType.KEEP_CREDIT_LINE]: 'KEEP_CUPO_BOOST',
  [BenefitDefinitionType.CREDIT_POLICY]: 'CREDIT_POLICY',
  [BenefitDefinitionType.FIXED_DISCOUNT]: 'DISCOUNTS',
  [BenefitDefinitionType.PERCENTAGE_DISCOUNT]: 'DISCOUNTS',
}

function familyOf({ type, benefitGrantingStrategy, goalType }: SurveyRequest) {
  if (benefitGrantingStrategy === BenefitGrantingStrategyType.LuckyTransaction) return 'LUCKY_TRANSACTION'
  if (benefitGrantingStrategy === BenefitGrantingStrategyType.Choice) return 'CHOOSE_YOUR_BENEFIT'
  return goalType === 'PAY_IN_APP' ? 'PAY_IN_THE_APP' : SURVEY_EVENT_MAPPING[type.toUpperCase()]
}

/** Whoever has won is asked whether they would recommend it, whoever is on the way how they like it. */
export function getSurveyEvent(request: SurveyRequest) {
  const family = familyOf(request)
  const hasWon = ['ACCOMPLISHED', 'GRANTED', 'REDEEMED'].includes(request.status.toUpperCase())
  return family && SPRIG_EVENTS[`BENEFITS_SURVEY_${family}_${hasWon ? 'NPS' : 'CSAT'}`]
}
