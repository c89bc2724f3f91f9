/*
 * Paints a landscape in layers from far to near: sky, sun, mountains, a middle hill, palms and
 * house, and the front hill. `hour` picks the three sky colours and nothing else, so the shapes
 * and the sun are the same at each hour.
 */
import { colors } from '@kuvo/ui-theme'
import { useId } from 'react'
import { Circle, Defs, G, LinearGradient, Path, Rect, Stop } from 'react-native-svg'
import { Drawing, type DrawingProps } from '../drawing/Drawing'
import { Palm } from '../drawing/Palm'
import { useLight } from '../drawing/useLight'

/**
 * Starts at y -60, which leaves room above the sky, and ends at 400. `LandscapePicture` repeats
 * the proportion 390 to 460 and has to change with it.
 */
const canvas: [number, number, number, number] = [0, -60, 390, 460]

/** Each sky from above down to the mist over the hills. The first colour fades into whatever lies behind. */
const skies = {
  morning: [colors.kuvo[700], colors.kuvo[400], '#CFE0FA'],
  violet: ['#8565ED', '#AE97F5', '#E3DAFC'],
  amber: ['#FF8F43', '#FFC193', '#FFE6D1'],
} as const

/**
 * Taken from the keys of `skies`, so a new sky is a new hour. `LandscapePicture` maps each hour to
 * an image and won't compile until it has one for the new key.
 */
export type LandscapeHour = keyof typeof skies

interface LandscapeProps extends DrawingProps {
  hour?: LandscapeHour
}

/** The full-width sunrise over the hills, on brand blue. Its foot is `kuvo` 950, which the page continues. */
export function Landscape({ hour = 'morning', ...props }: LandscapeProps) {
  // The three colours sit at 0, 0.42 and 0.72 of a sky that is 190 high and starts at y -28, so
  // the second lies at about y 52 and the third at about y 109. The warm last stop is common to
  // all hours.
  const sky = skies[hour]
  const dawn = useId()
  const light = useLight()
  // The front hill has to stay last, for it hides where things stand. The walls of the house end
  // at y 158 (122 + 36), while the hill in front of them is at about y 147. The left palm, with
  // its foot at 160, is covered the same way.
  return (
    <Drawing canvas={canvas} {...props}>
      {light.defs}
      <Defs>
        <LinearGradient id={dawn} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor={sky[0]} stopOpacity="0" />
          <Stop offset="0.42" stopColor={sky[1]} />
          <Stop offset="0.72" stopColor={sky[2]} />
          <Stop offset="1" stopColor="#FFE0BC" />
        </LinearGradient>
      </Defs>
      <Rect y="-28" width="390" height="190" fill={`url(#${dawn})`} />
      <Circle cx="238" cy="62" r="84" fill={colors.system[50]} opacity="0.22" />
      <Circle cx="238" cy="62" r="58" fill={light.sun} />
      <Path d="M-30 200L52 86q12-16 26-2L150 152 206 98q12-11 26 0L420 230V300H-30Z" fill={colors.kuvo[500]} />
      <Path
        d="M-30 200L52 86q8-11 18-8L58 140 10 220ZM130 172L206 98q7-6 15-6L192 160 150 200Z"
        fill={colors.kuvo[800]}
      />
      <Path d="M-10 160Q70 108 170 150T400 118V300H-10Z" fill={colors.kuvo[800]} />
      <Palm x={330} top={52} foot={144} />
      <Palm x={362} top={78} foot={140} scale={0.8} />
      <Palm x={300} top={96} foot={150} scale={0.7} />
      <G transform="translate(104 122)">
        <Path d="M2 14L22 0 42 14V36H2Z" fill={colors.neutral[50]} />
        <Path d="M2 14L22 0V36H2Z" fill={colors.kuvo[300]} />
        <Path d="M-4 17L22-2 48 17" stroke="#FB7A45" strokeWidth="5" strokeLinejoin="round" strokeLinecap="round" />
        <Rect x="28" y="18" width="8" height="9" rx="1" fill={colors.yellow[300]} />
      </G>
      <Palm x={52} top={88} foot={160} scale={0.9} />
      <Path d="M-10 164Q110 134 220 158T400 136V400H-10Z" fill={colors.kuvo[950]} />
    </Drawing>
  )
}
