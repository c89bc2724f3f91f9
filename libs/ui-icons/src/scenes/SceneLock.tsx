/*
 * Draws a phone seen slightly from the left, with a padlock before its lower right corner. The
 * phone is built from its side, its front and its screen, each laid over the one before.
 */
import { colors } from '@kuvo/ui-theme'
import { Circle, Path, Rect } from 'react-native-svg'
import { Drawing, type DrawingProps } from '../drawing/Drawing'
import { useLight } from '../drawing/useLight'
import { Ground, skyArch, stage } from './stage'

/** The phone is safe: a padlock leans on it. */
export function SceneLock(props: DrawingProps) {
  const light = useLight()
  // The side is visible only from x 80 to 90, where the front begins. The shackle ends at y 128
  // and the body of the lock starts at 124, so it must be drawn later to cover the ends. The
  // shadow spans both things, from the phone at 80 to the lock at 172.
  return (
    <Drawing canvas={stage} {...props}>
      {light.defs}
      <Path d={skyArch} fill={light.sky} />
      <Circle cx="156" cy="72" r="32" fill={light.sun} />
      <Path d="M80 168L40 188H132L172 168Z" fill={light.cast} />
      <Path d="M80 168V54a14 14 0 0 1 14-14h14V168Z" fill={colors.kuvo[900]} />
      <Path d="M90 168V54a14 14 0 0 1 14-14h38a14 14 0 0 1 14 14V168Z" fill={colors.neutral[900]} />
      <Path d="M95 168V55a9 9 0 0 1 9-9h38a9 9 0 0 1 9 9V168Z" fill={colors.system[50]} />
      <Path d="M128 128v-10a16 16 0 0 1 32 0v10" stroke={colors.kuvo[900]} strokeWidth="8" />
      <Rect x="116" y="124" width="56" height="44" rx="8" fill={colors.kuvo[700]} />
      <Path d="M124 124h8v44h-8a8 8 0 0 1-8-8v-28a8 8 0 0 1 8-8Z" fill={colors.kuvo[900]} />
      <Circle cx="146" cy="146" r="6" fill={colors.system[50]} />
      <Ground />
    </Drawing>
  )
}
