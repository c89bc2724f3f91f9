import { colors } from '@kuvo/ui-theme'
import { Circle, Path, Rect } from 'react-native-svg'
import { Drawing, type DrawingProps } from '../drawing/Drawing'
import { useLight } from '../drawing/useLight'
import { Ground, skyArch, stage } from './stage'

/** Savings: a plant that grows towards the light. */
export function ScenePlant(props: DrawingProps) {
  const light = useLight()
  return (
    <Drawing canvas={stage} {...props}>
      {light.defs}
      <Path d={skyArch} fill={light.sky} />
      <Circle cx="152" cy="64" r="36" fill={light.sun} />
      <Path d="M92 168L48 188H108L148 168Z" fill={light.cast} />
      <Path d="M120 120V56" stroke={colors.green[800]} strokeWidth="4" strokeLinecap="round" />
      <Path d="M120 92a40 40 0 0 1 40-40 40 40 0 0 1-40 40Z" fill={colors.green[400]} />
      <Path d="M120 108a40 40 0 0 0-40-40 40 40 0 0 0 40 40Z" fill={colors.green[700]} />
      <Path d="M120 64a24 24 0 0 1 0-40 24 24 0 0 1 0 40Z" fill={colors.green[400]} />
      <Path d="M120 64a24 24 0 0 1 0-40Z" fill={colors.green[700]} />
      <Path d="M84 120H156L148 164q-1 4-5 4H97q-4 0-5-4Z" fill={colors.system[50]} />
      <Path d="M84 120H108L112 168H97q-4 0-5-4Z" fill={colors.kuvo[300]} />
      <Rect x="76" y="108" width="88" height="16" rx="8" fill={colors.kuvo[700]} />
      <Path d="M84 108h24v16H84a8 8 0 0 1 0-16Z" fill={colors.kuvo[900]} />
      <Ground />
    </Drawing>
  )
}
