import { useState } from 'react'
import {
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
} from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { fadeIn, fadeOut, heightAt, isExpandedAt, transitionOf } from './seasonalHero'

/** The banner is collapsed after so many of its collapsed heights. */
const TRANSITION_SPEED_MULTIPLIER = 1.5
const EXPANDED_CONTENT_FADE_START = 0.5
const COLLAPSED_CONTENT_FADE_START = 0.5

interface Banner {
  /** How far the list below has been scrolled. */
  scrollY?: SharedValue<number>
  /** Collapsed whatever the list does. */
  forceCollapsed?: boolean
  targetCollapsedHeight?: number
  forceCollapsedBannerHeight?: number
  /** How far the search bar moves up to the collapsed banner. */
  searchBarTranslateY?: number
}

/** Collapses the season's banner while the list under it scrolls. The banner reports its full height. */
export function useSeasonalHeroBanner({
  scrollY,
  forceCollapsed = false,
  targetCollapsedHeight = 96,
  forceCollapsedBannerHeight = targetCollapsedHeight,
  searchBarTranslateY = 0,
}: Banner) {
  const bannerHeight = useSharedValue(0)
  const [showExpanded, setShowExpanded] = useState(!forceCollapsed)
  const limit = targetCollapsedHeight * TRANSITION_SPEED_MULTIPLIER
  const bannerTransition = useDerivedValue(() => transitionOf(scrollY?.get(), limit, forceCollapsed))

  useAnimatedReaction(
    () => isExpandedAt(bannerTransition.get()),
    (isExpanded, was) => {
      if (isExpanded !== (was ?? true)) scheduleOnRN(setShowExpanded, isExpanded)
    },
  )

  const containerStyle = useAnimatedStyle(() => {
    const full = bannerHeight.get()
    if (full === 0) return {}
    if (forceCollapsed) return { position: 'absolute', width: '100%', height: forceCollapsedBannerHeight }
    if (!scrollY) return {}
    return { position: 'absolute', width: '100%', height: heightAt(scrollY.get(), full, targetCollapsedHeight) }
  })
  const expandedContentStyle = useAnimatedStyle(() => {
    if (forceCollapsed) return { opacity: 0, height: 0, overflow: 'hidden' }
    const opacity = fadeOut(bannerTransition.get(), EXPANDED_CONTENT_FADE_START)
    return { opacity, pointerEvents: opacity === 0 ? 'none' : 'auto' }
  })
  const collapsedContentStyle = useAnimatedStyle(() => {
    const opacity = forceCollapsed ? 1 : fadeIn(bannerTransition.get(), COLLAPSED_CONTENT_FADE_START)
    const place = { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 } as const
    return { ...place, opacity, pointerEvents: opacity === 0 ? 'none' : 'auto' }
  })
  const placeholderStyle = useAnimatedStyle(() => ({ width: '100%', height: bannerHeight.get() }))
  const searchBarStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: searchBarTranslateY * bannerTransition.get() }],
  }))

  return {
    bannerHeight,
    bannerTransition,
    showExpanded,
    containerStyle,
    expandedContentStyle,
    collapsedContentStyle,
    placeholderStyle,
    searchBarStyle,
  }
}
