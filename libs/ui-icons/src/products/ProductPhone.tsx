/*
 * Draws two phones, one from behind with its cameras and one from the front that overlaps it. The
 * back takes its gradient from `useShades`, the sun on the screen comes from `useLight`, and the
 * definitions of both are rendered before the shapes.
 */
import { colors } from '@kuvo/ui-theme'
import { Circle, Path, Rect } from 'react-native-svg'
import { Drawing, type DrawingProps } from '../drawing/Drawing'
import { useLight } from '../drawing/useLight'
import { useShades } from './shade'

const { kuvo, neutral, system } = colors
const shades = [{ light: '#BFD6F8', dark: kuvo[400], falls: 'down' }] as const

export function ProductPhone(props: DrawingProps) {
  const light = useLight()
  const { defs, fills } = useShades(shades)
  // The hill on the screen needs no clip: its lower corners have the radius 8 of the screen
  // itself, so a change to one must follow in the other. It is drawn after the sun, whose lowest
  // point at y 89 disappears behind the crest at about y 83.
  return (
    <Drawing canvas={[0, 0, 84, 120]} {...props}>
      {light.defs}
      {defs}
      <Rect x="8" y="10" width="52" height="108" rx="11" fill={kuvo[800]} />
      <Rect x="10" y="11" width="50" height="106" rx="10" fill={fills[0]} />
      <Rect x="15" y="17" width="22" height="34" rx="9" fill={system[50]} opacity="0.4" />
      <Circle cx="26" cy="26" r="6" fill={neutral[900]} />
      <Circle cx="26" cy="42" r="6" fill={neutral[900]} />
      <Rect x="34" y="18" width="46" height="100" rx="10" fill={neutral[900]} />
      <Rect x="37" y="21" width="40" height="94" rx="8" fill={kuvo[100]} />
      <Circle cx="60" cy="74" r="15" fill={light.sun} />
      <Path d="M37 92q14-16 40-4v19a8 8 0 0 1-8 8H45a8 8 0 0 1-8-8Z" fill={kuvo[700]} />
      <Rect x="52" y="25" width="10" height="3" rx="1.5" fill={neutral[900]} />
    </Drawing>
  )
}
