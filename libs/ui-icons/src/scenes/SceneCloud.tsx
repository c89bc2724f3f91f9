/*
 * Draws a cloud that hides part of the sun. Its shape exists once, as a clip, and the white and
 * the shaded side are larger areas cut to it.
 */
import { colors } from '@kuvo/ui-theme'
import { useId } from 'react'
import { Circle, ClipPath, Defs, G, Path } from 'react-native-svg'
import { Drawing, type DrawingProps } from '../drawing/Drawing'
import { useLight } from '../drawing/useLight'
import { Ground, skyArch, stage } from './stage'

/** Something failed: a cloud before the sun. */
export function SceneCloud(props: DrawingProps) {
  // Both areas reach well past the cloud, so a new outline in the clip is enough to reshape it.
  const cloud = useId()
  const light = useLight()
  // The cloud ends at y 144 and its shadow starts at 168, which makes it float.
  return (
    <Drawing canvas={stage} {...props}>
      {light.defs}
      <Defs>
        <ClipPath id={cloud}>
          <Path d="M56 144a32 32 0 0 1 0-64h3a44 44 0 0 1 83-4 34 34 0 1 1 14 68Z" />
        </ClipPath>
      </Defs>
      <Path d={skyArch} fill={light.sky} />
      <Circle cx="144" cy="72" r="40" fill={light.sun} />
      <Path d="M64 168L24 188H128L168 168Z" fill={light.cast} />
      <G clipPath={`url(#${cloud})`}>
        <Path d="M0 0H240V200H0Z" fill={colors.system[50]} />
        <Path d="M0 32H88c-14 22-18 46-9 66 9 17 27 26 51 27 13 1 20 8 22 19H0Z" fill={colors.kuvo[300]} />
      </G>
      <Ground />
    </Drawing>
  )
}
