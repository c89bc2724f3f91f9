/*
 * Draws a still clock face in layers from back to front: rim, dial, coloured sector, ticks, hands
 * and hub. All coordinates belong to a 120 by 120 viewBox, so size scales the whole picture.
 */
import { colors } from '@kuvo/ui-theme'
import { useId } from 'react'
import { Circle, Defs, LinearGradient, Path, Stop, Svg } from 'react-native-svg'

/** A clock at sunrise: the promotion's picture. */
export function ZelvoClock({ size }: { size: number }) {
  // Keeps the gradient's id unique where several clocks are drawn on one page.
  const id = useId()
  // The sector ends at (98.1, 82), 30 degrees below the horizontal: four o'clock, where the
  // shorter hand points.
  return (
    <Svg aria-hidden width={size} height={size} viewBox="0 0 120 120" fill="none">
      <Defs>
        <LinearGradient id={`${id}sun`} x1="1" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor={colors.yellow[300]} />
          <Stop offset="1" stopColor={colors.orange[500]} />
        </LinearGradient>
      </Defs>
      <Circle cx="60" cy="60" r="56" fill={colors.kuvo[900]} />
      <Path d="M60 4a56 56 0 0 1 0 112Z" fill={colors.kuvo[700]} />
      <Circle cx="60" cy="60" r="44" fill={colors.system[50]} />
      <Path d="M60 60V16a44 44 0 0 1 38.1 66Z" fill={`url(#${id}sun)`} />
      <Path d="M60 22v6M98 60h-6M60 98v-6M22 60h6" stroke={colors.neutral[900]} strokeWidth="4" strokeLinecap="round" />
      <Path d="M60 60V34M60 60l20 11.5" stroke={colors.neutral[900]} strokeWidth="5" strokeLinecap="round" />
      <Circle cx="60" cy="60" r="6" fill={colors.neutral[900]} />
    </Svg>
  )
}
