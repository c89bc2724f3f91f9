import { useRef, useState } from 'react'
import type { ValuePropSlide } from '../config/ValuePropCarouselConfig'
import { CarouselAnalytics } from './CarouselAnalytics'
import { shuffleOnce } from './shuffleOnce'
import { toSlideKey } from './toSlideKey'

const untouched = { manualNavigations: 0, isPaused: false, index: 0 }

/** The slides in the order of this visit, and what the person did with them until they left. */
export function useCarouselAnalytics(items: ValuePropSlide[]) {
  const [visit, setVisit] = useState(() => ({ number: 1, shuffledItems: shuffleOnce(items) }))
  const { shuffledItems } = visit
  const marks = useRef({ ...untouched })
  const isFirstFocus = useRef(true)

  return {
    shuffledItems,
    /** The carousel starts over with each. */
    visitNumber: visit.number,

    onScreenFocus() {
      if (!isFirstFocus.current) setVisit({ number: visit.number + 1, shuffledItems: shuffleOnce(items) })
      isFirstFocus.current = false
      marks.current = { ...untouched }
    },
    handleSlideChange(index: number) {
      marks.current.index = index
    },
    handleManualNavigation() {
      marks.current.manualNavigations += 1
    },
    handlePause() {
      marks.current.isPaused = true
    },

    fireExitEvent() {
      const { index, manualNavigations, isPaused } = marks.current
      const keys = shuffledItems.map(({ subheadline }) => toSlideKey(subheadline))
      const position = Math.min(index, keys.length - 1)
      CarouselAnalytics.logLoginCarouselInteracted({
        carousel_sequence_display: keys,
        manual_navigation_count: manualNavigations,
        autoplay_paused: isPaused,
        exit_slide: keys[position] ?? '',
        exit_slide_position: String(position + 1),
      })
      marks.current.isPaused = true
    },
  }
}
