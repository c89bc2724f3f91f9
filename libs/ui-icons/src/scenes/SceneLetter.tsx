/*
 * Draws an open envelope with a sheet in it. The depth comes from the order alone: the dark back
 * with its raised flap, then the sheet, then the front.
 */
import { colors } from '@kuvo/ui-theme'
import { Circle, Path } from 'react-native-svg'
import { Drawing, type DrawingProps } from '../drawing/Drawing'
import { useLight } from '../drawing/useLight'
import { Ground, skyArch, stage } from './stage'

/** There is mail: an open letter. */
export function SceneLetter(props: DrawingProps) {
  const light = useLight()
  // The sheet reaches down to y 144, but the front hides it below its V, whose lowest point is at
  // 120, 140. Its upper corners stand out past the flap.
  return (
    <Drawing canvas={stage} {...props}>
      {light.defs}
      <Path d={skyArch} fill={light.sky} />
      <Circle cx="136" cy="72" r="36" fill={light.sun} />
      <Path d="M64 168L20 188H132L176 168Z" fill={light.cast} />
      <Path d="M64 104L120 64L176 104V168H64Z" fill={colors.kuvo[950]} />
      <Path d="M80 80H160V144H80Z" fill={colors.system[50]} />
      <Path d="M80 80H98V144H80Z" fill={colors.kuvo[300]} />
      <Path d="M64 104L120 140L176 104V168H64Z" fill={colors.kuvo[700]} />
      <Path d="M64 104L120 140L68 168H64Z" fill={colors.kuvo[900]} />
      <Ground />
    </Drawing>
  )
}
