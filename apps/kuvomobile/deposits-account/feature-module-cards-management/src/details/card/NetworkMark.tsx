import { colors } from '@kuvo/ui-theme'
import { Circle, Svg } from 'react-native-svg'

/** Keeps the place of the card network's mark. */
export function NetworkMark({ isDark, width }: { isDark: boolean; width: number }) {
  const color = isDark ? colors.kuvo[900] : colors.system[50]
  return (
    <Svg width={width} height={(width * 24) / 38} viewBox="0 0 38 24" aria-hidden>
      <Circle cx="26" cy="12" r="12" fill={color} opacity="0.5" />
      <Circle cx="12" cy="12" r="12" fill={color} opacity="0.92" />
    </Svg>
  )
}
