import { TIME_UNIT, timeToMilliseconds } from '@kuvo/util-dates'
import { useEffect } from 'react'

interface DelayedCallback {
  /** In seconds. */
  time?: number
  /** Each further one begins a wait of its own: keep it stable. */
  callback: () => void
}

/** Calls back after a while, also when its screen has closed meanwhile. */
export function useDelayedCallback({ time = 2, callback }: DelayedCallback) {
  useEffect(() => {
    setTimeout(callback, timeToMilliseconds(time, TIME_UNIT.second))
  }, [time, callback])
}
