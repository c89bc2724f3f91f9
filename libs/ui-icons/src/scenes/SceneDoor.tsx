/*
 * Draws an arched doorway with its door swung open to the right. Sky, sun and hills are clipped to
 * the opening, so there is no arch of sky behind the scene as in its neighbours. In place of a
 * shadow, warm light falls through the door onto the floor and fades out to the lower left.
 */
import { colors } from '@kuvo/ui-theme'
import { useId } from 'react'
import { Circle, ClipPath, Defs, G, LinearGradient, Path, Stop } from 'react-native-svg'
import { Drawing, type DrawingProps } from '../drawing/Drawing'
import { useLight } from '../drawing/useLight'
import { Ground, stage } from './stage'

/** An account that opens: a door onto the morning. */
export function SceneDoor(props: DrawingProps) {
  // Gives two ids: `way` for the clip and `warm` for the light on the floor.
  const id = useId()
  const light = useLight()
  // The frame has radius 56 and the opening 48 around the same centre, which leaves a rim of 8.
  // The door is as high as the frame, but its arch is only 20 across to each side, so it looks
  // turned away. The hills run from x 48 to 168 and are cut to 64 and 160.
  return (
    <Drawing canvas={stage} {...props}>
      {light.defs}
      <Defs>
        <ClipPath id={`${id}way`}>
          <Path d="M64 168V88a48 48 0 0 1 96 0v80Z" />
        </ClipPath>
        <LinearGradient id={`${id}warm`} x1="1" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor={colors.orange[300]} />
          <Stop offset="1" stopColor={colors.orange[200]} stopOpacity="0" />
        </LinearGradient>
      </Defs>
      <Path d="M72 168L16 196H112L160 168Z" fill={`url(#${id}warm)`} />
      <Path d="M56 168V88a56 56 0 0 1 112 0v80Z" fill={colors.kuvo[700]} />
      <Path d="M56 168V88a56 56 0 0 1 56-56 48 56 0 0 0-48 56v80Z" fill={colors.kuvo[900]} />
      <G clipPath={`url(#${id}way)`}>
        <Path d="M64 40h96v128H64Z" fill={light.sky} />
        <Circle cx="124" cy="108" r="36" fill={light.sun} />
        <Path d="M48 168q32-44 72-20 24 14 48-4v24Z" fill={colors.green[400]} />
        <Path d="M48 168q28-40 64-24-26 6-28 24Z" fill={colors.green[700]} />
      </G>
      <Path d="M168 168V88a20 56 0 0 1 40 0v80Z" fill={colors.kuvo[600]} />
      <Path d="M168 168V88a20 56 0 0 1 20-56 12 56 0 0 0-12 56v80Z" fill={colors.kuvo[800]} />
      <Circle cx="199" cy="116" r="4" fill={colors.yellow[300]} />
      <Ground />
    </Drawing>
  )
}
