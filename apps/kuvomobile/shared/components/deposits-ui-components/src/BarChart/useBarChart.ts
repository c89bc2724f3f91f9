/*
 * Turns the scroll position of a chart into two opacities, one for each edge. Scroll events go to
 * the limits hook, which reports whether there is more to see on either side, and each report
 * starts a timed fade of the shared values that the animated styles read.
 */
import { useFlatlistLimits } from '@kuvo/shared-hooks'
import { motion } from '@kuvo/ui-theme'
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native'
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import type { BarsProps } from './Bars'

export const BAR_CHART_INDICATOR_FADE_DURATION = motion.duration.fade

/** The fades over the chart's edges, which follow its scrolling. */
export function useBarChart({ onScroll }: Pick<BarsProps, 'onScroll'>) {
  // Both edges start invisible, until the limits hook first reports.
  const left = useSharedValue(0)
  const right = useSharedValue(0)
  const fade = (isShown: boolean) => withTiming(isShown ? 1 : 0, { duration: BAR_CHART_INDICATOR_FADE_DURATION })
  const { handleScroll } = useFlatlistLimits({
    threshold: 16,
    handleStateChange({ canScrollLeft, canScrollRight }) {
      left.set(fade(canScrollLeft))
      right.set(fade(canScrollRight))
    },
  })
  return {
    onScroll(event: NativeSyntheticEvent<NativeScrollEvent>) {
      // The limits are updated first, then the caller's own handler gets the same event.
      handleScroll(event)
      onScroll?.(event)
    },
    leftIndicatorAnimatedStyle: useAnimatedStyle(() => ({ opacity: left.get() })),
    rightIndicatorAnimatedStyle: useAnimatedStyle(() => ({ opacity: right.get() })),
  }
}
