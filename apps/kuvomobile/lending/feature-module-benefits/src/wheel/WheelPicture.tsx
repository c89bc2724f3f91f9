/*
 * Draws the wheel from three parts on one grid of 200 by 200, centred on 100, 100. `WheelPicture`
 * stacks them in a single drawing, where the order matters because later shapes cover earlier
 * ones. Each part can also stand in a `WheelLayer` of its own, which lets the wedges turn between
 * a still rim and a still hub.
 */
import { colors } from '@kuvo/ui-theme'
import { type ReactNode, useId } from 'react'
import { Circle, Defs, LinearGradient, Path, Stop, Svg } from 'react-native-svg'

interface WheelPictureProps {
  size: number
  /** A wheel that is still to be earned. */
  isFaded?: boolean
}

/** The whole wheel, at rest with the sun on top. */
export const WheelPicture = (props: WheelPictureProps) => (
  <WheelLayer size={props.size}>
    <Rim isFaded={props.isFaded} />
    <Wedges isFaded={props.isFaded} />
    <Hub isFaded={props.isFaded} />
  </WheelLayer>
)

export const WheelLayer = ({ size, children }: { size: number; children: ReactNode }) => (
  <Svg aria-hidden width={size} height={size} viewBox="0 0 200 200" fill="none">
    {children}
  </Svg>
)

interface PartProps {
  isFaded?: boolean
}

export const Rim = ({ isFaded }: PartProps) => (
  <>
    <Circle cx="100" cy="100" r="96" fill={colors.kuvo[isFaded ? 300 : 900]} />
    <Path d="M100 4a96 96 0 0 1 0 192Z" fill={colors.kuvo[isFaded ? 200 : 800]} />
  </>
)

/**
 * A tenth of a circle of radius 84, centred on the vertical. Half of it is 18 degrees: 84 * sin
 * 18° is about 26, hence 74 and 126, and 100 - 84 * cos 18° is about 20.1.
 */
const wedge = 'M100 100L74 20.1A84 84 0 0 1 126 20.1Z'
/**
 * The sun's colour comes first, in `faded` too; the rest are shared by the other wedges.
 */
const bright = [colors.orange[400], colors.system[50], colors.kuvo[700], colors.kuvo[200]]
const faded = [colors.orange[200], colors.system[50], colors.kuvo[300], colors.kuvo[100]]

/** What turns. One wedge is the sun's; the others say nothing about prizes. */
export function Wedges({ isFaded }: PartProps) {
  // Nine wedges take three colours in turn: 1, 4 and 7 get the same one, and no neighbours match.
  const [sun, ...others] = isFaded ? faded : bright
  return Array.from({ length: 10 }, (_, index) => (
    <Path
      key={index}
      d={wedge}
      transform={`rotate(${36 * index} 100 100)`}
      fill={index === 0 ? sun : others[(index - 1) % others.length]}
    />
  ))
}

export function Hub({ isFaded }: PartProps) {
  // Keeps the gradient's id apart from those of other wheels on the page.
  const id = useId()
  return (
    <>
      <Defs>
        <LinearGradient id={`${id}sun`} x1="1" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor={colors.yellow[300]} />
          <Stop offset="1" stopColor={colors.orange[500]} />
        </LinearGradient>
      </Defs>
      <Path d="M100 15.5a84.5 84.5 0 0 0 0 169Z" fill={colors.kuvo[900]} opacity="0.07" />
      <Circle cx="100" cy="100" r="25" fill={colors.system[50]} />
      <Circle cx="100" cy="100" r="18.2" fill={isFaded ? colors.orange[300] : `url(#${id}sun)`} />
    </>
  )
}
