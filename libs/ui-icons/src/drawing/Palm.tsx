/*
 * Draws a palm as SVG parts for a larger drawing: a trunk stroked from foot up to top, then a
 * crown set on its upper end. Neither component opens an Svg, so both must sit inside one.
 */
import { colors } from '@kuvo/ui-theme'
import { G, Path } from 'react-native-svg'

interface PalmCrownProps {
  x: number
  y: number
  scale?: number
  shade?: string
  lit?: string
}

/**
 * The leaves start at 0,0, so scaling keeps them joined at x, y.
 */
export function PalmCrown({ x, y, scale = 1, shade = colors.green[900], lit = colors.green[400] }: PalmCrownProps) {
  return (
    <G transform={`translate(${x} ${y}) scale(${scale})`}>
      <Path d="M0 0q-18-8-22 12q12-10 22-12ZM0 0q-20-14-20-10t20 10ZM0 0q-8-20 0-24q8 4 0 24Z" fill={shade} />
      <Path d="M0 0q18-8 22 12q-12-10-22-12ZM0 0q20-14 20-10t-20 10Z" fill={lit} />
    </G>
  )
}

interface PalmProps {
  x: number
  top: number
  foot: number
  scale?: number
}

/**
 * Widths and offsets follow scale; the trunk's height does not, being foot minus top.
 */
export function Palm({ x, top, foot, scale = 1 }: PalmProps) {
  return (
    <>
      <Path d={`M${x} ${foot}V${top}`} stroke={colors.neutral[950]} strokeWidth={4 * scale} strokeLinecap="round" />
      <Path
        d={`M${x + 1.2 * scale} ${foot}V${top + 6 * scale}`}
        stroke={colors.orange[400]}
        strokeWidth={1.2 * scale}
      />
      <PalmCrown x={x} y={top} scale={scale} />
    </>
  )
}
