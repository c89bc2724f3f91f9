import { useEffect, useRef } from 'react'

/** Timers can't wait longer: beyond it they would fire at once. */
const LONGEST_WAIT_MS = 2 ** 31 - 1

export const CART_RETRY_BACKOFF_BASE_DELAY = 15_000
export const CART_RETRY_BACKOFF_MULTIPLIER = 5

/** Calls back again and again while active, each time after a longer wait. A new callback starts the wait anew. */
export function useRetryBackoff(
  callback: () => unknown,
  baseDelay = CART_RETRY_BACKOFF_BASE_DELAY,
  multiplier = CART_RETRY_BACKOFF_MULTIPLIER,
  isActive = false,
) {
  const wait = useRef(baseDelay)
  useEffect(() => {
    wait.current = baseDelay
  }, [isActive, baseDelay])

  useEffect(() => {
    // Without a wait it would call without end.
    if (!isActive || baseDelay <= 0) return
    let timer: ReturnType<typeof setTimeout>
    const waitAgain = () => {
      timer = setTimeout(() => {
        callback()
        wait.current = Math.min(wait.current * multiplier, LONGEST_WAIT_MS)
        waitAgain()
      }, wait.current)
    }
    waitAgain()
    return () => clearTimeout(timer)
  }, [isActive, baseDelay, multiplier, callback])
}
