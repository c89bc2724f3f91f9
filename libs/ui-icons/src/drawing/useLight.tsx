import { colors } from '@kuvo/ui-theme'
import { useId } from 'react'
import { Defs, LinearGradient, Stop } from 'react-native-svg'

const ember = '#FB7A45'

/**
 * The one light of all drawings, falling from the top right.
 * `defs` goes into the drawing; the others are fills, named for this instance alone.
 */
export function useLight() {
  const id = useId()
  return {
    sun: `url(#${id}sun)`,
    sky: `url(#${id}sky)`,
    cast: `url(#${id}cast)`,
    defs: (
      <Defs>
        <LinearGradient id={`${id}sun`} x1="1" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor={colors.yellow[300]} />
          <Stop offset="0.55" stopColor={colors.orange[400]} />
          <Stop offset="1" stopColor={ember} />
        </LinearGradient>
        <LinearGradient id={`${id}sky`} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor={colors.kuvo[200]} />
          <Stop offset="0.55" stopColor={colors.kuvo[100]} />
          <Stop offset="1" stopColor={colors.orange[100]} />
        </LinearGradient>
        <LinearGradient id={`${id}cast`} x1="1" y1="0" x2="0" y2="0">
          <Stop offset="0" stopColor={colors.kuvo[200]} />
          <Stop offset="1" stopColor={colors.kuvo[200]} stopOpacity="0" />
        </LinearGradient>
      </Defs>
    ),
  }
}
