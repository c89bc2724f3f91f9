import { colors } from '@kuvo/ui-theme'
import { useId } from 'react'
import { StyleSheet } from 'react-native'
import { Circle, Defs, LinearGradient, Rect, Stop, Svg } from 'react-native-svg'

/** Warm light over the whole card, and the sun on its lower edge once there are savings. */
export function CardGround({ isSunny = false }: { isSunny?: boolean }) {
  const id = useId()
  return (
    <Svg
      width="100%"
      height="100%"
      viewBox="0 0 163 176"
      preserveAspectRatio="xMaxYMax slice"
      pointerEvents="none"
      style={StyleSheet.absoluteFill}
    >
      <Defs>
        <LinearGradient id={id} x1="0" y1="0" x2="1" y2="0.3">
          <Stop offset="0.3" stopColor={colors.orange[50]} />
          <Stop offset="1" stopColor={colors.orange[isSunny ? 200 : 100]} />
        </LinearGradient>
      </Defs>
      <Rect width="163" height="176" fill={`url(#${id})`} />
      {isSunny && (
        <>
          <Circle cx="132" cy="176" r="62" fill={colors.neutral[50]} opacity="0.4" />
          <Circle cx="132" cy="176" r="42" fill={colors.orange[300]} opacity="0.35" />
        </>
      )}
    </Svg>
  )
}
