/*
 * Draws a count as a small round pill. It picks a colour set and a text style by key and hands
 * them to `Pill`, which does the drawing; only height, least width and corners are set here. The
 * colours are token names, so one table serves whichever theme is resolved.
 */
import { KuvoV1Light, type MorvaTokens, stylesByTheme } from '@kuvo/ui-theme'
import type { ComponentProps } from 'react'
import type { View } from 'react-native'
import { type ThemeProps, useTokens } from '../foundations/useTokens'
import { Pill, type PillColors } from './Pill'

/**
 * Border and background name the same token, so the border that `Pill` draws melts into the fill.
 */
const colors = {
  white: {
    background: 'ColorBackgroundBaseDefault',
    border: 'ColorBackgroundBaseDefault',
    text: 'ColorTextBaseStrong',
    icon: 'ColorIconBaseStrong',
  },
  primary: {
    background: 'ColorBackgroundPrimaryDefault',
    border: 'ColorBackgroundPrimaryDefault',
    text: 'ColorTextInvertDefault',
    icon: 'ColorIconInvertDefault',
  },
  neutral_strong: {
    background: 'ColorBackgroundBaseStronger',
    border: 'ColorBackgroundBaseStronger',
    text: 'ColorTextBaseStrong',
    icon: 'ColorIconBaseStrong',
  },
} satisfies Record<string, PillColors>

const lifted = { marginTop: -1 }

const typography = {
  xs: { variant: 'CaptionSmStrong', style: lifted },
  sm: { variant: 'BodySmStrong', style: lifted },
} as const

interface BadgeProps extends ComponentProps<typeof View>, ThemeProps {
  colorScheme?: keyof typeof colors
  size?: keyof typeof typography
  /** The only one there is. */
  variant?: 'filled'
}

/** A counter, or a dot when it has nothing to say. */
export function Badge({ colorScheme = 'primary', size = 'xs', variant: _variant, theme, style, ...rest }: BadgeProps) {
  const tokens = useTokens(theme, KuvoV1Light)
  const styles = stylesOf(tokens)
  return (
    <Pill
      tokens={tokens}
      colors={colors[colorScheme]}
      typography={typography[size]}
      {...rest}
      style={[styles.base, styles[size], style]}
    />
  )
}

/**
 * The least width equals the height: an empty badge is a circle, and a long count stretches it
 * into a capsule.
 */
const stylesOf = stylesByTheme((tokens: MorvaTokens) => ({
  base: {
    justifyContent: 'center',
    borderRadius: tokens.BorderRadiusRoundFull,
  },
  xs: { height: tokens.Size16, minWidth: tokens.Size16 },
  sm: { height: tokens.Size24, minWidth: tokens.Size24 },
}))
