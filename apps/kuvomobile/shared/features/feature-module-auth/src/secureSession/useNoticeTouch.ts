import { useDebounce } from '@kuvo/shared-hooks'
import { TIME_UNIT, timeToMilliseconds } from '@kuvo/util-dates'
import { useSetLastInteraction } from './useLastInteraction'

const DEBOUNCE_MS = timeToMilliseconds(3, TIME_UNIT.second)

let lastTouch = 0

/** The last touch of this run, also when it hasn't been written down yet. */
export const getLastTouch = () => lastTouch

export function noteTouch() {
  lastTouch = Date.now()
}

/** To be called at every touch; a burst of them is written down once. */
export function useNoticeTouch() {
  const writeDown = useDebounce(useSetLastInteraction(), DEBOUNCE_MS)
  return () => {
    noteTouch()
    writeDown()
  }
}
