/*
 * Explains a wheel that can be spun: until when, under which terms, and with a warning. The words
 * come from the challenge's own texts where there are some, otherwise from the general ones for
 * spinning.
 */
import { Banner } from '@kuvo/ui-kit'
import { DateFormats, getFormattedDate } from '@kuvo/util-dates'
import { InfoItemsContainer } from '../fragments/sections'
import { TermsConditionsLink } from '../fragments/TermsConditionsLink'
import { BenefitDescriptionItem } from '../fragments/words'
import { useBenefitTexts } from '../texts/useBenefitTexts'

interface SpinningWheelDescriptionProps {
  // All in the form of the texts' keys.
  benefitGrantingStrategyType: string
  type: string
  status: string
  benefitStatus: string
  progressType: string
  expiresAt?: string | null
}

export function SpinningWheelDescription(props: SpinningWheelDescriptionProps) {
  const { benefitGrantingStrategyType, type, status, benefitStatus, progressType, expiresAt } = props
  // The order is part of the key: strategy, type, status, benefit's status, progress. Swapping two
  // would miss the challenge's own words and fall back to 'descriptions.spin'.
  const own = [benefitGrantingStrategyType, type, status, benefitStatus, progressType].join('.')
  const text = useBenefitTexts(own, 'descriptions.spin')
  // An empty date selects the 'undated' wording below.
  const date = getFormattedDate(expiresAt, DateFormats.LARGE_DATE)
  return (
    <InfoItemsContainer>
      <BenefitDescriptionItem icon="event-upcoming">
        {text('details-description-1', { date, context: date ? undefined : 'undated' })}
      </BenefitDescriptionItem>
      <TermsConditionsLink />
      <Banner type="warning" avatarIcon="warning" description={text('spinning-wheel-warning')} />
    </InfoItemsContainer>
  )
}
