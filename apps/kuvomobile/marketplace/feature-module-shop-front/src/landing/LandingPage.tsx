import { isNotFound } from '@kuvo/data-access-graphql'
import { RECOMMENDATION_SOURCES } from '@kuvo/shared-hooks'
import {
  EmptyState,
  LoadFailed,
  NAVBAR_DEVICE_MARGIN,
  NAVBAR_HEIGHT,
  NavbarBottomPadding,
  WINDOW_HEIGHT,
} from '@kuvo/ui-components'
import { Skeleton } from '@kuvo/ui-components-mobile-legacy'
import { Button } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useKuvoNavigation, useKuvoRoute } from '@kuvo/util-navigation'
import { StatusBar } from 'expo-status-bar'
import { useRef } from 'react'
import { useTranslation } from 'react-i18next'
import { type FlatList, View } from 'react-native'
import Animated from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useFetchLandingPageLayout } from '../data/queries/home'
import { type HomeAction, handleMarketplaceHomeAction } from '../home/handleMarketplaceHomeAction'
import { useShopPlaces } from '../home/useShopPlaces'
import { ContentSection } from '../sections/ContentSection'
import { getContentSectionLayoutConfig, getSectionsByType } from '../sections/layout'
import type { Section } from '../sections/useSectionItems'
import { CONTENT_SECTION_TYPES } from '../vocabulary'
import { HEADER_HEIGHT, LandingPageHeroSection, LandingPageStickyHeader } from './LandingPageHeader'
import { ScreenContextProvider, useScreenContext } from './ScreenContext'

/** A page of the shop that the server lays out for one campaign. */
export function LandingPage() {
  const { landingPageId = '' } = useKuvoRoute<{ landingPageId?: string } | undefined>().params ?? {}
  const styles = useStyles()
  const { data, error, isLoading, refetch } = useFetchLandingPageLayout({
    landingPageId,
    enabled: landingPageId !== '',
  })
  const sections = getSectionsByType(data?.sections, CONTENT_SECTION_TYPES.GROUP)
  return (
    <ScreenContextProvider>
      <View style={styles.page}>
        <StatusBar style="dark" />
        {data && sections.length > 0 ? (
          <Sections page={data} sections={sections} />
        ) : (
          <Instead isLoading={isLoading} canRetry={error !== null && !isNotFound(error)} retry={refetch} />
        )}
      </View>
    </ScreenContextProvider>
  )
}

interface SectionsProps {
  page: Parameters<typeof LandingPageHeroSection>[0]['page']
  sections: Section[]
}

function Sections({ page, sections }: SectionsProps) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'landing-page' })
  const styles = useStyles()
  const { scrollHandler } = useScreenContext()
  const navigation = useKuvoNavigation()
  const { openFront } = useShopPlaces()
  const list = useRef<FlatList<Section>>(null)
  const handleNavigationAction = (action: HomeAction) => handleMarketplaceHomeAction(navigation, action)
  return (
    <>
      <Animated.FlatList
        ref={list as never}
        onScroll={scrollHandler}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        data={sections}
        keyExtractor={({ id }) => id}
        renderItem={({ item: section, index }) => {
          const { isFirstSection, shouldShowSeparator } = getContentSectionLayoutConfig(sections, index)
          return (
            <ContentSection
              section={section}
              handleNavigationAction={handleNavigationAction}
              source={RECOMMENDATION_SOURCES.LANDING_PAGE}
              shouldShowSeparator={shouldShowSeparator}
              shouldHideTopPadding={isFirstSection && !section.style}
            />
          )
        }}
        initialNumToRender={3}
        onScrollToIndexFailed={({ index, averageItemLength }) =>
          list.current?.scrollToOffset({ offset: index * averageItemLength, animated: true })
        }
        ListHeaderComponent={<LandingPageHeroSection page={page} />}
        ListFooterComponent={
          <View style={styles.footer}>
            <Button.Secondary isFullWidth onPress={openFront}>
              {t('shop')}
            </Button.Secondary>
          </View>
        }
        contentContainerStyle={styles.content}
      />
      <LandingPageStickyHeader
        title={page.title}
        chips={sections.flatMap(({ title }, index) => (title ? [{ title, index }] : []))}
        onChipPress={(index) => list.current?.scrollToIndex({ index, viewOffset: HEADER_HEIGHT * 2, animated: true })}
      />
    </>
  )
}

/** While there is no page: that it comes, that it can't be read, or that there is none. */
function Instead({ isLoading, canRetry, retry }: { isLoading: boolean; canRetry: boolean; retry: () => unknown }) {
  const { t } = useTranslation('feature-module-marketplace', { keyPrefix: 'landing-page' })
  const styles = useStyles()
  const { top } = useSafeAreaInsets()
  const { openFront } = useShopPlaces()
  return (
    <>
      <View style={[styles.instead, { paddingTop: top + HEADER_HEIGHT }]}>
        {isLoading ? (
          [0, 1, 2].map((place) => <Skeleton key={place} colorScheme="neutral_strong" style={styles.block} />)
        ) : canRetry ? (
          <LoadFailed onRetry={retry} />
        ) : (
          <EmptyState
            title={t('missing.title')}
            description={t('missing.description')}
            action={<Button.Primary onPress={openFront}>{t('shop')}</Button.Primary>}
          />
        )}
        <NavbarBottomPadding />
      </View>
      <LandingPageStickyHeader />
    </>
  )
}

const useStyles = makeStyles((theme) => ({
  page: { flex: 1, backgroundColor: theme.ColorBackgroundBaseWeakest },
  content: { minHeight: WINDOW_HEIGHT, paddingBottom: NAVBAR_HEIGHT + NAVBAR_DEVICE_MARGIN },
  footer: { padding: theme.Spacing16 },
  instead: { flex: 1, gap: theme.Spacing24 },
  block: { height: 180, marginHorizontal: theme.Spacing16, borderRadius: 24 },
}))
