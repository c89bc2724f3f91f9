import { makeStyles } from '@kuvo/ui-theme'
import { FeatureMarketplaceRoutes, useWayBack } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useMarketplaceHome } from '../home/useMarketplaceHome'
import { useSeasonalHeroBanner } from '../home/useSeasonalHeroBanner'
import { useShopPlaces } from '../home/useShopPlaces'
import { BackBesideSearch } from './BackBesideSearch'
import { COLLAPSED_BANNER_HEIGHT, headerHeightAt, LIMIT_COLLAPSE_BANNER } from './headerHeight'
import { SearchBarShoppingCart } from './SearchBarShoppingCart'
import { SeasonalHeroBanner } from './SeasonalHeroBanner'
import { useRunningSeason } from './useRunningSeason'

/** So high is the search bar with the air around it. */
const BAR = 88

/** The search bar lies over the list, during a season in the season's band; the list leaves `place` for it. */
export function useFrontTop(scrollY: SharedValue<number>) {
  const { top: inset } = useSafeAreaInsets()
  const season = useRunningSeason(useMarketplaceHome().seasonalHero)
  const banner = useSeasonalHeroBanner({
    scrollY,
    targetCollapsedHeight: COLLAPSED_BANNER_HEIGHT + LIMIT_COLLAPSE_BANNER + inset,
  })
  const place = season ? <Animated.View style={banner.placeholderStyle} /> : <View style={{ height: inset + BAR }} />
  return { scrollY, season, banner, place }
}

export function FrontTop({ scrollY, season, banner }: Omit<ReturnType<typeof useFrontTop>, 'place'>) {
  const styles = useStyles()
  const { top: inset } = useSafeAreaInsets()
  const folding = useAnimatedStyle(() => {
    const full = banner.bannerHeight.get()
    if (full === 0) return {}
    return { position: 'absolute', width: '100%', height: headerHeightAt(scrollY.get(), full, inset) }
  })
  // The morning light shows through until something scrolls under the bar.
  const ground = useAnimatedStyle(() => ({ opacity: Math.min(scrollY.get() / 24, 1) }))
  if (season) {
    return (
      <View style={styles.place}>
        <SeasonalHeroBanner season={season} banner={banner} style={folding}>
          <SearchBar />
        </SeasonalHeroBanner>
      </View>
    )
  }
  return (
    <View style={[styles.place, styles.bar, { paddingTop: inset + 16 }]}>
      <Animated.View style={[styles.ground, ground]} />
      <SearchBar />
    </View>
  )
}

function SearchBar() {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'front' })
  const styles = useStyles()
  const { openSearch } = useShopPlaces()
  // Savers have no tabs: they come from another page.
  const goBack = useWayBack()
  return (
    <View style={styles.search}>
      {goBack && <BackBesideSearch aria-label={t('back')} onPress={goBack} style={styles.back} />}
      <View style={styles.field}>
        <SearchBarShoppingCart
          placeholder={t('search')}
          onInputPress={openSearch}
          screenName={FeatureMarketplaceRoutes.FEATURE_MODULE_MARKETPLACE_SUGGESTIONS_FOR_YOU}
        />
      </View>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  place: { position: 'absolute', top: 0, left: 0, right: 0 },
  bar: { paddingHorizontal: theme.Spacing16 },
  ground: { position: 'absolute', inset: 0, backgroundColor: theme.ColorBackgroundBaseWeakest },
  search: { flexDirection: 'row', gap: theme.Spacing16 },
  // The search bar is 48 high, with air below it.
  back: { marginTop: theme.Spacing4 },
  field: { flex: 1 },
}))
