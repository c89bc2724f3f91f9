import { type ClientRecommendation, ClientRecommendationTypes, RECOMMENDATION_SOURCES } from '@kuvo/shared-hooks'
import { LoadFailed, TopTabScroller, WINDOW_HEIGHT } from '@kuvo/ui-components'
import { Skeleton } from '@kuvo/ui-components-mobile-legacy'
import { MorningWall } from '@kuvo/ui-icons'
import { makeStyles } from '@kuvo/ui-theme'
import { useKuvoNavigation } from '@kuvo/util-navigation'
import { useQueryClient } from '@tanstack/react-query'
import { StatusBar } from 'expo-status-bar'
import { useState } from 'react'
import { View } from 'react-native'
import Animated, { useAnimatedReaction, useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { BenefitNotice } from './benefit/BenefitNotice'
import { ListHeader } from './header/ListHeader'
import { VtexOutageBanner } from './header/VtexOutageBanner'
import { type HomeAction, handleMarketplaceHomeAction } from './home/handleMarketplaceHomeAction'
import { FloatingLiveShopping } from './live/FloatingLiveShopping'
import { useOutcomes, type WithOutcome } from './rows/rowOutcome'
import { SuggestionsForYouCarouselProducts } from './rows/SuggestionsForYouCarouselProducts'
import { SuggestionsForYouCarouselStores } from './rows/SuggestionsForYouCarouselStores'
import { FrontTop, useFrontTop } from './season/FrontTop'
import { ContentSection } from './sections/ContentSection'
import { useHomeTabLayoutData } from './sections/layout'
import type { Section } from './sections/useSectionItems'
import { useLastFront } from './useLastFront'

type Block = { key: string; row: ClientRecommendation } | { key: string; section: Section }

interface FrontProps {
  /** It isn't known yet who is here, and so what is meant for them. */
  isUndecided: boolean
  /** They take the place of the server's sections. */
  rows: ClientRecommendation[]
}

/** What the shop shows to whoever has nothing in mind yet. */
export function Front({ isUndecided, rows }: FrontProps) {
  const styles = useStyles()
  const navigation = useKuvoNavigation()
  const scrollY = useSharedValue(0)
  const top = useFrontTop(scrollY)
  useLastFront()
  const isHeaderInView = useIsHeaderInView(scrollY)
  const { sections, isLoading, isLoadingError } = useHomeTabLayoutData()
  const queryClient = useQueryClient()
  const readAgain = () => queryClient.refetchQueries({ type: 'active', predicate: ({ state }) => state.error !== null })
  const [noticeHeight, setNoticeHeight] = useState(0)
  // Stays once it is known, so that nothing jumps when the button comes and goes.
  const [liveHeight, setLiveHeight] = useState(0)
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => scrollY.set(Math.max(0, contentOffset.y)))

  const blocks: Block[] =
    rows.length > 0
      ? rows.map((row) => ({ key: `${row.collectionPosition}-${row.category}`, row }))
      : sections.map((section) => ({ key: section.id, section }))
  const { isWithoutRows, tellerFor } = useOutcomes(rows.length > 0 ? blocks.map(({ key }) => key) : [])
  const handleNavigationAction = (action: HomeAction) => handleMarketplaceHomeAction(navigation, action)

  return (
    <View style={styles.page}>
      <StatusBar style="dark" />
      <TopTabScroller flatList navigation={navigation.getParent()}>
        <Animated.FlatList
          onScroll={onScroll}
          scrollEventThrottle={16}
          showsVerticalScrollIndicator={false}
          data={isUndecided ? [] : blocks}
          keyExtractor={({ key }) => key}
          renderItem={({ item, index }) =>
            'row' in item ? (
              <View style={styles.row}>
                <Row row={item.row} onOutcome={tellerFor(item.key)} />
              </View>
            ) : (
              <ContentSection
                section={item.section}
                handleNavigationAction={handleNavigationAction}
                source={RECOMMENDATION_SOURCES.MARKETPLACE_HOME}
                shouldShowSeparator={index > 0}
                shouldHideTopPadding={index === 0}
              />
            )
          }
          initialNumToRender={3}
          windowSize={7}
          ListHeaderComponent={
            <>
              <MorningWall />
              {top.place}
              <VtexOutageBanner />
              <ListHeader isInView={isHeaderInView} style={styles.header} />
            </>
          }
          ListEmptyComponent={
            isUndecided || isLoading ? <Waiting /> : isLoadingError ? <LoadFailed onRetry={readAgain} /> : undefined
          }
          ListFooterComponent={isWithoutRows ? <LoadFailed onRetry={readAgain} /> : undefined}
          contentContainerStyle={[
            styles.content,
            { paddingBottom: 80 + noticeHeight + (liveHeight && liveHeight + 90) },
          ]}
        />
      </TopTabScroller>
      <FrontTop {...top} />
      <BenefitNotice onHeight={setNoticeHeight} />
      {!isHeaderInView && <FloatingLiveShopping above={noticeHeight} onHeight={setLiveHeight} />}
    </View>
  )
}

const Row = ({ row, onOutcome }: WithOutcome & { row: ClientRecommendation }) =>
  row.recommendationType === ClientRecommendationTypes.STORES ? (
    <SuggestionsForYouCarouselStores rowItem={row} onOutcome={onOutcome} />
  ) : (
    <SuggestionsForYouCarouselProducts rowItem={row} onOutcome={onOutcome} />
  )

/** About where the header has left the screen. */
const HEADER_GONE = 640

function useIsHeaderInView(scrollY: ReturnType<typeof useSharedValue<number>>) {
  const [isInView, setInView] = useState(true)
  useAnimatedReaction(
    () => scrollY.get() < HEADER_GONE,
    (isNow, was) => {
      if (isNow !== (was ?? true)) scheduleOnRN(setInView, isNow)
    },
  )
  return isInView
}

function Waiting() {
  const styles = useStyles()
  return (
    <View style={styles.waiting}>
      {[0, 1].map((section) => (
        <View key={section} style={styles.waitingRow}>
          {[0, 1, 2].map((place) => (
            <Skeleton key={place} colorScheme="neutral_strong" style={styles.card} />
          ))}
        </View>
      ))}
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  page: { flex: 1, backgroundColor: theme.ColorBackgroundBaseWeakest },
  content: { minHeight: WINDOW_HEIGHT },
  header: { marginBottom: theme.Spacing32 },
  row: { marginBottom: theme.Spacing32 },
  waiting: { gap: theme.Spacing32 },
  waitingRow: { flexDirection: 'row', gap: theme.Spacing12, paddingLeft: theme.Spacing16, overflow: 'hidden' },
  card: { width: 164, height: 220, borderRadius: 24, flexShrink: 0 },
}))
