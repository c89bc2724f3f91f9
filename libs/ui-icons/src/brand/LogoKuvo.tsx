import { colors } from '@kuvo/ui-theme'
import { Circle, G, Path, Rect } from 'react-native-svg'
import { Drawing } from '../drawing/Drawing'
import { useLight } from '../drawing/useLight'
import type { LogoDrawingProps } from './LogoSymbol'

/** The logo's widths by its sizes, for heights of 16, 24, 32, 40 and 48. */
export const logoWidths = { xs: 42, sm: 64, md: 85, lg: 106, xl: 128 }

/** The symbol is the K of the name. */
export function LogoKuvo({ isInverted = false, ...rest }: LogoDrawingProps) {
  const light = useLight()
  const brand = isInverted ? colors.system[50] : colors.kuvo[700]
  const ink = isInverted ? colors.system[50] : colors.neutral[900]
  return (
    <Drawing canvas={[8, 6, 187, 52]} {...rest}>
      {light.defs}
      <Rect x="8" y="8" width="14" height="48" rx="4" fill={brand} />
      <Path d="M26 32a26 24 0 0 1 26 24H30a4 4 0 0 1-4-4Z" fill={brand} />
      <Circle cx="40" cy="20" r="12" fill={light.sun} />
      <G stroke={ink} strokeWidth="10" strokeLinejoin="round">
        <Path d="M69 22V37.5a13.5 13.5 0 0 0 27 0V22" />
        <Circle cx="176" cy="39" r="13.5" />
      </G>
      <Path d="M105 22H116.5L128 43.5 139.5 22H151L133 56H123Z" fill={ink} />
    </Drawing>
  )
}
