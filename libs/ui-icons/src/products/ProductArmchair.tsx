/*
 * Draws an armchair on a 112 by 112 canvas. The colour pairs become fills through useShades, and
 * its defs go into the same Drawing. Later shapes cover earlier ones, so the order runs from
 * shadow and feet to the arms.
 */
import { colors } from '@kuvo/ui-theme'
import { Path, Rect } from 'react-native-svg'
import { Drawing, type DrawingProps } from '../drawing/Drawing'
import { useShades } from './shade'

const { green, neutral } = colors
/**
 * Order matters: the first pair becomes front, the second back.
 */
const shades = [
  { light: green[400], dark: green[600] },
  { light: green[500], dark: green[700] },
] as const

export function ProductArmchair(props: DrawingProps) {
  const { defs, fills } = useShades(shades)
  const [front, back] = fills
  return (
    <Drawing canvas={[0, 0, 112, 112]} {...props}>
      {defs}
      <Path d="M14 106H98L84 112H4Z" fill={neutral[900]} opacity="0.1" />
      <Path d="M26 96V108M86 96V108" stroke={neutral[900]} strokeWidth="5" strokeLinecap="round" />
      <Path d="M24 34a20 20 0 0 1 20-20H68a20 20 0 0 1 20 20V80H24Z" fill={back} />
      <Path d="M34 36a14 14 0 0 1 14-14H68a14 14 0 0 1 14 14V70H34Z" fill={front} />
      <Rect x="26" y="64" width="60" height="20" rx="8" fill={green[300]} />
      <Path d="M10 62a9 9 0 0 1 18 0V82H84V62a9 9 0 0 1 18 0V88a10 10 0 0 1-10 10H20A10 10 0 0 1 10 88Z" fill={front} />
    </Drawing>
  )
}
