import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import type { MONITOR_EVENTS } from '../../analytics'
import { useOnFocus } from '../useOnFocus'
import { useCarouselConfig } from './config/useCarouselConfig'
import { useCarouselImages } from './images/useCarouselImages'
import { useCarouselAnalytics } from './marks/useCarouselAnalytics'

export type CarouselVisit = ReturnType<typeof useCarouselVisit>

/** What the carousel shows while somebody is on the start screen, and what becomes known of it when they leave. */
export function useCarouselVisit(monitorEvent: keyof typeof MONITOR_EVENTS) {
  const { items, autoRotationIntervalMs } = useCarouselConfig()
  const images = useCarouselImages(items.map(({ imageUrl }) => imageUrl))
  const marks = useCarouselAnalytics(items)

  useOnFocus(() => {
    AppSessionMonitor.track(monitorEvent)
    marks.onScreenFocus()
  })

  return {
    number: marks.visitNumber,
    carousel: {
      items: marks.shuffledItems,
      images,
      autoRotationIntervalMs,
      onSlideChange: marks.handleSlideChange,
      onManualNavigation: marks.handleManualNavigation,
      onPause: marks.handlePause,
    },
    /** For every action that leads away from the start screen. */
    leavingBy: (action: () => void) => () => {
      marks.fireExitEvent()
      action()
    },
  }
}
