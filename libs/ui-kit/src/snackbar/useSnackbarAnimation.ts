import { motion, useReducedMotion } from '@kuvo/ui-theme'
import {
  Easing,
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  type WithTimingConfig,
  withTiming,
} from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'

const distance = 16

const entrance: WithTimingConfig = {
  duration: motion.duration.move,
  easing: Easing.bezier(...motion.curve.enter),
  reduceMotion: ReduceMotion.Never,
}
const departure: WithTimingConfig = {
  duration: motion.duration.fade,
  easing: Easing.bezier(...motion.curve.exit),
  reduceMotion: ReduceMotion.Never,
}

/** `onExited` hears which snackbar's exit has finished; one that an entrance interrupted never finishes. */
export function useSnackbarAnimation(onExited: (id: string) => void, position: 'top' | 'bottom') {
  const isStill = useReducedMotion()
  const progress = useSharedValue(0)
  const from = isStill ? 0 : position === 'top' ? -distance : distance

  const animatedStyle = useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform: [{ translateY: (1 - progress.get()) * from }],
  }))

  return {
    animatedStyle,
    enter() {
      progress.set(0)
      progress.set(withTiming(1, entrance))
    },
    exit(id: string) {
      progress.set(
        withTiming(0, departure, (isFinished) => {
          'worklet'
          if (isFinished) scheduleOnRN(onExited, id)
        }),
      )
    },
  }
}
