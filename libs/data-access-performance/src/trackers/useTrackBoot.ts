/*
 * Reports two kinds of start under one event name. A cold one runs from `jsBootStart` to the first
 * call of `markColdBootEnd`; a warm one runs from the app's return to the foreground until it next
 * goes from active to background. Times outside the configured limits are dropped.
 */
import { afterFirstScreen } from '@kuvo/utils'
import { useCallback, useEffect, useState } from 'react'
import { AppState } from 'react-native'
import { PerformanceAnalyticsService } from '../PerformanceAnalyticsService'
import { now, PerformanceEventName } from '../performanceEvents'

/**
 * Kept outside the hook, so that mounting it again can't report a second cold start.
 */
let coldBootEnded = false

/** `jsBootStart` is the clock's reading when the script started. */
export function useTrackBoot(jsBootStart: number) {
  useEffect(() => {
    let last = AppState.currentState
    let resumedAt: number | undefined
    const subscription = AppState.addEventListener('change', (next) => {
      const previous = last
      last = next
      const service = PerformanceAnalyticsService.getInstance()
      if (!service.isEnabled()) return
      if ((previous === 'background' || previous === 'inactive') && next === 'active') {
        resumedAt = now()
      } else if (previous === 'active' && next === 'background' && resumedAt !== undefined) {
        const elapsed = now() - resumedAt
        resumedAt = undefined
        // Active again at 1000 and in the background at 1400 gives 400 ms; a stay of more than
        // 10,000 ms is not reported.
        if (elapsed <= service.getConfig().maxWarmBootMs) trackBoot('warm', elapsed)
      }
    })
    return () => subscription.remove()
  }, [])

  const [start] = useState(jsBootStart)
  const markColdBootEnd = useCallback(() => {
    if (coldBootEnded) return
    // Set before the limits are checked: an implausible first measure is not followed by another
    // try.
    coldBootEnded = true
    const elapsed = now() - start
    const { minColdBootMs, maxColdBootMs } = PerformanceAnalyticsService.getInstance().getConfig()
    if (elapsed < minColdBootMs || elapsed > maxColdBootMs) return
    // The time was taken above, so waiting for the first screen doesn't lengthen it.
    void afterFirstScreen().then(() => trackBoot('cold', elapsed))
  }, [start])
  return { markColdBootEnd }
}

function trackBoot(bootType: 'cold' | 'warm', elapsed: number) {
  PerformanceAnalyticsService.getInstance().track({
    name: PerformanceEventName.APP_BOOT_COMPLETED,
    properties: { boot_type: bootType, total_boot_ms: Math.round(elapsed) },
  })
}
