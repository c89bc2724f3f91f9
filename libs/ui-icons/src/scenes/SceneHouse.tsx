import { colors } from '@kuvo/ui-theme'
import { Circle, Path } from 'react-native-svg'
import { Drawing, type DrawingProps } from '../drawing/Drawing'
import { useLight } from '../drawing/useLight'
import { Ground, skyArch, stage } from './stage'

/** Something bigger is within reach. */
export function SceneHouse(props: DrawingProps) {
  const light = useLight()
  // The roof has to follow the walls, because it hides their slanted edges. Its dark piece ends at
  // 106, 77, which lies on the slope from 60, 116 to 112, 72; if the slope changes, that point
  // changes with it. The bush stands clear of the walls, from x 176.
  return (
    <Drawing canvas={stage} {...props}>
      {light.defs}
      <Path d={skyArch} fill={light.sky} />
      <Circle cx="156" cy="64" r="36" fill={light.sun} />
      <Path d="M72 168L28 188H132L168 168Z" fill={light.cast} />
      <Path d="M72 168V112L120 72L168 112V168Z" fill={colors.system[50]} />
      <Path d="M72 168V112L104 85V168Z" fill={colors.kuvo[300]} />
      <Path d="M120 168V136a12 12 0 0 1 24 0v32Z" fill={colors.kuvo[700]} />
      <Path
        d="M60 116L112 72q8-7 16 0L180 116"
        stroke={colors.kuvo[700]}
        strokeWidth="16"
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path d="M60 116L106 77" stroke={colors.kuvo[900]} strokeWidth="16" strokeLinecap="round" />
      <Path d="M176 168a20 20 0 0 1 40 0Z" fill={colors.green[400]} />
      <Path d="M176 168a20 20 0 0 1 20-20q-8 8-8 20Z" fill={colors.green[700]} />
      <Ground />
    </Drawing>
  )
}
