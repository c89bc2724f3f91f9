/*
 * Draws a sun with a halo and two pale hills, without the shared stage and ground of the other
 * scenes, since it stands on the edge of a card.
 */
import { colors } from '@kuvo/ui-theme'
import { Circle, Path } from 'react-native-svg'
import { Drawing, type DrawingProps } from '../drawing/Drawing'
import { useLight } from '../drawing/useLight'

/** A morning behind the hills, for the lower right corner of a blue card. */
export function SceneHills(props: DrawingProps) {
  const light = useLight()
  // Both hills end at y 176, the lower edge, and the nearer one runs past the right edge to x 184,
  // so no gap opens in that corner. The halo touches the right edge too: 104 + 72 = 176.
  return (
    <Drawing canvas={[0, 0, 176, 176]} {...props}>
      {light.defs}
      <Circle cx="104" cy="96" r="72" fill={colors.system[50]} opacity="0.14" />
      <Circle cx="104" cy="96" r="48" fill={light.sun} />
      <Path d="M0 176L64 112q8-8 16 0l64 64Z" fill={colors.kuvo[200]} />
      <Path d="M0 176L64 112q6-6 12-3L60 176Z" fill={colors.kuvo[400]} />
      <Path d="M88 176L128 136q8-8 16 0l40 40Z" fill={colors.system[50]} />
      <Path d="M88 176L128 136q6-6 12-3L128 176Z" fill={colors.kuvo[300]} />
    </Drawing>
  )
}
