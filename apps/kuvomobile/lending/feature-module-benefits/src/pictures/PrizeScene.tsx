import { colors } from '@kuvo/ui-theme'
import { type ComponentType, useId } from 'react'
import { Circle, Defs, G, LinearGradient, Path, Rect, Stop, Svg } from 'react-native-svg'
import { BenefitDefinitionType } from '../vocabulary/benefitEnums'

interface PrizeSceneProps {
  /** As the server names it; what has no drawing of its own gets the discount's. */
  type: string
  width: number
}

/** A prize in the morning light: a line that grows, a price that falls, a share of it. */
export function PrizeScene({ type, width }: PrizeSceneProps) {
  const id = useId()
  const Subject = subjects[type] ?? Label
  return (
    <Svg aria-hidden width={width} height={(width * 200) / 240} viewBox="0 0 240 200" fill="none">
      <Defs>
        <LinearGradient id={`${id}sky`} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor={colors.kuvo[200]} />
          <Stop offset="1" stopColor={colors.orange[100]} />
        </LinearGradient>
        <LinearGradient id={`${id}sun`} x1="1" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor={colors.yellow[300]} />
          <Stop offset="1" stopColor={colors.orange[500]} />
        </LinearGradient>
      </Defs>
      <Path d="M40 168V88a80 80 0 0 1 160 0v80Z" fill={`url(#${id}sky)`} />
      <Circle cx="148" cy="68" r="36" fill={`url(#${id}sun)`} />
      <Subject />
      <Path d="M16 168H224" stroke={colors.neutral[900]} strokeWidth="4" strokeLinecap="round" />
    </Svg>
  )
}

const steps = [
  [64, 128],
  [104, 104],
  [144, 72],
] as const

const Steps = () =>
  steps.map(([x, y]) => (
    <G key={x}>
      <Rect x={x} y={y} width="32" height={168 - y} fill={colors.kuvo[700]} />
      <Rect x={x} y={y} width="12" height={168 - y} fill={colors.kuvo[900]} />
    </G>
  ))

const Label = () => (
  <>
    <Path d="M120 56L168 96V160a8 8 0 0 1-8 8H80a8 8 0 0 1-8-8V96Z" fill={colors.kuvo[700]} />
    <Path d="M120 56V168H80a8 8 0 0 1-8-8V96Z" fill={colors.kuvo[900]} />
    <Circle cx="120" cy="88" r="9" fill={colors.system[50]} />
    <Rect x="92" y="120" width="56" height="10" rx="5" fill={colors.kuvo[200]} />
    <Rect x="92" y="138" width="36" height="10" rx="5" fill={colors.kuvo[200]} />
  </>
)

const Share = () => (
  <>
    <Path d="M68 168L152 64H176L92 168Z" fill={colors.kuvo[700]} />
    <Circle cx="88" cy="88" r="24" fill={colors.kuvo[900]} />
    <Path d="M88 64a24 24 0 0 1 0 48Z" fill={colors.kuvo[700]} />
    <Circle cx="88" cy="88" r="9" fill={colors.system[50]} />
    <Circle cx="160" cy="144" r="24" fill={colors.kuvo[900]} />
    <Path d="M160 120a24 24 0 0 1 0 48Z" fill={colors.kuvo[700]} />
    <Circle cx="160" cy="144" r="9" fill={colors.system[50]} />
  </>
)

const subjects: Record<string, ComponentType> = {
  [BenefitDefinitionType.CREDIT_LINE_INCREASE]: Steps,
  [BenefitDefinitionType.KEEP_CREDIT_LINE]: Steps,
  [BenefitDefinitionType.PERCENTAGE_DISCOUNT]: Share,
  [BenefitDefinitionType.DYNAMIC_DISCOUNT]: Share,
}
