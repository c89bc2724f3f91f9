/*
 * Lays out the loaded home: search, greeting and credit in one block, then the season's banner and
 * the shop's product rows. The shop's parts join when their data is there, and the credit doesn't
 * wait for them. One scroll handler feeds two readers: a shared value that HeroBanner animates by,
 * and a boolean that mounts the compact credit header. The layout of the first block tells
 * HeroBanner, through `seasonTop`, where on the page it begins.
 */
import { BillPaymentsEntry, useCanTopUp } from '@kuvo/feature-module-bill-payments'
import { CreditHome, LendingModuleComponents } from '@kuvo/feature-module-lending'
import { MarketplaceModuleHooks } from '@kuvo/feature-module-marketplace'
import { OriginationsModuleComponents, OriginationsModuleHooks } from '@kuvo/feature-module-originations'
import { UserRole, useAuth } from '@kuvo/shared-state'
import { NavbarBottomPadding, SearchBarCTA, Touchable } from '@kuvo/ui-components'
import { IconName, MorningWall } from '@kuvo/ui-icons'
import { Icon } from '@kuvo/ui-kit'
import { elevation, makeStyles } from '@kuvo/ui-theme'
import { Image } from 'expo-image'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useSharedValue } from 'react-native-reanimated'
import { Xmas } from '../config/assets'
import { HeroBanner } from './banner/HeroBanner'
import { Dashboard } from './Dashboard'
import { GreetingUser } from './GreetingUser'
import { isChristmas } from './isChristmas'
import {
  HomeComponentsContainer,
  SafeArea,
  SafeAreaWithBanner,
  ScrollViewContainer,
  SearchBarContainer,
} from './layout'
import { SubsectionProductCarousel } from './SubsectionProductCarousel'

/** By then the large amount has left the screen. */
const AMOUNT_GONE = 240

export function OptimalHome() {
  const styles = useStyles()
  // This is state because the header is mounted and unmounted by it. It changes just when the
  // offset crosses 240, not with each scroll event.
  const [isScrolled, setIsScrolled] = useState(false)
  // A shared value moves the banner without rendering this page and its carousels for each scroll
  // event.
  const scrollY = useSharedValue(0)
  // Infinity stands for "not measured yet" and keeps the banner whole until the block above is
  // laid out. Starting from 0 would place the banner at the top of the page: HeroBanner would then
  // count 64 of its 72 points as passed before anybody scrolls, and show it almost collapsed.
  const seasonTop = useSharedValue(Number.POSITIVE_INFINITY)
  // `isPending` keeps a shop that hasn't answered yet from counting as an outage: that takes a
  // finished request without the new home enabled. The subsections are mapped without a check, so
  // they have to be a list even while pending.
  const { seasonalHero, productSubsections, isPending, newMarketplaceHomeEnabled } =
    MarketplaceModuleHooks.useMarketplaceHome()
  const canTopUp = useCanTopUp()
  // The result is spread into HeroBanner, so it has to bring a stable `onExpiring` besides the
  // hero's own fields. Without a running season there is no banner.
  const season = MarketplaceModuleHooks.useRunningSeason(seasonalHero)
  // This is a component, not an element, so it can be compared by reference before it is rendered.
  // A lead whose banner is RequestCreditBanner gets no `application` in CreditHome; a lead with
  // another banner, or another role with this one, does.
  const Application = OriginationsModuleHooks.useApplicationBanner()
  // A newcomer's home is the invitation itself.
  const isTold = useAuth().role === UserRole.LEAD && Application === OriginationsModuleComponents.RequestCreditBanner
  return (
    <View style={styles.page}>
      <ScrollViewContainer
        scrollEventThrottle={16}
        onScroll={({ nativeEvent: { contentOffset } }) => {
          // iOS reports negative offsets while the page bounces at its top; HeroBanner's clamp
          // reads them as not collapsed.
          scrollY.set(contentOffset.y)
          setIsScrolled(contentOffset.y > AMOUNT_GONE)
        }}
        contentContainerStyle={styles.content}
      >
        <MorningWall />
        {isChristmas() && <Image alt="" source={Xmas.XmasBackground} style={styles.christmas} />}
        {/* A browser tells when this grows, but not that what follows has moved. */}
        <SafeArea
          onLayout={({ nativeEvent: { layout } }) => seasonTop.set(layout.y + layout.height + styles.content.gap)}
        >
          <HomeComponentsContainer isShoppingOutage={!isPending && !newMarketplaceHomeEnabled} style={styles.body}>
            <SearchBar />
            <GreetingUser />
            <CreditHome
              offer={canTopUp && <BillPaymentsEntry />}
              application={Application && !isTold ? <Application /> : undefined}
            >
              <Dashboard />
            </CreditHome>
          </HomeComponentsContainer>
        </SafeArea>
        {season && <HeroBanner {...season} scrollY={scrollY} top={seasonTop} />}
        {productSubsections.map((subsection) => (
          <SubsectionProductCarousel key={subsection.id} {...subsection} />
        ))}
        <NavbarBottomPadding />
      </ScrollViewContainer>
      {isScrolled && (
        <View style={styles.header}>
          <SafeAreaWithBanner backgroundColor={styles.page.backgroundColor} />
          <View style={styles.header}>
            <LendingModuleComponents.MiniCupoHeader isScrolled />
          </View>
        </View>
      )}
    </View>
  )
}

/**
 * Nothing is typed here: what looks like a search field is a button, and both it and the filters
 * hand over to the shop.
 */
function SearchBar() {
  const { t } = useTranslation('feature-journey-authenticated-sas', { keyPrefix: 'home' })
  const { openSearch, openFilters } = MarketplaceModuleHooks.useShopPlaces()
  const styles = useStyles()
  return (
    <SearchBarContainer>
      <View style={styles.search}>
        <SearchBarCTA.Default placeholder={t('search')} onPress={openSearch} />
      </View>
      <Touchable aria-label={t('filters')} onPress={openFilters} style={styles.filter}>
        <Icon name={IconName.SlidersHorizontal} size={24} intensity="strong" />
      </Touchable>
    </SearchBarContainer>
  )
}

/**
 * `content.gap` is read twice, by the layout and by the sum that finds the banner's top. Any other
 * space put between the first block and the banner has to enter that sum too. `header` is also
 * used twice: the outer one pins the whole to the page, the inner one lays the compact credit over
 * the strip that SafeAreaWithBanner draws.
 */
const useStyles = makeStyles((theme) => ({
  page: { flex: 1, backgroundColor: theme.ColorBackgroundBaseWeakest },
  content: { gap: theme.Spacing24 },
  body: { gap: theme.Spacing20, paddingTop: theme.Spacing12, paddingHorizontal: theme.Spacing24 },
  christmas: { position: 'absolute', top: 0, left: 0, right: 0, height: 400, pointerEvents: 'none' },
  header: { position: 'absolute', top: 0, left: 0, right: 0 },
  search: { flex: 1 },
  filter: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: theme.ColorBackgroundBaseDefault,
    boxShadow: elevation.card,
  },
}))
