import { DateFormats, getFormattedDate } from '@kuvo/util-dates'
import { Accomplished } from '../details/Accomplished'
import { useHeadline } from '../details/useHeadline'
import type { FilledVariantProps, VariantProps } from '../details/variants'
import { useBenefitTexts } from '../texts/useBenefitTexts'
import { ChallengeType } from '../vocabulary/benefitEnums'
import {
  AccomplishedCreditLineIncrease,
  AccomplishedFixedDiscount,
  AccomplishedPercentageDiscount,
} from './accomplishedScreens'

const screens: Record<string, typeof AccomplishedFixedDiscount> = {
  [ChallengeType.CREDIT_LINE_INCREASE]: AccomplishedCreditLineIncrease,
  [ChallengeType.FIXED_DISCOUNT]: AccomplishedFixedDiscount,
  [ChallengeType.PERCENTAGE_DISCOUNT]: AccomplishedPercentageDiscount,
}

/** Celebrates the benefit that somebody chose, for as long as it is there to be used. */
export function AccomplishedChoice({ challenge, handleClose }: VariantProps) {
  if (!challenge) return null
  return <Chosen challenge={challenge} handleClose={handleClose} />
}

function Chosen({ challenge, handleClose }: FilledVariantProps) {
  const { phase, title } = useHeadline(challenge)
  const text = useBenefitTexts('choice.accomplished')
  const Screen = screens[challenge.type]
  if (phase !== 'granted' || !Screen) return <Accomplished challenge={challenge} handleClose={handleClose} />
  const date = getFormattedDate(challenge.benefitExpiresAt, DateFormats.LARGE_DATE)
  const caption = text('caption', { date, context: date ? undefined : 'undated' })
  return <Screen title={title} caption={caption} handleClose={handleClose} />
}
