/*
 * Draws a small box on a larger one in front of the sun. It has its own arch of sky, a half circle
 * of radius 80 on straight sides, and a shadow in a plain blue, so only sky and sun come from
 * `useLight`.
 */
import { colors } from '@kuvo/ui-theme'
import { Circle, Path } from 'react-native-svg'
import { Drawing, type DrawingProps } from '../drawing/Drawing'
import { useLight } from '../drawing/useLight'
import { Ground, stage } from './stage'

/** Bought, and soon here: parcels in the morning sun. */
export function SceneParcels(props: DrawingProps) {
  const light = useLight()
  // The boxes meet at y 96, where the tape starts too. The tape hangs down to 128 and is notched
  // at its middle, x 140.
  return (
    <Drawing canvas={stage} {...props}>
      {light.defs}
      <Path d="M40 168V88a80 80 0 0 1 160 0v80Z" fill={light.sky} />
      <Circle cx="152" cy="72" r="40" fill={light.sun} />
      <Path d="M72 168L32 188H128L168 168Z" fill={colors.kuvo[200]} />
      <Path d="M92 56H140a4 4 0 0 1 4 4V96H88V60a4 4 0 0 1 4-4Z" fill={colors.system[50]} />
      <Path d="M92 56H108V96H88V60a4 4 0 0 1 4-4Z" fill={colors.kuvo[300]} />
      <Path d="M76 96H164a4 4 0 0 1 4 4V168H72V100a4 4 0 0 1 4-4Z" fill={colors.kuvo[700]} />
      <Path d="M76 96H104V168H72V100a4 4 0 0 1 4-4Z" fill={colors.kuvo[900]} />
      <Path d="M132 96H148V128L140 121L132 128Z" fill={colors.kuvo[200]} />
      <Ground />
    </Drawing>
  )
}
