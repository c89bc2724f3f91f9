/*
 * Draws an identity card upright on the ground, with a head and shoulders on the left and three
 * lines of writing on the right. Sun and shadow follow the same light as in the other scenes.
 */
import { colors } from '@kuvo/ui-theme'
import { Circle, Path } from 'react-native-svg'
import { Drawing, type DrawingProps } from '../drawing/Drawing'
import { useLight } from '../drawing/useLight'
import { Ground, skyArch, stage } from './stage'

/** Who somebody is: their identity card. */
export function SceneIdCard(props: DrawingProps) {
  const light = useLight()
  // The header comes after the white area and its dark edge, since both begin at y 88 and it
  // covers them down to 96. Only the header has round corners. The head ends at y 136 and the
  // shoulders begin at 140, which keeps them apart.
  return (
    <Drawing canvas={stage} {...props}>
      {light.defs}
      <Path d={skyArch} fill={light.sky} />
      <Circle cx="156" cy="68" r="36" fill={light.sun} />
      <Path d="M56 168L12 188H140L184 168Z" fill={light.cast} />
      <Path d="M56 88H184V168H56Z" fill={colors.system[50]} />
      <Path d="M56 88H72V168H56Z" fill={colors.kuvo[300]} />
      <Path d="M64 80H176a8 8 0 0 1 8 8v8H56V88a8 8 0 0 1 8-8Z" fill={colors.kuvo[700]} />
      <Circle cx="104" cy="124" r="12" fill={colors.kuvo[700]} />
      <Path d="M84 160a20 20 0 0 1 40 0Z" fill={colors.kuvo[700]} />
      <Path d="M136 120H168M136 136H168M136 152H156" stroke={colors.kuvo[300]} strokeWidth="6" strokeLinecap="round" />
      <Ground />
    </Drawing>
  )
}
