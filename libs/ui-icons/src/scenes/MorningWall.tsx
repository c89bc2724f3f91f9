import { surface } from '@kuvo/ui-theme'
import { useId } from 'react'
import { StyleSheet } from 'react-native'
import { Defs, LinearGradient, Rect, Stop, Svg } from 'react-native-svg'
import { WindowLight } from '../drawing/WindowLight'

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
      </Defs>
      <Rect width="390" height="400" fill={`url(#${id}wall)`} />
      <WindowLight />
    </Svg>
  )
}

const styles = StyleSheet.create({ wall: { position: 'absolute', top: 0, left: 0, right: 0 } })
