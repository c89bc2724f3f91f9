import { surface } from '@kuvo/ui-theme'
import { useId } from 'react'
import { StyleSheet } from 'react-native'
import { Defs, G, LinearGradient, Rect, Stop, Svg } from 'react-native-svg'

const columns = [0, 102]
const rows = [0, 114, 228]

interface MorningWallProps {
  /** The colour of the page, into which the wall fades. */
  ground?: string
}

/** The wall with window light on it, behind the first 400 px of a page. Place it once, inside what scrolls. */
export function MorningWall({ ground = surface.canvas }: MorningWallProps) {
  const id = useId()
  return (
    <Svg
      width="100%"
      height="400"
      viewBox="0 0 390 400"
      preserveAspectRatio="xMaxYMin slice"
      pointerEvents="none"
      style={styles.wall}
    >
      <Defs>
        <LinearGradient id={`${id}wall`} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor={surface.wall} />
          <Stop offset="1" stopColor={ground} />
        </LinearGradient>
        <LinearGradient id={`${id}light`} gradientUnits="userSpaceOnUse" x1="0" y1="0" x2="0" y2="332">
          <Stop offset="0" stopColor="#FFFFFF" stopOpacity="0.95" />
          <Stop offset="1" stopColor="#FFFFFF" stopOpacity="0.1" />
        </LinearGradient>
      </Defs>
      <Rect width="390" height="400" fill={`url(#${id}wall)`} />
      <G transform="translate(256 -70) skewX(-26) rotate(4)" fill={`url(#${id}light)`}>
        {columns.map((x) => rows.map((y) => <Rect key={`${x} ${y}`} x={x} y={y} width="92" height="104" rx="3" />))}
      </G>
    </Svg>
  )
}

const styles = StyleSheet.create({ wall: { position: 'absolute', top: 0, left: 0, right: 0 } })
