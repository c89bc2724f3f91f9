import { useEffect, useState } from 'react'
import { AppState } from 'react-native'

const SECOND_MS = 1000

/** Counts seconds down to 0 by the clock, so that time in the background counts too. */
export function useTimer(initialSeconds = 300) {
  const [end, setEnd] = useState(() => Date.now() + initialSeconds * SECOND_MS)
  const [timer, setTimer] = useState(initialSeconds)

  useEffect(() => {
    const update = () => setTimer(secondsUntil(end))
    // Ticks on the countdown's own seconds; while the app is hidden they may stop or go on.
    const tick = setInterval(() => {
      update()
      if (secondsUntil(end) === 0) clearInterval(tick)
    }, SECOND_MS)
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') update()
    })
    return () => {
      clearInterval(tick)
      subscription.remove()
    }
  }, [end])

  function startWith(seconds: number) {
    setEnd(Date.now() + seconds * SECOND_MS)
    setTimer(seconds)
  }

  return {
    timer,
    done: timer === 0,
    restart: () => startWith(initialSeconds),
    setTo0: () => startWith(0),
    shortenTo(seconds: number) {
      if (secondsUntil(end) > seconds) startWith(seconds)
    },
  }
}

// A started second counts; a tick may come a little early.
const secondsUntil = (end: number) => Math.max(0, Math.ceil((end - Date.now()) / SECOND_MS - 0.1))
