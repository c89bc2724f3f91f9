import { motion, useReducedMotion } from '@kuvo/ui-theme'
import { useRef, useState } from 'react'
import type { LayoutChangeEvent } from 'react-native'
import { Easing, ReduceMotion, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'

const distance = 8

const entrance = {
  duration: motion.duration.move,
  easing: Easing.bezier(...motion.curve.enter),
  reduceMotion: ReduceMotion.Never,
}
const departure = {
  duration: motion.duration.fade,
  easing: Easing.bezier(...motion.curve.standard),
  reduceMotion: ReduceMotion.Never,
}

/** A toast rises into the column and sinks out of it; its neighbours close the gap. */
export function useAnimatedToast({ onExitComplete }: { onExitComplete?: () => void }) {
  const isStill = useReducedMotion()
  const presence = useSharedValue(0)
  const height = useSharedValue(0)
  const isLeaving = useRef(false)
  const [hasExited, setHasExited] = useState(false)

  const animatedStyle = useAnimatedStyle(() => ({
    opacity: presence.get(),
    height: height.get() * (isStill ? 1 : presence.get()),
    transform: [{ translateY: isStill ? 0 : distance * (1 - presence.get()) }],
  }))

  const finishExit = () => {
    setHasExited(true)
    onExitComplete?.()
  }

  return {
    animatedStyle,
    /** Nothing of the toast is left to draw. */
    hasExited,
    setToastHeight: ({ nativeEvent }: LayoutChangeEvent) => height.set(nativeEvent.layout.height),
    enteringAnimation() {
      isLeaving.current = false
      setHasExited(false)
      presence.set(withTiming(1, entrance))
    },
    /** Does nothing for a toast that is leaving or has left, so that its end is reported once. */
    exitingAnimation() {
      if (isLeaving.current) return
      isLeaving.current = true
      presence.set(
        withTiming(0, departure, (isFinished) => {
          'worklet'
          if (isFinished) scheduleOnRN(finishExit)
        }),
      )
    },
  }
}
