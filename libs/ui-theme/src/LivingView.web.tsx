import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native'

type Moving = ViewStyle & { animationName?: object; animationDuration?: number; transitionDuration?: number }

/** A browser's own animations do the same, and every button's loader gets by without the animation library. */
export function LivingView({ style, ...rest }: Omit<ViewProps, 'style'> & { style?: StyleProp<Moving> }) {
  const { animationName, animationDuration, transitionDuration, ...still } = StyleSheet.flatten(style) ?? {}
  // Keyframes count only in a style sheet.
  const { moves } = StyleSheet.create({
    moves: {
      ...(animationName && { animationKeyframes: animationName }),
      ...(animationDuration && { animationDuration: `${animationDuration}ms` }),
      ...(transitionDuration && { transitionDuration: `${transitionDuration}ms` }),
    } as ViewStyle,
  })
  return <View {...rest} style={[still, moves]} />
}

export const curve = (...points: [number, number, number, number]) => `cubic-bezier(${points.join(',')})`
