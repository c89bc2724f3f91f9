import { type ComponentProps, type Ref, type RefObject, useImperativeHandle, useRef } from 'react'
import Animated, {
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated'

export interface FadeAnimation {
  type: 'fadeIn' | 'fadeOut'
  /** In milliseconds, like `delay`. */
  duration: number
  delay?: number
}

export interface AnimatedTextHandle {
  /** Ends when the fade has ended. */
  animate: (animation: FadeAnimation) => Promise<void>
}

interface AnimatedViewProps extends Omit<ComponentProps<typeof Animated.View>, 'ref'> {
  ref?: Ref<AnimatedTextHandle>
}

/** A container that is faded in and out through its reference. */
export function AnimatedView({ ref, style, ...rest }: AnimatedViewProps) {
  const opacity = useSharedValue(1)
  useImperativeHandle(
    ref,
    () => ({
      animate: ({ type, duration, delay = 0 }) => {
        const [from, to] = type === 'fadeIn' ? [0, 1] : [1, 0]
        opacity.set(from)
        // A fade is what reduced motion puts in place of movement, so it always runs.
        const reduceMotion = ReduceMotion.Never
        opacity.set(withDelay(delay, withTiming(to, { duration, reduceMotion }), reduceMotion))
        return new Promise((resolve) => setTimeout(resolve, delay + duration))
      },
    }),
    [opacity],
  )
  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }))
  return <Animated.View {...rest} style={[style, fade]} />
}

export const AnimatedText = AnimatedView

export const useAnimatedTextRef = (): RefObject<AnimatedTextHandle | null> => useRef<AnimatedTextHandle>(null)
