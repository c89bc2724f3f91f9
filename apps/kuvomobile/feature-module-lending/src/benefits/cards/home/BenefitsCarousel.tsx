/*
 * Builds the home's horizontal list of benefit cards and moves it on by itself. The loaded
 * benefits, without the marketplace ones, go through useBenefitsCarouselData together with the
 * cupo policy, and the list that comes back is drawn card by card according to kind. After a
 * failed load, the cards that are known stay and a card for another try joins them. One cardWidth,
 * taken from the window, sets the cells, the snapping and the offsets of the timer, so these have
 * to change together.
 */
import { Skeleton } from '@kuvo/ui-components-mobile-legacy'
import { makeStyles, useReducedMotion } from '@kuvo/ui-theme'
import { useKuvoNavigation } from '@kuvo/util-navigation'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { AccessibilityInfo, FlatList, useWindowDimensions, View } from 'react-native'
import type { BenefitCarouselItem } from '../../aggregation/items'
import { useBenefitsCarouselData } from '../../aggregation/useBenefitsCarouselData'
import { useBenefitsV2 } from '../../aggregation/useBenefitsV2'
import type { BenefitStatistics } from '../../data/documents'
import { BenefitsIncludedCard, CupoPolicyCard } from '../../profile/included'
import { useCupoPolicy } from '../../profile/useCupoPolicy'
import { CAROUSEL_CONFIG, VIEW_ALL_CARD } from '../../vocabulary/benefitCarouselConstants'
import { BenefitKind } from '../../vocabulary/benefitEnums'
import { isMarketplaceIncentive } from '../../vocabulary/benefitPredicates'
import { CAROUSEL_CARD_HEIGHT } from '../frames'
import { BenefitCard } from './BenefitCard'
import { BenefitsFailed } from './BenefitsFailed'
import { BenefitsViewAll } from './BenefitsViewAll'
import { ZelvoCard } from './ZelvoCard'

/** In place of what couldn't be loaded. */
const FAILED_CARD = { kind: 'failed' } as const
/**
 * The failed card exists only in this list, which draws it before Item is reached; Item therefore
 * takes the narrower BenefitCarouselItem.
 */
type Card = BenefitCarouselItem | typeof FAILED_CARD

/** What a client can win and has won, one card after the other. The shop's offers have a carousel of their own. */
export function BenefitsCarousel() {
  const { isOn, isLoading, hasFailed, retry, statistics, ...found } = useBenefitsV2()
  const benefits = found.benefits.filter((item) => !isMarketplaceIncentive(item))
  // The filtered benefits come last, so that they replace the unfiltered ones spread in from
  // found.
  const known = useBenefitsCarouselData({ ...found, ...useCupoPolicy(), benefits })
  // The last known entry gives way to the failed card and VIEW_ALL_CARD, so three known entries
  // become four cards, and none at all still become two.
  const items: Card[] = hasFailed ? [...known.slice(0, -1), FAILED_CARD, VIEW_ALL_CARD] : known
  const styles = useStyles()
  const { width } = useWindowDimensions()
  const cardWidth = Math.round(width * CAROUSEL_CONFIG.WIDTH_PERCENTAGE)
  // Nobody runs after the button for another try.
  const { list, stop } = useAutoPlay(hasFailed ? 0 : items.length, cardWidth)

  // Loading is asked first, so the skeleton shows whatever isOn says by then. Both returns stand
  // below the hooks, which have to run on every render.
  if (isLoading) return <Skeleton rounded={16} style={styles.skeleton} />
  if (!isOn) return null
  return (
    <FlatList
      ref={list}
      horizontal
      testID="benefits-carousel"
      data={items}
      keyExtractor={(item, index) => ('id' in item ? item.id : `${item.kind}-${index}`)}
      renderItem={({ item }) => (
        <View style={{ width: cardWidth }}>
          {item.kind === 'failed' ? (
            <BenefitsFailed isPartial={known.length > 1} onRetry={retry} />
          ) : (
            <Item item={item} statistics={statistics} />
          )}
        </View>
      )}
      windowSize={CAROUSEL_CONFIG.WINDOW_SIZE}
      getItemLayout={(_items, index) => ({ length: cardWidth, offset: index * cardWidth, index })}
      snapToInterval={cardWidth}
      decelerationRate="fast"
      showsHorizontalScrollIndicator={false}
      onTouchStart={stop}
      onScrollBeginDrag={stop}
      style={styles.list}
      contentContainerStyle={styles.cards}
    />
  )
}

/**
 * The kind narrows the item to the props its card needs. A new kind needs a case here, or its cell
 * stays empty.
 */
function Item({ item, statistics }: { item: BenefitCarouselItem; statistics?: BenefitStatistics }) {
  switch (item.kind) {
    case BenefitKind.ZELVO:
      return <ZelvoCard zelvo={item.zelvo} />
    case BenefitKind.CHALLENGE:
      return <BenefitCard challenge={item} statistics={statistics} />
    case BenefitKind.STANDALONE:
      return <BenefitsIncludedCard data={item} />
    case BenefitKind.CUPO_POLICY:
      return <CupoPolicyCard noFooter />
    case BenefitKind.VIEWALL:
      return <BenefitsViewAll />
  }
}

/** Shows one card after the other until somebody takes over; whoever wants stillness or listens is left alone. */
function useAutoPlay(count: number, cardWidth: number) {
  const list = useRef<FlatList<Card>>(null)
  // Index of the card that the timer showed last. A swipe doesn't update it, which does no harm
  // because a drag ends the autoplay.
  const current = useRef(0)
  const [isStopped, setIsStopped] = useState(false)
  // Fewer than two cards have nowhere to go, and a count of 0, as passed after a failure, also
  // must not reach the modulo in turn.
  const isStill = useReducedMotion() || isStopped || count < 2
  const navigation = useKuvoNavigation()
  // As an effect event it sees the latest count and cardWidth, though the interval was set up in
  // an earlier render.
  const turn = useEffectEvent(async () => {
    // The timer keeps running behind another screen and beside a screen reader; such a tick is
    // skipped without advancing the index.
    if (!navigation.isFocused() || (await AccessibilityInfo.isScreenReaderEnabled())) return
    // With four cards the index goes 1, 2, 3, 0. If the list has shrunk from six cards to three
    // while the index was 5, the next is 6 % 3 = 0, back in range.
    current.current = (current.current + 1) % count
    list.current?.scrollToOffset({ offset: current.current * cardWidth, animated: true })
  })
  // Only isStill restarts the timer, so a change of width or count doesn't delay the next turn.
  useEffect(() => {
    if (isStill) return
    const timer = setInterval(() => void turn(), CAROUSEL_CONFIG.AUTO_PLAY_INTERVAL)
    return () => clearInterval(timer)
  }, [isStill])
  return { list, stop: () => setIsStopped(true) }
}

const useStyles = makeStyles((theme) => ({
  skeleton: { height: CAROUSEL_CARD_HEIGHT },
  // As wide as the screen, past the home's margins, and with room for a card's shadow.
  list: { flexGrow: 0, marginVertical: -theme.Spacing16, marginHorizontal: -theme.Spacing24 },
  cards: { paddingVertical: theme.Spacing16, paddingHorizontal: theme.Spacing16 },
}))
