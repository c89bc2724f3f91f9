import { useTranslation } from 'react-i18next'
import type { StandaloneBenefit } from '../aggregation/items'
import { isMarketplaceIncentive } from '../vocabulary/benefitPredicates'
import { BenefitsIncludedCard, CupoPolicyCard } from './included'
import { ProfileSection } from './ProfileSection'

interface BenefitsIncludedSectionProps {
  benefits: StandaloneBenefit[]
  hasPolicy: boolean
}

export function BenefitsIncludedSection({ benefits, hasPolicy }: BenefitsIncludedSectionProps) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'benefits.profile' })
  if (benefits.length === 0 && !hasPolicy) return null
  return (
    <ProfileSection title={t('included-benefits')} description={t('included-benefits-description')}>
      {hasPolicy && <CupoPolicyCard noBorder />}
      {benefits.map((item, index) => (
        <BenefitsIncludedCard
          key={`benefit-${item.id || index}`}
          data={item}
          noBorder
          noFooter={!isMarketplaceIncentive(item)}
        />
      ))}
    </ProfileSection>
  )
}
