/*
 * Builds the guest's home as one scrolling page: search and the card for getting an account on
 * top, then the shortcuts to categories, then the announcements. The shortcuts load on their own,
 * so their waiting or failing leaves the rest of the page usable. The scroller around the page is
 * given the parent navigation, not the screen's own.
 */
import { MarketplaceModuleComponents, MarketplaceModuleHooks } from '@kuvo/feature-module-marketplace'
import { useHideSplashScreen } from '@kuvo/shared-hooks'
import { useBannerHandler } from '@kuvo/ui-banners'
import { NavbarBottomPadding, SearchBarCTA, TopTabScroller } from '@kuvo/ui-components'
import { Skeleton } from '@kuvo/ui-components-mobile-legacy'
import { MorningWall } from '@kuvo/ui-icons'
import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useKuvoNavigation } from '@kuvo/util-navigation'
import { StatusBar } from 'expo-status-bar'
import { useTranslation } from 'react-i18next'
import { ScrollView, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { CarouselBanner } from '../banners/CarouselBanner'
import { GetStartedCard } from '../banners/GetStartedCard'

/** The shop for whoever looks around, with the way to an account on top. */
export function Home() {
  const { t } = useTranslation('feature-journey-guest', { keyPrefix: 'home' })
  const styles = useStyles()
  // The top padding is the inset plus 16, so an inset of 47 gives 63 and the search bar keeps
  // clear of the status bar.
  const insets = useSafeAreaInsets()
  const { openSearch, openCategories } = MarketplaceModuleHooks.useShopPlaces()
  // When there is nothing to announce, the carousel goes together with the view around it, so its
  // margin leaves no gap.
  const { isQuiet } = useBannerHandler({ screenSection: 'HOME_PRIMARY' })
  useHideSplashScreen()
  return (
    <TopTabScroller navigation={useKuvoNavigation().getParent()}>
      <ScrollView style={styles.page}>
        <StatusBar style="dark" />
        <MorningWall />
        <View style={[styles.top, { paddingTop: insets.top + 16 }]}>
          <SearchBarCTA.Default placeholder={t('search')} onPress={openSearch} />
          <GetStartedCard />
        </View>
        <View style={styles.heading}>
          <Text.Title variant="section">{t('look')}</Text.Title>
          <Text.Interactive variant="large" color="interactive" onPress={openCategories}>
            {t('all')}
          </Text.Interactive>
        </View>
        <Shortcuts />
        {!isQuiet && (
          <View style={styles.announcements}>
            <CarouselBanner />
          </View>
        )}
        <NavbarBottomPadding />
      </ScrollView>
    </TopTabScroller>
  )
}

/**
 * Has three looks, asked for in this order: failed, loaded, waiting. The failure comes first
 * because a failed load that is no longer pending would otherwise pass for a loaded one and show a
 * carousel without categories. The link under the message starts the same query again.
 */
function Shortcuts() {
  const { t } = useTranslation('feature-journey-guest', { keyPrefix: 'home' })
  const styles = useStyles()
  const { carouselCategories, isPending, isLoadingError, refetch } = MarketplaceModuleHooks.useMarketplaceHome()
  if (isLoadingError) {
    return (
      <View style={styles.failure}>
        <Text.Body intensity="weak">{t('failed')}</Text.Body>
        <Text.Interactive color="interactive" onPress={() => void refetch()}>
          {t('retry')}
        </Text.Interactive>
      </View>
    )
  }
  // Anything neither failed nor pending is handed to the carousel, even an empty list; the
  // placeholders below are for the first wait.
  if (!isPending) return <MarketplaceModuleComponents.CategoriesCarousel categories={carouselCategories} />
  return (
    <View style={styles.waiting}>
      {[1, 2, 3, 4, 5].map((place) => (
        <Skeleton key={place} colorScheme="neutral_strong" style={styles.tile} />
      ))}
    </View>
  )
}

/**
 * Five placeholder tiles need 5 × 56 + 4 × 22 + 2 × 23 = 414 in width. On a narrower screen the
 * row cuts off the last one instead of wrapping, and its fixed height of 84 leaves 28 free under
 * the tiles.
 */
const useStyles = makeStyles((theme) => ({
  page: { flex: 1, backgroundColor: theme.ColorBackgroundBaseWeakest },
  top: { gap: theme.Spacing20, paddingHorizontal: theme.Spacing24 },
  heading: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    marginTop: theme.Spacing24,
    marginBottom: theme.Spacing12,
    paddingHorizontal: theme.Spacing24,
  },
  failure: { alignItems: 'flex-start', gap: theme.Spacing8, paddingHorizontal: theme.Spacing24 },
  waiting: { flexDirection: 'row', height: 84, gap: 22, paddingHorizontal: 23, overflow: 'hidden' },
  tile: { width: 56, height: 56, borderRadius: 12 },
  announcements: { marginTop: theme.Spacing24, marginLeft: theme.Spacing20 },
}))
