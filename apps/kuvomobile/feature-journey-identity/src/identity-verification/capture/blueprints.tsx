import { colors } from '@kuvo/ui-theme'
import { Circle, Ellipse, G, Path, Rect, Svg } from 'react-native-svg'

export interface BlueprintProps {
  height: number
}

const WIDTH = 319
const HEIGHT = 506
const CORNERS =
  'M2 60V26A24 24 0 0 1 26 2H60M446 2H480A24 24 0 0 1 504 26V60M504 259V293A24 24 0 0 1 480 317H446M60 317H26A24 24 0 0 1 2 293V259'

type Line = [x: number, y: number, width: number, height: number]
interface Marks {
  fields: Line[]
  seal?: [x: number, y: number]
}

/** Where the card belongs and how it lies, so faint that the card itself takes its place. */
const card = ({ fields, seal }: Marks) =>
  function CardBlueprint({ height }: BlueprintProps) {
    return (
      <Svg viewBox={`0 0 ${WIDTH} ${HEIGHT}`} width={(height * WIDTH) / HEIGHT} height={height} fill="none">
        <G transform={`translate(${WIDTH}) rotate(90)`}>
          <Path d={CORNERS} stroke={colors.neutral[50]} strokeWidth="4" strokeLinecap="round" />
          <G fill={colors.neutral[50]} opacity={0.2}>
            {fields.map(([x, y, width, height]) => (
              <Rect key={`${x} ${y}`} x={x} y={y} width={width} height={height} rx={Math.min(10, height / 2)} />
            ))}
            {seal && <Circle cx={seal[0]} cy={seal[1]} r="24" />}
          </G>
        </G>
      </Svg>
    )
  }

export const FrontOfNewCard = card({
  fields: [
    [32, 88, 128, 160],
    [190, 104, 112, 20],
    [190, 140, 96, 20],
    [190, 180, 124, 20],
    [190, 216, 88, 20],
  ],
  seal: [436, 232],
})

export const FrontOfOldCard = card({
  fields: [
    [346, 88, 128, 160],
    [32, 104, 168, 20],
    [32, 140, 232, 20],
    [32, 180, 200, 20],
    [32, 216, 120, 20],
  ],
})

export const BackOfNewCard = card({
  fields: [
    [362, 48, 112, 112],
    [32, 56, 144, 20],
    [32, 92, 216, 20],
    [32, 128, 96, 20],
    [32, 196, 442, 20],
    [32, 228, 442, 20],
    [32, 260, 442, 20],
  ],
})

export const BackOfOldCard = card({
  fields: [
    [32, 48, 104, 136],
    [168, 56, 184, 20],
    [168, 92, 240, 20],
    [168, 128, 136, 20],
    [32, 216, 442, 64],
  ],
})

export function FaceBlueprint({ height }: BlueprintProps) {
  return (
    <Svg viewBox={`0 0 ${WIDTH} ${HEIGHT}`} width={(height * WIDTH) / HEIGHT} height={height} fill="none">
      <Path d="M24 506a136 112 0 0 1 271 0Z" fill={colors.neutral[50]} opacity={0.2} />
      <Ellipse cx="159.5" cy="212" rx="126" ry="168" stroke={colors.neutral[50]} strokeWidth="4" />
    </Svg>
  )
}
