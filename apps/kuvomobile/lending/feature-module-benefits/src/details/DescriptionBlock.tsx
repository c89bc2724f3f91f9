import { formatCurrency } from '@kuvo/currency-util-format'
import { DateFormats, getFormattedDate } from '@kuvo/util-dates'
import { useTranslation } from 'react-i18next'
import { InfoItemsContainer } from '../fragments/sections'
import { TermsConditionsLink } from '../fragments/TermsConditionsLink'
import { BenefitDescriptionItem } from '../fragments/words'
import { contextOfRow } from '../texts/contextOfRow'
import { useBenefitTexts } from '../texts/useBenefitTexts'
import type { DescriptionInput } from './descriptionOf'

type Row = [icon: string, key: string]

interface DescriptionBlockProps extends DescriptionInput {
  /** Whose general sentences speak where a combination has none of its own. */
  family: string
  rows: Row[]
  /** Without the terms' link: false. */
  terms?: false | { url?: string }
  /** It tells of the discount itself, and so of its maximum. */
  hasMaximum?: boolean
}

const allyFunded = 'ally-funded-discount'

/** What to know about a challenge or its prize: an icon beside each sentence, then the terms. */
export function DescriptionBlock({ family, rows, terms = {}, hasMaximum, ...input }: DescriptionBlockProps) {
  const { benefitGrantingStrategyType, type, status, benefitStatus, goalProgressType, isAllyFundedDiscount, allyName } =
    input
  const own = [benefitGrantingStrategyType, type, status, benefitStatus, goalProgressType].join('.')
  const refinements = [status, isAllyFundedDiscount && allyFunded, benefitStatus, goalProgressType, type].filter(
    Boolean,
  )
  const text = useBenefitTexts(
    isAllyFundedDiscount ? `${own}.${allyFunded}` : own,
    ...refinements.map((refinement) => `descriptions.${family}.${refinement}`),
    `descriptions.${family}`,
  )
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'benefits.descriptions' })
  const date = getFormattedDate(input.expiresAt, DateFormats.LARGE_DATE)
  return (
    <InfoItemsContainer>
      {rows.map(([icon, key]) => (
        <BenefitDescriptionItem key={key} icon={icon}>
          {text(key, { date, allyName, context: contextOfRow(icon, date, allyName) })}
        </BenefitDescriptionItem>
      ))}
      {hasMaximum && input.maxBenefitAmount ? (
        <BenefitDescriptionItem icon="currency-circle-dollar">
          {t('maximum', { amount: formatCurrency(input.maxBenefitAmount) })}
        </BenefitDescriptionItem>
      ) : null}
      {terms && <TermsConditionsLink customUrl={terms.url} />}
    </InfoItemsContainer>
  )
}
