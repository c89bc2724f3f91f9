/*
 * Draws a fridge with two doors from back to front: shadow, body, doors, handles and a streak of
 * light near the right edge. `useShades` returns the gradient fills together with the definitions
 * they point at, so `defs` has to be rendered in the same drawing as the shapes.
 */
import { colors } from '@kuvo/ui-theme'
import { Path, Rect } from 'react-native-svg'
import { Drawing, type DrawingProps } from '../drawing/Drawing'
import { useShades } from './shade'

const { kuvo, neutral, system } = colors
const shades = [
  { light: '#F3F5F8', dark: '#B9C2D2' },
  { light: '#D8DEE8', dark: '#97A3B8' },
] as const

export function ProductFridge(props: DrawingProps) {
  const { defs, fills } = useShades(shades)
  // The order is that of `shades`: the paler pair goes to the doors, the darker one to the body,
  // which shows as a gap between them from y 44 to 47.
  const [door, body] = fills
  return (
    <Drawing canvas={[0, 0, 92, 124]} {...props}>
      {defs}
      <Path d="M14 118H78L60 124H2Z" fill={neutral[900]} opacity="0.1" />
      <Rect x="20" y="6" width="56" height="112" rx="7" fill={body} />
      <Rect x="22" y="8" width="52" height="36" rx="5" fill={door} />
      <Rect x="22" y="47" width="52" height="67" rx="5" fill={door} />
      <Rect x="27" y="24" width="3" height="16" rx="1.5" fill={neutral[700]} />
      <Rect x="27" y="52" width="3" height="28" rx="1.5" fill={neutral[700]} />
      <Path d="M66 12V40M66 51V110" stroke={system[50]} strokeWidth="3" strokeLinecap="round" opacity="0.8" />
      <Rect x="44" y="16" width="12" height="4" rx="2" fill={kuvo[700]} />
    </Drawing>
  )
}
