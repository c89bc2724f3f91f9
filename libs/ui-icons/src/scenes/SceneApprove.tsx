/*
 * Draws a phone with a tick on its screen, before a sun and an arch of sky. The arch, the canvas
 * and the ground come from `stage`, which the other scenes share. The light falls from the right,
 * so the left sides are dark and the shadow runs to the lower left.
 */
import { colors } from '@kuvo/ui-theme'
import { useId } from 'react'
import { Circle, ClipPath, Defs, G, Path, Rect } from 'react-native-svg'
import { Drawing, type DrawingProps } from '../drawing/Drawing'
import { useLight } from '../drawing/useLight'
import { Ground, skyArch, stage } from './stage'

/** Something waits for a yes on the phone. */
export function SceneApprove(props: DrawingProps) {
  // Names the clip for the screen, which lies 8 units inside the phone on each side. The wave on
  // it runs on to x 184 and y 168 and relies on this clip to end at 160.
  const face = useId()
  const light = useLight()
  // The shadow starts as wide as the phone, from x 80 to 168, and moves 44 to the left over a
  // depth of 20. The badge is centred on the screen at x 124; its left half is painted over in
  // dark green before the tick goes on top.
  return (
    <Drawing canvas={stage} {...props}>
      {light.defs}
      <Defs>
        <ClipPath id={face}>
          <Rect x="88" y="48" width="72" height="112" rx="8" />
        </ClipPath>
      </Defs>
      <Path d={skyArch} fill={light.sky} />
      <Circle cx="160" cy="72" r="36" fill={light.sun} />
      <Path d="M80 168L36 188H124L168 168Z" fill={light.cast} />
      <Path d="M96 40H152a16 16 0 0 1 16 16V168H80V56a16 16 0 0 1 16-16Z" fill={colors.kuvo[700]} />
      <Path d="M96 40H104V168H80V56a16 16 0 0 1 16-16Z" fill={colors.kuvo[900]} />
      <G clipPath={`url(#${face})`}>
        <Path d="M88 48H160V160H88Z" fill={colors.system[50]} />
        <Path d="M88 128q24-24 48 0t48 0v40H88Z" fill={colors.kuvo[200]} />
      </G>
      <Circle cx="124" cy="92" r="20" fill={colors.green[400]} />
      <Path d="M124 72a20 20 0 0 0 0 40Z" fill={colors.green[700]} />
      <Path
        d="M115 92l7 7 12-13"
        stroke={colors.system[50]}
        strokeWidth="5"
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Ground />
    </Drawing>
  )
}
