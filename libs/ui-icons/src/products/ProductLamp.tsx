/*
 * Draws a lit lamp around the axis x 56. The pale cone of light lies at the bottom of the stack,
 * then the stand, whose top end meets the shade at y 60 and whose lower end runs 4 units into the
 * base.
 */
import { colors } from '@kuvo/ui-theme'
import { Path } from 'react-native-svg'
import { Drawing, type DrawingProps } from '../drawing/Drawing'
import { useShades } from './shade'

const { neutral, orange, yellow } = colors
const shades = [{ light: yellow[200], dark: '#FB8A4A', falls: 'down' }] as const

export function ProductLamp(props: DrawingProps) {
  // With a single shade there is just `fills[0]`. It falls down, so the lampshade is lightest at
  // its top right corner.
  const { defs, fills } = useShades(shades)
  return (
    <Drawing canvas={[0, 0, 108, 128]} {...props}>
      {defs}
      <Path d="M26 60H86L104 128H8Z" fill={yellow[200]} opacity="0.22" />
      <Path d="M56 60V120" stroke={neutral[900]} strokeWidth="5" />
      <Path d="M34 20a22 14 0 0 1 44 0L88 60H24Z" fill={fills[0]} />
      <Path d="M34 20q2-10 14-13L42 60H24Z" fill={orange[600]} opacity="0.35" />
      <Path d="M36 128a20 12 0 0 1 40 0Z" fill={neutral[900]} />
    </Drawing>
  )
}
