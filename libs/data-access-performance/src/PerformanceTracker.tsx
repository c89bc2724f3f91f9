/*
 * Times how long content takes to appear and tells it twice: to the `onFinish` of the tracker and,
 * if a provider stands above it, to that provider's callback. Without a provider only `onFinish`
 * is called.
 */
import { createContext, type ReactNode, use, useEffect, useEffectEvent, useState } from 'react'
import { afterContent } from './afterContent'
import { now } from './performanceEvents'

type TrackPerformance = (name: string, eventName: string, timeToCompletion: number) => void

const TrackPerformanceContext = createContext<TrackPerformance | undefined>(undefined)

export function PerformanceTrackerProvider(props: { trackPerformance: TrackPerformance; children: ReactNode }) {
  return <TrackPerformanceContext value={props.trackPerformance}>{props.children}</TrackPerformanceContext>
}

/** Measures, in milliseconds, from the first render of its content until that is drawn and the app is idle. */
export function PerformanceTracker({
  name,
  onFinish,
  children,
}: {
  name: string
  onFinish: (name: string, timeToCompletion: number) => void
  children: ReactNode
}) {
  const trackPerformance = use(TrackPerformanceContext)
  // `now` is passed, not called: React runs it for the first render only, so later renders keep
  // the start.
  const [startedAt] = useState(now)

  const finish = useEffectEvent(() => {
    const timeToCompletion = Math.round(now() - startedAt)
    onFinish(name, timeToCompletion)
    trackPerformance?.(name, 'SCREEN_RENDER_COMPLETED', timeToCompletion)
  })
  // Unmounting before the content is done calls the measurement off.
  useEffect(() => afterContent(() => finish()), [])

  return children
}
