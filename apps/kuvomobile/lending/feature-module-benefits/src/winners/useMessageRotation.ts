import { TIME_UNIT, timeToMilliseconds } from '@kuvo/util-dates'
import { useEffect, useRef, useState } from 'react'

export interface RotatingMessage {
  title: string
}

interface Rotation {
  messages: RotatingMessage[]
  intervalSeconds?: number
}

const CLOCK_PAUSE_MS = 100

/** Shows one message after the other, and restarts the clock beside them when it has run down. */
export function useMessageRotation({ messages, intervalSeconds = 8 }: Rotation) {
  const [currentIndex, setCurrentIndex] = useState(0)
  const [isTimerActive, setIsTimerActive] = useState(true)
  const restart = useRef<ReturnType<typeof setTimeout>>(undefined)
  const count = messages.length

  useEffect(() => {
    if (count === 0) return
    const next = () => setCurrentIndex((index) => (index + 1) % count)
    const timer = setInterval(next, timeToMilliseconds(intervalSeconds, TIME_UNIT.second))
    return () => clearInterval(timer)
  }, [count, intervalSeconds])
  useEffect(() => () => clearTimeout(restart.current), [])

  return {
    currentMessage: messages[currentIndex],
    currentIndex,
    isTimerActive,
    handleTimerComplete() {
      setIsTimerActive(false)
      clearTimeout(restart.current)
      restart.current = setTimeout(() => setIsTimerActive(true), CLOCK_PAUSE_MS)
    },
  }
}
