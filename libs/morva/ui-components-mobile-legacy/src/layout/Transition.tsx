import { useReducedMotion } from '@kuvo/ui-theme'
import type { ComponentProps } from 'react'
import type { ViewStyle } from 'react-native'
import Animated from 'react-native-reanimated'

interface TransitionProps extends ComponentProps<typeof Animated.View> {
  /** Where the style values go while `animate` is true; they return when it isn't. */
  animation: ViewStyle
  animate?: boolean
  /** In milliseconds. */
  duration?: number
}

export function Transition({ animation, animate = false, duration = 200, style, ...rest }: TransitionProps) {
  const isStill = useReducedMotion()
  const transition = {
    transitionProperty: Object.keys(animation) as (keyof ViewStyle)[],
    transitionDuration: isStill ? 0 : duration,
  }
  return <Animated.View {...rest} style={[style, transition, animate && animation]} />
}
