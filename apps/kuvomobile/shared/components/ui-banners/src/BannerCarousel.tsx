import { SHOP_FEATURE_TOGGLES } from '@kuvo/data-access-feature-toggle'
import { useClientToggle } from '@kuvo/shared-hooks'
import { NavigationDots, usePages } from '@kuvo/ui-components'
import { useReducedMotion } from '@kuvo/ui-theme'
import { Envs } from '@kuvo/util-environment'
import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'
import { FlatList, StyleSheet, View } from 'react-native'
import type { BannerClickPayload, BannerItem } from './banner'
import { CarouselSkeleton } from './CarouselSkeleton'
import { AnnouncementsBanner } from './drawing/AnnouncementsBanner'
import { BANNER_HEIGHT } from './drawing/Banner'

/** Long enough to read a banner and decide. */
const STAY_MS = 6000

interface BannerCarouselProps {
  /** Nothing while it loads: then the carousel keeps its place. */
  list?: BannerItem[]
  /** From one banner to the next. */
  pageWidth?: number
  /** How long each one stays. */
  stayMs?: number
  /** False while the page around it is scrolled elsewhere. */
  isInView?: boolean
  onClickActions: (banner: BannerClickPayload) => void
  /** The banner on which the carousel came to rest. */
  onChangeCarousel: (index: number) => void
}

/** Campaigns, one after the other. They move on by themselves until somebody turns one. */
export function BannerCarousel({ list = [], ...rest }: BannerCarouselProps) {
  return list.length > 0 ? <Pages list={list} {...rest} /> : <CarouselSkeleton />
}

function Pages({
  list,
  pageWidth = 375,
  stayMs = STAY_MS,
  isInView = true,
  onClickActions,
  onChangeCarousel,
}: BannerCarouselProps & { list: BannerItem[] }) {
  const hasTerms = useClientToggle(SHOP_FEATURE_TOGGLES.ARE_BENEFITS_TERMS_AND_CONDITIONS_ENABLED)
  const [page, setPage] = useState(0)
  const [isTurnedByHand, setTurnedByHand] = useState(false)

  function settle(next: number) {
    setPage(next)
    onChangeCarousel(next)
  }
  const pages = usePages({
    pageWidth,
    count: list.length,
    onSettle: (next) => {
      // Phones also tell where the carousel moved by itself.
      if (next === page) return
      setTurnedByHand(true)
      settle(next)
    },
  })
  const isStill = useReducedMotion()
  const isSeen = useIsFocused() && isInView
  const [isTouched, setTouched] = useState(false)
  const rests = isStill || !isSeen || isTouched || isTurnedByHand
  const moves = Envs.SCROLL_BANNERS !== 'false' && !rests && list.length > 1
  const turn = useEffectEvent(() => {
    const next = (page + 1) % list.length
    pages.turnTo(next, true)
    settle(next)
  })
  useEffect(() => {
    if (!moves) return
    const timer = setInterval(() => turn(), stayMs)
    return () => clearInterval(timer)
  }, [moves, stayMs])

  return (
    <View
      onTouchStart={() => setTouched(true)}
      onTouchEnd={() => setTouched(false)}
      onTouchCancel={() => setTouched(false)}
      style={styles.carousel}
    >
      <FlatList
        {...pages.listProps}
        testID="banner-carousel"
        data={list}
        keyExtractor={({ id }) => id}
        renderItem={({ item: { termsAndConditions, ...banner }, index }) => (
          <View style={{ width: pageWidth }}>
            <AnnouncementsBanner
              {...banner}
              index={index}
              termsAndConditions={hasTerms ? termsAndConditions : undefined}
              onClickActions={onClickActions}
            />
          </View>
        )}
        style={styles.list}
      />
      {list.length > 1 && <NavigationDots count={list.length} position={pages.position} />}
    </View>
  )
}

const styles = StyleSheet.create({
  carousel: { gap: 16 },
  list: { height: BANNER_HEIGHT, flexGrow: 0 },
})
