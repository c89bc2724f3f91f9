/*
 * Draws two grounds for a card from one set of outlines. The paths, the canvas and the window
 * panes are shared, while each variant brings its own gradients and colours. Both keep the lower
 * right corner, where the mountains are, and lose the top or the left when the box has other
 * proportions.
 */
import { colors } from '@kuvo/ui-theme'
import { useId } from 'react'
import { Circle, Defs, G, LinearGradient, Path, Rect, Stop } from 'react-native-svg'
import { Drawing, type DrawingProps } from '../drawing/Drawing'
import { useLight } from '../drawing/useLight'

const canvas: [number, number, number, number] = [0, 0, 329, 200]
/**
 * Left edges of the panes. A pane is 78 wide, so a step of 86 leaves a bar of 8.
 */
const columns = [0, 86]
/**
 * Top edges: panes of 86 at a step of 94, again with a bar of 8. Two columns and three rows give
 * six panes.
 */
const rows = [0, 94, 188]

/**
 * Two peaks, at about x 244 and x 311. The outline ends on the right and lower edges of the
 * canvas, at 329 and 200.
 */
const mountains = 'M152 200 236 125q8-7 16 0l34 27 18-13q7-5 14 0l11 8v53z'
/**
 * The left flanks of both peaks. They start from the same points as `mountains`, so a peak that
 * moves has to move here and in `snow` as well.
 */
const shadows = 'M152 200 236 125q5-4 10-2-10 34-14 77zM268 200 286 152 304 139q5-4 9-2-8 26-9 63z'
const ground = 'M0 176q70-26 150-6 90 22 179-6v36H0z'
/**
 * Caps whose upper edges run along the ridges of `mountains`; the lower edges are jagged. Only the
 * frozen card draws them.
 */
const snow = 'M213 146 236 125q8-7 16 0l21 17-11 4-8 7-12-6-10 7-8-8zM291 149 304 139q7-5 14 0l11 8v8l-8-3-9 5-9-6z'

/**
 * The transforms apply from right to left: the grid is turned, then skewed, then moved, with its
 * start 54 above the card. The fill is handed in because the gradient belongs to the card. The
 * panes inherit it from the group, and each fades over its own height.
 */
const WindowLight = ({ fill }: { fill: string }) => (
  <G transform="translate(206 -54) skewX(-26) rotate(4)" fill={fill}>
    {columns.map((x) => rows.map((y) => <Rect key={`${x} ${y}`} x={x} y={y} width="78" height="86" />))}
  </G>
)

/** The ground of a payment card, for white text. */
export function DebitCardActive(props: DrawingProps) {
  // Per instance, since both cards use the suffixes `base` and `window` and may be on screen
  // together.
  const id = useId()
  const light = useLight()
  // The sun at x 276 stands between the two peaks and is painted before them. The base keeps its
  // first colour for 40% of the way from the top right corner and darkens only after that.
  return (
    <Drawing canvas={canvas} preserveAspectRatio="xMaxYMax slice" {...props}>
      {light.defs}
      <Defs>
        <LinearGradient id={`${id}base`} x1="1" y1="0" x2="0" y2="1">
          <Stop offset="0.4" stopColor={colors.kuvo[700]} />
          <Stop offset="1" stopColor={colors.kuvo[800]} />
        </LinearGradient>
        <LinearGradient id={`${id}window`} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor="#FFFFFF" stopOpacity="0.075" />
          <Stop offset="1" stopColor="#FFFFFF" stopOpacity="0.05" />
        </LinearGradient>
      </Defs>
      <Rect width="329" height="200" fill={`url(#${id}base)`} />
      <WindowLight fill={`url(#${id}window)`} />
      <Circle cx="276" cy="102" r="52" fill={colors.orange[300]} opacity="0.16" />
      <Circle cx="276" cy="102" r="35" fill={light.sun} />
      <Path d={mountains} fill={colors.kuvo[800]} />
      <Path d={shadows} fill={colors.kuvo[900]} />
      <Path d={ground} fill={colors.kuvo[950]} opacity="0.62" />
    </Drawing>
  )
}

/** The same in winter, for a card that pays nothing: snow means frozen. Its text is dark. */
export function DebitCardFrozen(props: DrawingProps) {
  const id = useId()
  // The sun is a plain white disc here, so `useLight` isn't needed. The panes go from 0.85 to 0.15
  // in opacity, far stronger than on the active card, because they lie on a pale ground.
  return (
    <Drawing canvas={canvas} preserveAspectRatio="xMaxYMax slice" {...props}>
      <Defs>
        <LinearGradient id={`${id}base`} x1="1" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor={colors.kuvo[50]} />
          <Stop offset="1" stopColor={colors.kuvo[200]} />
        </LinearGradient>
        <LinearGradient id={`${id}window`} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor="#FFFFFF" stopOpacity="0.85" />
          <Stop offset="1" stopColor="#FFFFFF" stopOpacity="0.15" />
        </LinearGradient>
      </Defs>
      <Rect width="329" height="200" fill={`url(#${id}base)`} />
      <WindowLight fill={`url(#${id}window)`} />
      <Circle cx="276" cy="102" r="35" fill="#FFFFFF" opacity="0.9" />
      <Path d={mountains} fill={colors.kuvo[300]} />
      <Path d={shadows} fill={colors.kuvo[400]} />
      <Path d={snow} fill="#FFFFFF" />
      <Path d={ground} fill="#FFFFFF" opacity="0.72" />
    </Drawing>
  )
}
