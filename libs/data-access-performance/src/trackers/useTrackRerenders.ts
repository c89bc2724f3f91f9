/*
 * Counts the renders of a component and looks at the count at the end of each window. One effect
 * counts and another owns the timer; they share the count through a ref, since changing state
 * would itself cause a render.
 */
import { useEffect, useRef, useState } from 'react'
import { PerformanceAnalyticsService } from '../PerformanceAnalyticsService'
import { PerformanceEventName, twoDecimals } from '../performanceEvents'

type Options = {
  componentName: string
  componentType: 'Component' | 'Screen'
  screenName: string
  observationWindowMs?: number
  renderThreshold?: number
}

/** Reports a component that renders more than `renderThreshold` times in a window. */
export function useTrackRerenders(options: Options) {
  // Keeps the first options, so that the effect with the timer doesn't start again with every
  // render.
  const [tracked] = useState(options)
  const renders = useRef(0)

  // Without dependencies: once for every render.
  useEffect(() => {
    renders.current += 1
  })

  useEffect(() => {
    const { componentName, componentType, screenName, observationWindowMs = 10_000, renderThreshold = 7 } = tracked
    const service = PerformanceAnalyticsService.getInstance()
    if (!service.isEnabled()) return

    const endWindow = () => {
      const count = renders.current
      // Set back before the check, so that renders of a quiet window don't add to the next.
      renders.current = 0
      // Exactly 7 renders are still fine by default; 8 are reported.
      if (count <= renderThreshold) return
      service.track({
        name: PerformanceEventName.EXCESSIVE_RERENDERS_DETECTED,
        properties: {
          component_name: componentName,
          component_type: componentType,
          render_count: count,
          observation_window_ms: observationWindowMs,
          renders_per_second: twoDecimals((count / observationWindowMs) * 1000),
          screen_name: screenName,
        },
      })
    }
    const timer = setInterval(endWindow, observationWindowMs)
    return () => {
      clearInterval(timer)
      // The window cut short by unmounting is checked too.
      endWindow()
    }
  }, [tracked])
}
