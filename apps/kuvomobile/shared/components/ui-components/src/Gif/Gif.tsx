import { SunriseLoader } from '@kuvo/ui-icons'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'

/** The moving logo, as large as its style says. */
export function Gif({ style }: { style?: StyleProp<ViewStyle> }) {
  const { width, height } = StyleSheet.flatten(style) ?? {}
  const sides = [width, height].filter((side) => typeof side === 'number')
  return <SunriseLoader size={sides.length > 0 ? Math.min(...sides) : 85} style={style} />
}
