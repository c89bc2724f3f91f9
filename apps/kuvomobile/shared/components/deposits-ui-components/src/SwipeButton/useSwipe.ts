import { useRef, useState } from 'react'
import { usePanGesture } from 'react-native-gesture-handler'
import { useSharedValue, withTiming } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'

/** How far the thumb must go; let go earlier, it returns. */
const ENOUGH = 0.9

/** For whoever asked to say that it's loading. The thumb returns after it, so that nobody is left with a dead button. */
const TIME_TO_REPORT_MS = 1500

interface SwipeOptions {
  testID?: string
  disabled: boolean
  onSwipe?: () => unknown
}

/** One swipe, one call: the next one counts only when the thumb is back. */
export function useSwipe({ testID, disabled, onSwipe }: SwipeOptions) {
  const [room, setRoom] = useState(0)
  const [isConfirmed, setIsConfirmed] = useState(false)
  const isTaken = useRef(false)
  /** Where the thumb stands, from 0 to 1. */
  const place = useSharedValue(0)

  function confirm() {
    if (isTaken.current || disabled) return
    isTaken.current = true
    setIsConfirmed(true)
    place.set(withTiming(1))
    const answer = async () => onSwipe?.()
    void answer().finally(() => setTimeout(comeBack, TIME_TO_REPORT_MS))
  }
  function comeBack() {
    isTaken.current = false
    setIsConfirmed(false)
    place.set(withTiming(0))
  }

  const gesture = usePanGesture({
    testID,
    enabled: !disabled && !isConfirmed,
    // Up and down belong to the page.
    activeOffsetX: [-8, 8],
    failOffsetY: [-16, 16],
    onUpdate: ({ translationX }) => {
      'worklet'
      if (room > 0) place.set(Math.min(1, Math.max(0, translationX / room)))
    },
    onDeactivate: () => {
      'worklet'
      if (place.get() >= ENOUGH) scheduleOnRN(confirm)
      else place.set(withTiming(0))
    },
  })
  return { gesture, place, room, setRoom, confirm }
}
