import { useCallback, useEffect, useState } from 'react'

interface Season {
  startDate?: string | null
  endDate?: string | null
}

const timeOf = (date: string | null | undefined, otherwise: number) => {
  const time = date ? Date.parse(date) : Number.NaN
  return Number.isNaN(time) ? otherwise : time
}

export const isRunning = ({ startDate, endDate }: Season, now: number) =>
  timeOf(startDate, 0) <= now && now < timeOf(endDate, Number.POSITIVE_INFINITY)

/** A phone's timer takes no longer wait. */
const LONGEST_WAIT_MS = 2 ** 31 - 1

/** The season with what ends it: one that is over leaves the page at once, and one to come isn't there yet. */
export function useRunningSeason<Shown extends Season>(season: Shown | null | undefined) {
  const [now, setNow] = useState(Date.now)
  // By hand: the countdown starts over with a new function.
  const onExpiring = useCallback(() => setNow(Date.now()), [])
  const start = timeOf(season?.startDate, 0)
  const change = now < start ? start : timeOf(season?.endDate, 0)
  useEffect(() => {
    if (change <= now) return
    // A little later, so that the moment has surely passed.
    const timer = setTimeout(() => setNow(Date.now()), Math.min(change - Date.now() + 50, LONGEST_WAIT_MS))
    return () => clearTimeout(timer)
  }, [change, now])
  return season && isRunning(season, now) ? { ...season, onExpiring } : undefined
}
