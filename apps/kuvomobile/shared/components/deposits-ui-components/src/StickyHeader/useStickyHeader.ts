import { motion, useReducedMotion } from '@kuvo/ui-theme'
import { useRef } from 'react'
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native'
import { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'

interface StickyHeaderOptions {
  /** How much of the visible height is scrolled away when the header comes, from 0 to 1. */
  scrollThresholdPercentage: number
  /** Where the header waits, out of sight. */
  initialTranslateY: number
}

export function useStickyHeader({ scrollThresholdPercentage, initialTranslateY }: StickyHeaderOptions) {
  const isStill = useReducedMotion()
  const isShown = useRef(false)
  const shown = useSharedValue(0)

  function handleScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { contentOffset, layoutMeasurement } = nativeEvent
    const isPast = contentOffset.y > scrollThresholdPercentage * layoutMeasurement.height
    if (isPast === isShown.current) return
    isShown.current = isPast
    const timing = { duration: isStill ? 0 : motion.duration.move, easing: Easing.bezier(...motion.curve.standard) }
    shown.set(withTiming(isPast ? 1 : 0, timing))
  }

  const stickyHeaderStyle = useAnimatedStyle(() => ({
    // Out of sight it is out of reach for keyboards and screen readers, too.
    display: shown.get() === 0 ? 'none' : 'flex',
    opacity: shown.get(),
    transform: [{ translateY: (1 - shown.get()) * initialTranslateY }],
  }))
  return { handleScroll, stickyHeaderStyle }
}
