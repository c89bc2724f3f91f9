import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

interface PageBehindProps {
  /** A press beside the dialog. */
  onPress?: () => void
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** Lies under a dialog and over the page. In a browser a `Pressable` would be the first thing there to take the focus. */
export function PageBehind({ onPress, style, children }: PageBehindProps) {
  return (
    <View
      aria-hidden
      onStartShouldSetResponder={() => true}
      onResponderRelease={onPress}
      style={[StyleSheet.absoluteFill, style]}
    >
      {children}
    </View>
  )
}
