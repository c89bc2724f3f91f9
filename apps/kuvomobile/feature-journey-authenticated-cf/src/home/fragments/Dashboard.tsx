import { ampli } from '@kuvo/data-access-analytics'
import { getToggle, SHOP_FEATURE_TOGGLES } from '@kuvo/data-access-feature-toggle'
import { MarketplaceModuleHooks } from '@kuvo/feature-module-marketplace'
import { ShortcutCard } from '@kuvo/ui-components'
import { IconName } from '@kuvo/ui-icons'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'

/** The ways into the shop. */
export function Dashboard() {
  // Memoised, the flag would be read once.
  'use no memo'
  const { t } = useTranslation('feature-journey-authenticated-cf', { keyPrefix: 'dashboard' })
  const { openFront, openStores, openCategories } = MarketplaceModuleHooks.useShopPlaces()
  const then = (tell: () => void, open: () => void) => () => {
    tell()
    open()
  }
  const exploreProducts = then(() => ampli.selectExploreProducts(), openFront)
  const exploreStores = then(() => ampli.selectExploreStores(), openStores)
  const exploreCategories = then(() => ampli.selectAllCategories({}), openCategories)
  return (
    <View style={styles.row}>
      {getToggle(SHOP_FEATURE_TOGGLES.SHOW_MARKETPLACE_OPTION, true) && (
        <ShortcutCard redirect={exploreProducts} iconName={IconName.Bag} title={t('marketplace.title')} />
      )}
      <ShortcutCard redirect={exploreStores} iconName={IconName.Storefront} title={t('find-stores.title')} />
      <ShortcutCard
        redirect={exploreCategories}
        iconName={IconName.SquaresFour}
        title={t('filter-by-categories.title')}
      />
    </View>
  )
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 8 } })
