/*
 * Feeds every animation frame to a frame counter and closes its window at a fixed interval. A
 * window is reported only if its share of slow frames reaches the threshold; unmounting closes the
 * last one early.
 */
import { useEffect, useState } from 'react'
import { PerformanceAnalyticsService } from '../PerformanceAnalyticsService'
import { PerformanceEventName } from '../performanceEvents'
import { createFrameCounter } from './frames'

type Options = { screenName: string; samplingIntervalMs?: number; slowFrameThresholdPercent?: number }

/** Reports a screen that drops frames. Development builds are slow anyway and report nothing. */
export function useTrackFPS(options: Options) {
  // Options are those of the first render, so a new object with each render doesn't restart the
  // sampling.
  const [{ screenName, samplingIntervalMs = 7000, slowFrameThresholdPercent = 5 }] = useState(options)

  useEffect(() => {
    const service = PerformanceAnalyticsService.getInstance()
    if (__DEV__ || !service.isEnabled()) return

    const frames = createFrameCounter()
    const onFrame = (at: number) => {
      frames.frame(at)
      // `request` must hold the newest frame, or the clean-up would cancel one that has already
      // run and the loop would go on.
      request = requestAnimationFrame(onFrame)
    }
    const endWindow = () => {
      const report = frames.take(slowFrameThresholdPercent)
      if (!report) return
      service.track({
        name: PerformanceEventName.FRAME_DROP_DETECTED,
        properties: { screen_name: screenName, ...report, sampling_duration_ms: samplingIntervalMs },
      })
    }
    let request = requestAnimationFrame(onFrame)
    const timer = setInterval(endWindow, samplingIntervalMs)
    return () => {
      cancelAnimationFrame(request)
      clearInterval(timer)
      endWindow()
    }
  }, [screenName, samplingIntervalMs, slowFrameThresholdPercent])
}
