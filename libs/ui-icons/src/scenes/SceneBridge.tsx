/*
 * Draws a bridge with three arches in front of a rising sun. The openings are part of the outline
 * of the bridge, so the sky behind shows through them without a clip.
 */
import { colors } from '@kuvo/ui-theme'
import { Circle, Path, Rect } from 'react-native-svg'
import { Drawing, type DrawingProps } from '../drawing/Drawing'
import { useLight } from '../drawing/useLight'
import { Ground, skyArch, stage } from './stage'

/** Equal arches, one after the other: something is paid in instalments. */
export function SceneBridge(props: DrawingProps) {
  const light = useLight()
  // An opening is 40 wide, the piers between are 12 and the outer ones 8: 8 + 40 + 12 + 40 + 12 +
  // 40 + 8 makes the 160 from x 40 to 200. The dark strips start at the left edges of piers, at
  // 40, 88 and 140, and must move with them.
  return (
    <Drawing canvas={stage} {...props}>
      {light.defs}
      <Path d={skyArch} fill={light.sky} />
      <Circle cx="152" cy="80" r="40" fill={light.sun} />
      <Path d="M48 168L12 188H156L192 168Z" fill={light.cast} />
      <Path
        d="M40 104H200V168H192V148a20 20 0 0 0-40 0v20H140V148a20 20 0 0 0-40 0v20H88V148a20 20 0 0 0-40 0v20H40Z"
        fill={colors.kuvo[700]}
      />
      <Path
        d="M40 104H48V168H40ZM88 148q0-8-4-12 4 2 8 2V168H88ZM140 148q0-8-4-12 4 2 8 2V168H140Z"
        fill={colors.kuvo[900]}
      />
      <Rect x="28" y="96" width="184" height="16" rx="8" fill={colors.kuvo[300]} />
      <Path d="M36 96H72v16H36a8 8 0 0 1 0-16Z" fill={colors.kuvo[400]} />
      <Ground />
    </Drawing>
  )
}
