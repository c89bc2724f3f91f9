/*
 * Draws headphones with the light from the right. The band comes first, so that the ear cups cover
 * its ends, and each cushion then overlaps the inner side of its cup. Neither shade names a
 * direction, so both fall across.
 */
import { colors } from '@kuvo/ui-theme'
import { Ellipse, Path, Rect } from 'react-native-svg'
import { Drawing, type DrawingProps } from '../drawing/Drawing'
import { useShades } from './shade'

const { neutral, system } = colors
const shades = [
  { light: '#3C4664', dark: neutral[900] },
  { light: '#FFD9B0', dark: '#F08A4A' },
] as const

export function ProductHeadphones(props: DrawingProps) {
  const { defs, fills } = useShades(shades)
  // Swapping two entries in `shades` swaps these colours too. `cushion` fills two shapes, and each
  // runs from light to dark by itself, because the gradient is measured on the shape it fills.
  const [shell, cushion] = fills
  return (
    <Drawing canvas={[0, 0, 112, 116]} {...props}>
      {defs}
      <Ellipse cx="50" cy="110" rx="42" ry="4" fill={neutral[900]} opacity="0.1" />
      <Path d="M20 70V56a36 36 0 0 1 72 0v14" stroke={shell} strokeWidth="8" strokeLinecap="round" />
      <Path d="M58 17a37 37 0 0 1 32 28" stroke={system[50]} strokeWidth="2" strokeLinecap="round" opacity="0.5" />
      <Rect x="10" y="62" width="24" height="42" rx="12" fill={neutral[950]} />
      <Rect x="22" y="62" width="14" height="42" rx="7" fill={cushion} />
      <Rect x="78" y="62" width="24" height="42" rx="12" fill={shell} />
      <Rect x="76" y="62" width="14" height="42" rx="7" fill={cushion} />
    </Drawing>
  )
}
