import { useRef } from 'react'
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native'

type Limits = { canScrollLeft: boolean; canScrollRight: boolean }
type Options = { threshold: number; handleStateChange: (limits: Limits) => void }

/** Tells when a horizontal list begins or ceases to hide something beyond its edges. */
export function useFlatlistLimits({ threshold, handleStateChange }: Options) {
  const last = useRef<Limits>(undefined)

  const handleScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent
    const limits = {
      canScrollLeft: contentOffset.x > threshold,
      canScrollRight: contentSize.width - layoutMeasurement.width - contentOffset.x > threshold,
    }
    const { canScrollLeft, canScrollRight } = last.current ?? {}
    if (limits.canScrollLeft === canScrollLeft && limits.canScrollRight === canScrollRight) return
    last.current = limits
    handleStateChange(limits)
  }
  return { handleScroll }
}
