/*
 * Draws a small square scene in pale colours: a sky at about half opacity, a flat sun and two
 * hills on a line. It fills its box from the centre.
 */
import { colors } from '@kuvo/ui-theme'
import { Circle, Path, Rect } from 'react-native-svg'
import { Drawing, type DrawingProps } from '../drawing/Drawing'
import { useLight } from '../drawing/useLight'

/** In the place of a picture that is missing: the same sunrise, faint as through a curtain. */
export function PicturePlaceholder(props: DrawingProps) {
  // Only the sky comes from here; the sun has a plain colour.
  const light = useLight()
  // In a box of 128 by 64 the scene doubles and shows y 16 to 48, which still holds the whole sun,
  // from 17 to 37.
  return (
    <Drawing canvas={[0, 0, 64, 64]} preserveAspectRatio="xMidYMid slice" {...props}>
      {light.defs}
      <Rect width="64" height="64" fill={light.sky} opacity="0.55" />
      <Circle cx="39" cy="27" r="10" fill={colors.orange[200]} />
      <Path d="M8 48L23 30q3-3 6 0L44 48Z" fill={colors.kuvo[200]} />
      <Path d="M8 48L23 30q2-2 4-1L21 48Z" fill={colors.kuvo[300]} />
      <Path d="M30 48L41 36q3-3 6 0L58 48Z" fill={colors.kuvo[200]} />
      <Path d="M4 48H60" stroke={colors.kuvo[300]} strokeWidth="2" strokeLinecap="round" />
    </Drawing>
  )
}
