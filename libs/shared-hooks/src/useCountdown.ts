import { useEffect, useEffectEvent, useState } from 'react'

type Countdown = { seconds?: number; onExpired?: () => void }

export function useCountdown({ seconds = 30, onExpired }: Countdown) {
  const [remaining, setRemaining] = useState(seconds)
  const expire = useEffectEvent(() => onExpired?.())
  const isOver = remaining === 0

  useEffect(() => {
    if (isOver) return expire()
    const timer = setInterval(() => setRemaining((before) => Math.max(before - 1, 0)), 1000)
    return () => clearInterval(timer)
  }, [isOver])

  return { remaining, countdownText: `${remaining}s` }
}
