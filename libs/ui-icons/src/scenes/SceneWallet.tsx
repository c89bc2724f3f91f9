import { colors } from '@kuvo/ui-theme'
import { Circle, Path } from 'react-native-svg'
import { Drawing, type DrawingProps } from '../drawing/Drawing'
import { useLight } from '../drawing/useLight'
import { Ground, skyArch, stage } from './stage'

/** Money that is kept elsewhere and can be used from here. */
export function SceneWallet(props: DrawingProps) {
  const light = useLight()
  return (
    <Drawing canvas={stage} {...props}>
      {light.defs}

      <Path d={skyArch} fill={light.sky} />
      <Circle cx="152" cy="64" r="36" fill={light.sun} />
      <Path d="M56 168L12 188H140L184 168Z" fill={light.cast} />
      <Path d="M72 112V72a8 8 0 0 1 8-8h72a8 8 0 0 1 8 8v40Z" fill={colors.system[50]} />
      <Path d="M72 112V72a8 8 0 0 1 8-8h16v48Z" fill={colors.kuvo[300]} />
      <Path d="M56 104a16 16 0 0 1 16-16H168a16 16 0 0 1 16 16v64H56Z" fill={colors.kuvo[700]} />
      <Path d="M56 104a16 16 0 0 1 16-16H88V168H56Z" fill={colors.kuvo[900]} />
      <Path d="M184 112H152a16 16 0 0 0 0 32h32Z" fill={colors.kuvo[200]} />
      <Circle cx="156" cy="128" r="6" fill={colors.kuvo[900]} />
      <Ground />
    </Drawing>
  )
}
