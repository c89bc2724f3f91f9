import { useId } from 'react'
import { Defs, G, LinearGradient, Rect, Stop } from 'react-native-svg'

const columns = [0, 102]
const rows = [0, 114, 228]

/** What the morning leaves of a window on the wall, at the upper right of 390 units. */
export function WindowLight() {
  const id = useId()
  return (
    <>
      <Defs>
        <LinearGradient id={id} gradientUnits="userSpaceOnUse" x1="0" y1="0" x2="0" y2="332">
          <Stop offset="0" stopColor="#FFFFFF" stopOpacity="0.95" />
          <Stop offset="1" stopColor="#FFFFFF" stopOpacity="0.1" />
        </LinearGradient>
      </Defs>
      <G transform="translate(256 -70) skewX(-26) rotate(4)" fill={`url(#${id})`}>
        {columns.map((x) => rows.map((y) => <Rect key={`${x} ${y}`} x={x} y={y} width="92" height="104" rx="3" />))}
      </G>
    </>
  )
}
