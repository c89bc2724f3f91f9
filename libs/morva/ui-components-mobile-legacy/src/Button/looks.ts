import type { ColorToken } from '../foundations/tokens'
import type { IconColor } from '../Icon/vocabulary'
import type { TypographyColor } from '../Typography/vocabulary'

export interface ButtonLook {
  fill?: ColorToken
  pressed?: ColorToken
  border?: ColorToken
  text: TypographyColor
  icon: IconColor
}

const blue = { text: 'ColorTextPrimaryDefault', icon: 'ColorIconPrimaryDefault' } as const
const ink = { text: 'ColorTextBaseStrong', icon: 'ColorIconBaseStrong' } as const
const white = { text: 'ColorTextInvertDefault', icon: 'ColorIconInvertDefault' } as const
const alarm = { text: 'ColorTextDangerDefault', icon: 'ColorIconDangerDefault' } as const

const schemes = ['primary', 'neutral', 'neutral_strong', 'subtle', 'white', 'warning', 'danger'] as const
export type ButtonScheme = (typeof schemes)[number]

type Looks = Record<ButtonScheme, ButtonLook>

const filled: Looks = {
  primary: { fill: 'ColorBackgroundPrimaryDefault', pressed: 'ColorBackgroundPrimaryStrongest', ...white },
  neutral: { fill: 'ColorBackgroundBaseStrong', pressed: 'ColorBackgroundBaseStronger', ...ink },
  neutral_strong: { fill: 'ColorBackgroundBaseStronger', pressed: 'ColorBackgroundBaseStrongest', ...ink },
  subtle: { fill: 'ColorBackgroundPrimaryWeaker', pressed: 'ColorBackgroundPrimaryWeak', ...blue },
  white: { fill: 'ColorBackgroundBaseDefault', pressed: 'ColorBackgroundPrimaryWeak', ...blue },
  warning: { fill: 'ColorBackgroundWarningDefault', pressed: 'ColorBackgroundWarningWeak', ...ink },
  danger: { fill: 'ColorBackgroundDangerDefault', pressed: 'ColorTextDangerStrong', ...white },
}

const ghost: Looks = {
  primary: { pressed: 'ColorBackgroundPrimaryWeaker', ...blue },
  neutral: { pressed: 'ColorBackgroundBaseStrong', ...ink },
  neutral_strong: { pressed: 'ColorBackgroundBaseStronger', ...ink },
  subtle: { pressed: 'ColorBackgroundBaseStrong', text: 'ColorTextBaseWeak', icon: 'ColorIconBaseWeak' },
  white: { pressed: 'ColorBackgroundPrimaryStrong', ...white },
  warning: { pressed: 'ColorBackgroundWarningWeak', text: 'ColorTextWarningDefault', icon: 'ColorIconWarningDefault' },
  danger: { pressed: 'ColorBackgroundDangerWeak', ...alarm },
}

const outline: Looks = {
  primary: { ...ghost.primary, border: 'ColorBorderPrimaryDefault' },
  neutral: { ...ghost.neutral, border: 'ColorBorderBaseDefault' },
  neutral_strong: { ...ghost.neutral_strong, border: 'ColorBorderBaseStrong' },
  subtle: { ...ghost.subtle, border: 'ColorBorderBaseDefault' },
  white: { ...ghost.white, border: 'ColorTextInvertDefault' },
  warning: { ...ghost.warning, border: 'ColorBorderWarningDefault' },
  danger: { ...ghost.danger, border: 'ColorBorderDangerDefault' },
}

const subtle: Looks = {
  ...filled,
  primary: filled.subtle,
  warning: { ...ghost.warning, fill: 'ColorBackgroundWarningWeak', pressed: 'ColorBackgroundWarningDefault' },
  danger: { fill: 'ColorBackgroundDangerWeak', pressed: 'ColorBackgroundDangerWeak', ...alarm },
}

const unstyled = Object.fromEntries(schemes.map((scheme) => [scheme, blue])) as Looks

export const looks = { filled, subtle, ghost, outline, unstyled }
export type ButtonVariant = keyof typeof looks
