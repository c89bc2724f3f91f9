import { colors } from '@kuvo/ui-theme'
import { Circle, Path } from 'react-native-svg'
import { Drawing, type DrawingProps } from '../drawing/Drawing'
import { PalmCrown } from '../drawing/Palm'
import { useLight } from '../drawing/useLight'
import { Ground, skyArch, stage } from './stage'

/** Something went well: the sun between two hills. */
export function SceneSunrise(props: DrawingProps) {
  const light = useLight()
  return (
    <Drawing canvas={stage} {...props}>
      {light.defs}
      <Path d={skyArch} fill={light.sky} />
      <Circle cx="136" cy="80" r="44" fill={light.sun} />
      <Path d="M40 168L88 96q8-11 16 0L152 168Z" fill={colors.kuvo[700]} />
      <Path d="M40 168L88 96q6-8 12-4L84 168Z" fill={colors.kuvo[900]} />
      <Path d="M112 168L152 120q8-9 16 0L208 168Z" fill={colors.kuvo[500]} />
      <Path d="M112 168L152 120q6-7 12-4L148 168Z" fill={colors.kuvo[800]} />
      <Path d="M40 168V104" stroke={colors.neutral[900]} strokeWidth="4" strokeLinecap="round" />
      <PalmCrown x={40} y={104} shade={colors.green[700]} lit={colors.green[500]} />
      <Path d="M40 168L16 180H32L56 168Z" fill={colors.kuvo[200]} />
      <Ground />
    </Drawing>
  )
}
