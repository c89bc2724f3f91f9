/*
 * Draws a sunrise as a band of fixed height that fills the width it is given. `rise` only moves
 * the sun and its two halos; sky and mountains stay put. A clip cuts all of them off at y 196, and
 * the horizon line is drawn outside it.
 */
import { colors } from '@kuvo/ui-theme'
import { useId } from 'react'
import { Circle, ClipPath, Defs, G, LinearGradient, Path, Rect, Stop, Svg } from 'react-native-svg'
import { useLight } from '../drawing/useLight'

/**
 * Serves as height in pixels and in the view box, so one unit is one pixel up to a width of 390.
 * Beyond that the drawing grows and loses its top: at 780 it doubles and shows y 100 to 200.
 */
const height = 200

interface DawnCoverProps {
  /** "half" while the money is still on its way. */
  rise?: 'full' | 'half'
}

/** The sunrise that lies over a result with more to read. Its last 4 px are the horizon. */
export function DawnCover({ rise = 'full' }: DawnCoverProps) {
  // The suffixes `dawn` and `above` make two ids out of one, and two covers on a page don't share
  // them.
  const id = useId()
  const light = useLight()
  // The centre of the sun, whose radius is 70. At 196 it lies on the clip edge, so exactly the
  // upper half shows; at 150 the disc reaches from y 80 down to the cut.
  const sun = rise === 'half' ? 196 : 150
  return (
    <Svg
      width="100%"
      height={height}
      viewBox={`0 0 390 ${height}`}
      preserveAspectRatio="xMidYMax slice"
      fill="none"
      pointerEvents="none"
      aria-hidden
    >
      {light.defs}
      <Defs>
        <LinearGradient id={`${id}dawn`} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor="#FFF1E0" />
          <Stop offset="1" stopColor="#FFD9AE" />
        </LinearGradient>
        <ClipPath id={`${id}above`}>
          <Rect width="390" height="196" />
        </ClipPath>
      </Defs>
      <G clipPath={`url(#${id}above)`}>
        <Rect width="390" height="196" fill={`url(#${id}dawn)`} />
        <Circle cx="258" cy={sun} r="152" fill={colors.system[50]} opacity="0.28" />
        <Circle cx="258" cy={sun} r="110" fill={colors.system[50]} opacity="0.34" />
        <Circle cx="258" cy={sun} r="70" fill={light.sun} />
        <Path d="M300 200 344 156q9-8 18 0l48 44z" fill={colors.kuvo[700]} />
        <Path d="M300 200 344 156q6-5 11-2-10 18-13 46z" fill={colors.kuvo[900]} />
        <Path d="M248 200 292 171q9-6 18 0l40 29z" fill={colors.kuvo[500]} />
        <Path d="M248 200 292 171q6-4 11-1-8 12-11 30z" fill={colors.kuvo[800]} />
      </G>
      <Path d="M0 198h390" stroke={colors.neutral[900]} strokeWidth="4" />
    </Svg>
  )
}
