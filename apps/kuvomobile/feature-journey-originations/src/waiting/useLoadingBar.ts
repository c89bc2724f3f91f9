import { useEffect, useEffectEvent, useRef } from 'react'
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'

const HALF_AFTER_MS = 5000
const CREEP_EVERY_MS = 7000

/** A bar that creeps on while the server works, and leaves the end to whoever knows that it has come. */
export function useLoadingBar() {
  const progress = useSharedValue(0)
  const target = useRef(0)

  function setProgress(value: number) {
    target.current = Math.min(100, Math.max(0, value))
    progress.set(withTiming(target.current, { duration: 1000 }))
  }

  const move = useEffectEvent(setProgress)
  useEffect(() => {
    const half = setTimeout(() => move(50), HALF_AFTER_MS)
    const creep = setInterval(() => {
      const next = target.current + 5
      if (target.current >= 50 && next < 90) move(next)
    }, CREEP_EVERY_MS)
    return () => {
      clearTimeout(half)
      clearInterval(creep)
    }
  }, [])

  const progressStyle = useAnimatedStyle(() => ({ width: `${progress.get()}%`, transform: [{ translateX: 0 }] }))
  return { progress, setProgress, progressStyle }
}
