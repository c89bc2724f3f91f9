import { colors } from '@kuvo/ui-theme'
import { Circle, Path, Rect } from 'react-native-svg'
import { Drawing, type DrawingProps } from '../drawing/Drawing'
import { useLight } from '../drawing/useLight'

export interface LogoDrawingProps extends DrawingProps {
  /** White, for brand blue and dark grounds. The sun keeps its colour. */
  isInverted?: boolean
}

/** Stem, hill and sun. */
export function LogoSymbol({ isInverted = false, ...rest }: LogoDrawingProps) {
  const light = useLight()
  const fill = isInverted ? colors.system[50] : colors.kuvo[700]
  return (
    <Drawing canvas={[8, 6, 48, 52]} {...rest}>
      {light.defs}
      <Rect x="10" y="8" width="14" height="48" rx="4" fill={fill} />
      <Path d="M28 32a26 24 0 0 1 26 24H32a4 4 0 0 1-4-4Z" fill={fill} />
      <Circle cx="42" cy="20" r="12" fill={light.sun} />
    </Drawing>
  )
}
