import { colors } from '@kuvo/ui-theme'
import { Path, Svg } from 'react-native-svg'

/** Lit from the right, like everything on these hills. */
export function Gift({ width }: { width: number }) {
  return (
    <Svg viewBox="0 0 96 96" width={width} height={width} fill="none">
      <Path d="M48 28C36 4 16 10 22 22q4 6 26 6ZM48 28C60 4 80 10 74 22q-4 6-26 6Z" fill={colors.kuvo[900]} />
      <Path d="M48 28C60 4 80 10 74 22q-4 6-26 6Z" fill={colors.kuvo[700]} />
      <Path d="M10 44H86V92a4 4 0 0 1-4 4H14a4 4 0 0 1-4-4Z" fill={colors.system[50]} />
      <Path d="M10 44H30V96H14a4 4 0 0 1-4-4Z" fill={colors.kuvo[300]} />
      <Path d="M40 44H56V96H40Z" fill={colors.kuvo[700]} />
      <Path d="M8 28H88a4 4 0 0 1 4 4V44H4V32a4 4 0 0 1 4-4Z" fill={colors.kuvo[700]} />
      <Path d="M8 28H28V44H4V32a4 4 0 0 1 4-4Z" fill={colors.kuvo[900]} />
    </Svg>
  )
}
