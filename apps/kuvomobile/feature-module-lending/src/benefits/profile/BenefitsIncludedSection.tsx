/*
 * Shows the given benefits as cards in one section of the profile, after a policy card if
 * `useInterestFree` yields something truthy.
 */
import { useInterestFree } from '@kuvo/shared-feature-benefits'
import { useTranslation } from 'react-i18next'
import type { StandaloneBenefit } from '../aggregation/items'
import { isMarketplaceIncentive } from '../vocabulary/benefitPredicates'
import { BenefitsIncludedCard, CupoPolicyCard } from './included'
import { ProfileSection } from './ProfileSection'

export function BenefitsIncludedSection({ benefits }: { benefits: StandaloneBenefit[] }) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'benefits.profile' })
  const isShown = Boolean(useInterestFree())
  // Either kind of card is enough to keep the section.
  if (benefits.length === 0 && !isShown) return null
  // An item without an id takes its index as key, and only marketplace incentives keep their
  // footer.
  return (
    <ProfileSection title={t('included-benefits')} description={t('included-benefits-description')}>
      {isShown && <CupoPolicyCard noBorder noFooter />}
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
