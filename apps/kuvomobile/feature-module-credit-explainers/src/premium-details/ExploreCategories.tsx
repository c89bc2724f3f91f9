import { MarketplaceModuleComponents, MarketplaceModuleHooks } from '@kuvo/feature-module-marketplace'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { Section, SectionLink } from './Section'

const COLUMNS = 4

/** The shop's categories: one row of them at first. */
export function ExploreCategories() {
  const { t } = useTranslation('feature-journey-authenticated-sas', {
    keyPrefix: 'premium-cupo-details.explore-categories',
  })
  const { carouselCategories } = MarketplaceModuleHooks.useMarketplaceHome()
  const [isExpanded, setIsExpanded] = useState(false)
  const shown = isExpanded ? carouselCategories : carouselCategories.slice(0, COLUMNS)
  return (
    <Section title={t('title')} description={t('description')}>
      <View style={styles.grid}>
        {shown.map((category, index) => (
          <View key={`${index}-${category.label}`} style={styles.cell}>
            <MarketplaceModuleComponents.CategoryItem {...category} />
          </View>
        ))}
      </View>
      {carouselCategories.length > COLUMNS && (
        <SectionLink onPress={() => setIsExpanded(!isExpanded)}>{t(isExpanded ? 'see-less' : 'see-more')}</SectionLink>
      )}
    </Section>
  )
}

const GAP = 8

const styles = StyleSheet.create({
  // Half of the gap belongs to each neighbour.
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: GAP, marginHorizontal: -GAP / 2 },
  cell: { width: `${100 / COLUMNS}%`, alignItems: 'center', paddingHorizontal: GAP / 2 },
})
