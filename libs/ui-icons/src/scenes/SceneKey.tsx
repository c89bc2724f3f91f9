/*
 * Draws a key that stands on its bit, with the ring at the top. Shaft, teeth and ring are separate
 * shapes that overlap or touch, each with its dark side on the left.
 */
import { colors } from '@kuvo/ui-theme'
import { Circle, Path } from 'react-native-svg'
import { Drawing, type DrawingProps } from '../drawing/Drawing'
import { useLight } from '../drawing/useLight'
import { Ground, skyArch, stage } from './stage'

/** A key to an account, for whoever sends money. */
export function SceneKey(props: DrawingProps) {
  const light = useLight()
  // The even-odd rule leaves the inner circle of the ring empty, so sky and a part of the sun show
  // through. The dark half follows the same two radii, 36 and 16, to keep the hole open. The ring
  // ends at y 96 and the shaft starts at 92, so no gap can show.
  return (
    <Drawing canvas={stage} {...props}>
      {light.defs}
      <Path d={skyArch} fill={light.sky} />
      <Circle cx="156" cy="72" r="36" fill={light.sun} />
      <Path d="M104 168L56 188H112L160 168Z" fill={light.cast} />
      <Path d="M112 92h16v76h-16z" fill={colors.kuvo[700]} />
      <Path d="M112 92h6v76h-6z" fill={colors.kuvo[900]} />
      <Path
        d="M128 124h24a4 4 0 0 1 4 4v8a4 4 0 0 1-4 4h-24zM128 148h16a4 4 0 0 1 4 4v8a4 4 0 0 1-4 4h-16z"
        fill={colors.kuvo[600]}
      />
      <Path
        fillRule="evenodd"
        d="M120 24a36 36 0 1 1 0 72 36 36 0 0 1 0-72Zm0 20a16 16 0 1 0 0 32 16 16 0 0 0 0-32Z"
        fill={colors.kuvo[700]}
      />
      <Path d="M120 24a36 36 0 0 0 0 72V76a16 16 0 0 1 0-32Z" fill={colors.kuvo[900]} />
      <Ground />
    </Drawing>
  )
}
