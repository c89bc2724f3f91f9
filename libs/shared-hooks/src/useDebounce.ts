import { useCallback, useEffect, useRef } from 'react'

/** Calls that follow each other within `wait` ms become one, with the last arguments. Leaving the screen drops it. */
export function useDebounce<Arguments extends unknown[]>(callback: (...args: Arguments) => unknown, wait: number) {
  const latest = useRef(callback)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)

  useEffect(() => {
    latest.current = callback
  })
  useEffect(() => () => clearTimeout(timer.current), [])

  return useCallback(
    (...args: Arguments) => {
      clearTimeout(timer.current)
      timer.current = setTimeout(() => latest.current(...args), wait)
    },
    [wait],
  )
}
