import Animated, { cubicBezier } from 'react-native-reanimated'

/** A view that moves by itself, without the app's script: `animationName` in its style holds the keyframes. */
export const LivingView = Animated.View

export const curve = cubicBezier
