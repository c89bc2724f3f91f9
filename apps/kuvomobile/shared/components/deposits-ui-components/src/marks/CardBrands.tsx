/*
 * Draws the Mastercard mark in two sizes from a width, a height and a radius, as two circles and
 * the lens where they overlap.
 */
import { Circle, Path, Svg } from 'react-native-svg'

interface CirclesProps {
  width: number
  height: number
  radius: number
}

function Circles({ width, height, radius }: CirclesProps) {
  const middle = { x: width / 2, y: height / 2 }
  // For 24 by 16 and a radius of 7.5 this is 7.5 - (12 - 7.5) = 3.
  const halfOverlap = radius - (middle.x - radius)
  // Pythagoras gives half the lens's height: √(7.5² - 4.5²) = 6.
  const tip = Math.sqrt(radius ** 2 - (radius - halfOverlap) ** 2)
  // Two arcs, down from (12, 2) to (12, 14) and back up.
  const overlap = `M${middle.x} ${middle.y - tip}a${radius} ${radius} 0 0 1 0 ${2 * tip}a${radius} ${radius} 0 0 1 0 ${-2 * tip}`
  return (
    <Svg width={width} height={height} viewBox={`0 0 ${width} ${height}`} accessibilityLabel="Mastercard">
      <Circle cx={radius} cy={middle.y} r={radius} fill="#EB001B" />
      <Circle cx={width - radius} cy={middle.y} r={radius} fill="#F79E1B" />
      <Path d={overlap} fill="#FF5F00" />
    </Svg>
  )
}

export const CardBrands = {
  Mastercard: () => <Circles width={24} height={16} radius={7.5} />,
  MastercardBig: () => <Circles width={68} height={42} radius={21} />,
}
