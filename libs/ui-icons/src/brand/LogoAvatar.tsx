import { colors } from '@kuvo/ui-theme'
import { Circle, Path, Rect } from 'react-native-svg'
import { Drawing } from '../drawing/Drawing'
import { useLight } from '../drawing/useLight'
import type { LogoDrawingProps } from './LogoSymbol'

/** The symbol on a square of its own. */
export function LogoAvatar({ isInverted = false, ...rest }: LogoDrawingProps) {
  const light = useLight()
  const [ground, mark] = isInverted ? [colors.system[50], colors.kuvo[700]] : [colors.kuvo[700], colors.system[50]]
  return (
    <Drawing canvas={[0, 0, 96, 96]} {...rest}>
      {light.defs}
      <Rect width="96" height="96" rx="24" fill={ground} />
      <Rect x="26" y="24" width="14" height="48" rx="4" fill={mark} />
      <Path d="M44 48a26 24 0 0 1 26 24H48a4 4 0 0 1-4-4Z" fill={mark} />
      <Circle cx="58" cy="36" r="12" fill={light.sun} />
    </Drawing>
  )
}
