/*
 * Draws a view with optional corners, fill and padding, taken from the theme where they are
 * colours or radii. Whatever is left out adds no style, and the caller's style comes last.
 */
import type { MorvaTokens } from '@kuvo/ui-theme'
import type { ComponentProps } from 'react'
import { View } from 'react-native'
import { type Rounded, roundedStyle } from '../foundations/radii'
import { type ThemeProps, useTokens } from '../foundations/useTokens'

/**
 * The keys become `FillScheme`, so a scheme added here is at once accepted by `Box` and by
 * components that pass their props on to it.
 */
const fills = {
  neutral: 'ColorBackgroundBaseStrong',
  neutral_strong: 'ColorBackgroundBaseStronger',
  primary: 'ColorBackgroundPrimaryDefault',
  subtle: 'ColorBackgroundPrimaryWeaker',
  white: 'ColorBackgroundBaseDefault',
  warning: 'ColorBackgroundWarningDefault',
  danger: 'ColorBackgroundDangerDefault',
} as const satisfies Record<string, keyof MorvaTokens>

export type FillScheme = keyof typeof fills

/**
 * Without a scheme there is no fill, and what lies behind shows through.
 */
export const fillStyle = (tokens: MorvaTokens, scheme?: FillScheme) =>
  scheme && { backgroundColor: tokens[fills[scheme]] }

export interface BoxProps extends ComponentProps<typeof View>, ThemeProps {
  rounded?: Rounded
  colorScheme?: FillScheme
  /** Room inside the box, in pixels. */
  spacing?: number
}

export function Box({ rounded, colorScheme, spacing, theme, style, ...rest }: BoxProps) {
  const tokens = useTokens(theme)
  return (
    <View
      {...rest}
      style={[roundedStyle(tokens, rounded), fillStyle(tokens, colorScheme), { padding: spacing }, style]}
    />
  )
}
