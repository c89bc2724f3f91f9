/*
 * Shows the cards that lead to where a benefit can be used, as a bare grid or as a section with a
 * title. Both rely on useBenefitsDashboard, which leaves out what the current navigation can't
 * reach.
 */
import { Grid, RedirectionCard } from '@kuvo/ui-components'
import { useTranslation } from 'react-i18next'
import { ContentSectionClean } from './sections'
import { useBenefitsDashboard } from './useBenefitsDashboard'
import { SectionTitle } from './words'

interface DashboardProps {
  /** The first two ways alone. */
  showOnlyMarketplaceAndSearch?: boolean
}

export function BenefitsDashboard({ showOnlyMarketplaceAndSearch = false }: DashboardProps) {
  const { gridItems } = useBenefitsDashboard()
  // The order of the cards decides which two stay: with all of them reachable, products and
  // stores.
  const items = showOnlyMarketplaceAndSearch ? gridItems.slice(0, 2) : gridItems
  return <Grid spacing={8} items={items.map((item) => <RedirectionCard key={item.title} {...item} />)} />
}

export function RedirectionFragment(props: DashboardProps) {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'benefits.common' })
  const { gridItems } = useBenefitsDashboard()
  // Otherwise the title would stand above an empty grid. The cards are fetched here for this check
  // alone; the grid asks for its own.
  if (gridItems.length === 0) return null
  return (
    <ContentSectionClean>
      <SectionTitle>{t('redirection-title')}</SectionTitle>
      <BenefitsDashboard {...props} />
    </ContentSectionClean>
  )
}
