import { useEffect, useRef } from 'react'

const pause = 300

/** Runs the last task it was given once 300 ms have passed without another; nothing in place of a task calls it off. */
export function useAfterPause() {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(timer.current), [])
  return (task: (() => void) | undefined) => {
    clearTimeout(timer.current)
    timer.current = task && setTimeout(task, pause)
  }
}
