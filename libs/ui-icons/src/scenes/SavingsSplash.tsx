/*
 * Holds a splash screen in pieces that a screen can place one by one. They are separate because
 * each meets its box in another way: the sunrise is held at the foot and cropped, the window light
 * is held at the top right, the dark ground is stretched, and house and palms use no crop of their
 * own. Nothing here puts them together.
 */
import { colors } from '@kuvo/ui-theme'
import { useId } from 'react'
import { Circle, Defs, G, LinearGradient, Path, Rect, Stop } from 'react-native-svg'
import { Drawing, type DrawingProps } from '../drawing/Drawing'
import { Palm } from '../drawing/Palm'
import { useLight } from '../drawing/useLight'
import { WindowLight } from '../drawing/WindowLight'

/** A whole screen: the sun comes up behind the mountains. */
export function SavingsSplash(props: DrawingProps) {
  // Used without a suffix, since the sky is the only gradient defined here.
  const id = useId()
  const light = useLight()
  // The foot stays in view when the box has other proportions: at 390 by 700 the top 144 units are
  // lost, and the outer halo, which begins at y 240, is still whole. The two halos overlap, so the
  // inner ring is the brighter one. The mountains cover the sides of the sun, and the front hill
  // covers their feet.
  return (
    <Drawing canvas={[0, 0, 390, 844]} preserveAspectRatio="xMidYMax slice" {...props}>
      {light.defs}
      <Defs>
        <LinearGradient id={id} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor="#FFF8EF" />
          <Stop offset="0.5" stopColor="#FFE9D1" />
          <Stop offset="1" stopColor="#FFC487" />
        </LinearGradient>
      </Defs>
      <Rect width="390" height="844" fill={`url(#${id})`} />
      <Circle cx="216" cy="476" r="236" fill="#FFFFFF" opacity="0.26" />
      <Circle cx="216" cy="476" r="172" fill="#FFFFFF" opacity="0.34" />
      <Circle cx="216" cy="476" r="112" fill={light.sun} />
      <Path d="M-60 660L84 474q12-15 26-2L230 612 296 536q12-13 26 0L460 700V844H-60Z" fill={colors.kuvo[600]} />
      <Path
        d="M-60 660L84 474q9-11 18-8l-6 92L40 660ZM180 660L296 536q7-7 16-6l-32 80-34 50Z"
        fill={colors.kuvo[800]}
      />
      <Path d="M-10 620Q90 560 210 604T400 572V844H-10Z" fill={colors.kuvo[700]} />
    </Drawing>
  )
}

/** What the morning leaves of a window, at the top of the screen. */
export const SavingsSplashLight = (props: DrawingProps) => (
  <Drawing canvas={[0, 0, 390, 400]} preserveAspectRatio="xMaxYMin slice" {...props}>
    <WindowLight />
  </Drawing>
)

/** The dark ground at its foot. It stretches, for it has no shape to lose. */
export const SavingsSplashHill = (props: DrawingProps) => (
  <Drawing canvas={[0, 0, 390, 260]} preserveAspectRatio="none" {...props}>
    <Path d="M0 40Q110 0 220 30T390 8V260H0Z" fill="#0D2A59" />
  </Drawing>
)

/**
 * A house with a palm on its left. The group moves the house by 62 and 50, so its walls end at y
 * 122, just above the lower edge, where the palm has its foot. The roof is a thick line drawn
 * after the walls, to cover their slanted edges. The ground is left transparent.
 */
export const SavingsSplashHouse = (props: DrawingProps) => (
  <Drawing canvas={[0, 0, 168, 124]} {...props}>
    <G transform="translate(62 50)">
      <Path d="M4 28L44 0 84 28V72H4Z" fill={colors.neutral[50]} />
      <Path d="M4 28L44 0V72H4Z" fill={colors.kuvo[300]} />
      <Path d="M-8 34L44-4 96 34" stroke="#FB7A45" strokeWidth="10" strokeLinejoin="round" strokeLinecap="round" />
      <Rect x="56" y="36" width="16" height="18" rx="2" fill={colors.yellow[300]} />
    </G>
    <Palm x={30} top={32} foot={124} scale={1.3} />
  </Drawing>
)

/**
 * The three palms share the foot 180, which is the lower edge of the canvas, so they stand on one
 * line. The middle one has the highest top and the largest scale.
 */
export const SavingsSplashPalms = (props: DrawingProps) => (
  <Drawing canvas={[0, 0, 160, 180]} {...props}>
    <Palm x={40} top={88} foot={180} scale={1.2} />
    <Palm x={84} top={48} foot={180} scale={1.6} />
    <Palm x={128} top={100} foot={180} scale={1.1} />
  </Drawing>
)
