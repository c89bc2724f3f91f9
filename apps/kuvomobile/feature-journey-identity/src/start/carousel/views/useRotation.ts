import { useEffect, useEffectEvent, useRef } from 'react'

interface Rotation {
  /** The slide that shows; another one starts the time anew. */
  activeIndex: number
  intervalMs: number
  isPaused: boolean
  onElapsed: () => void
}

/** Lets every slide stay for its time; a pause keeps what is left of it. */
export function useRotation({ activeIndex, intervalMs, isPaused, onElapsed }: Rotation) {
  const left = useRef(intervalMs)
  const elapse = useEffectEvent(onElapsed)

  useEffect(() => {
    left.current = intervalMs
  }, [activeIndex, intervalMs])

  useEffect(() => {
    if (isPaused) return
    const startedAt = Date.now()
    const timer = setTimeout(() => elapse(), left.current)
    return () => {
      clearTimeout(timer)
      left.current = Math.max(0, left.current - (Date.now() - startedAt))
    }
  }, [activeIndex, intervalMs, isPaused])
}
