import { motion } from '@kuvo/ui-theme'
import { useCallback } from 'react'
import {
  Easing,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'

const appearance = { duration: motion.duration.move, easing: Easing.bezier(...motion.curve.enter) }
const fall = { duration: motion.duration.move, easing: Easing.bezier(...motion.curve.exit) }
const bump = { duration: motion.duration.press, easing: Easing.bezier(...motion.curve.standard) }
const pause = 400

/** From the picture's place over the bar into the cart. */
const depth = 56

/**
 * The item's picture appears over the cart and falls into it; the cart answers with a bump.
 * `handleUpdateAmount` is called when the picture lands.
 */
export function useGetAnimatedCart({ handleUpdateAmount }: { handleUpdateAmount: () => void }) {
  // 0: not there yet, 1: over the cart, 2: inside it.
  const flight = useSharedValue(0)
  const cartSize = useSharedValue(1)

  const startImageAnimation = useCallback(() => {
    'worklet'
    const land = (isFinished?: boolean) => {
      'worklet'
      if (!isFinished) return
      cartSize.set(withSequence(withTiming(1.2, bump), withTiming(1, bump)))
      scheduleOnRN(handleUpdateAmount)
    }
    flight.set(0)
    flight.set(withSequence(withTiming(1, appearance), withDelay(pause, withTiming(2, fall, land))))
  }, [flight, cartSize, handleUpdateAmount])

  const itemImageAnimatedStyle = useAnimatedStyle(() => {
    const at = flight.get()
    return {
      opacity: interpolate(at, [0, 1, 1.8, 2], [0, 1, 1, 0]),
      transform: [
        { translateY: interpolate(at, [0, 1, 2], [8, 0, depth]) },
        { scale: interpolate(at, [0, 1, 2], [0.8, 1, 0.15]) },
      ],
    }
  })
  const cartIconAnimatedStyle = useAnimatedStyle(() => ({ transform: [{ scale: cartSize.get() }] }))

  return { startImageAnimation, itemImageAnimatedStyle, cartIconAnimatedStyle }
}
