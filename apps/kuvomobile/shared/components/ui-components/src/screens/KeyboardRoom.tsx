import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { useReanimatedKeyboardAnimation } from 'react-native-keyboard-controller'
import Animated, { useAnimatedStyle } from 'react-native-reanimated'

export interface KeyboardRoomProps {
  children: ReactNode
  /** The room at its foot without a keyboard. */
  least?: number
  /** However high the keyboard is. */
  most?: number
  /** As much of the keyboard lies over what stays empty anyway. */
  less?: number
  style?: StyleProp<ViewStyle>
}

/** A view that leaves the keyboard room at its foot, in step with the keyboard's own movement. */
export function KeyboardRoom({
  children,
  least = 0,
  most = Number.POSITIVE_INFINITY,
  less = 0,
  style,
}: KeyboardRoomProps) {
  // Negative while the keyboard is open.
  const { height } = useReanimatedKeyboardAnimation()
  const room = useAnimatedStyle(() => ({ paddingBottom: Math.min(Math.max(-height.get() - less, least), most) }))
  return <Animated.View style={[style, room]}>{children}</Animated.View>
}
