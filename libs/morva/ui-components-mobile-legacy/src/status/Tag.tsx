/*
 * Draws a short label as a pill in one of seven colour schemes and two variants. `variant` picks a
 * table and `colorScheme` a row in it; the row goes to `Pill` with the text style for the size,
 * and `Pill` looks its token names up in the same tokens that shape the box here. The keys of
 * `subtle` define the schemes: `filled` is typed by them, so a scheme added to one table alone
 * doesn't compile.
 */
import { KuvoV1Light, type MorvaTokens, stylesByTheme } from '@kuvo/ui-theme'
import type { ComponentProps } from 'react'
import type { View } from 'react-native'
import { type ThemeProps, useTokens } from '../foundations/useTokens'
import { Pill, type PillColors } from './Pill'

/**
 * `brand` names no background and no border, so `Pill` leaves it unfilled with a transparent edge.
 */
const subtle = {
  neutral: {
    background: 'ColorBackgroundBaseStrong',
    border: 'ColorBorderBaseDefault',
    text: 'ColorTextBaseWeak',
    icon: 'ColorIconBaseWeak',
  },
  info: {
    background: 'ColorBackgroundInfoWeak',
    border: 'ColorBorderInfoDefault',
    text: 'ColorTextInfoDefault',
    icon: 'ColorIconInfoDefault',
  },
  success: {
    background: 'ColorBackgroundSuccessWeak',
    border: 'ColorBorderSuccessDefault',
    text: 'ColorTextSuccessDefault',
    icon: 'ColorIconSuccessDefault',
  },
  warning: {
    background: 'ColorBackgroundWarningWeak',
    border: 'ColorBorderWarningDefault',
    text: 'ColorTextWarningDefault',
    icon: 'ColorIconWarningDefault',
  },
  danger: {
    background: 'ColorBackgroundDangerWeak',
    border: 'ColorBorderDangerDefault',
    text: 'ColorTextDangerDefault',
    icon: 'ColorIconDangerDefault',
  },
  new: {
    background: 'ColorBackgroundNewWeak',
    border: 'ColorBorderNewDefault',
    text: 'ColorTextNewDefault',
    icon: 'ColorIconNewDefault',
  },
  brand: { text: 'ColorTextPrimaryDefault', icon: 'ColorIconPrimaryDefault' },
} satisfies Record<string, PillColors>

/**
 * Uses the background's token for the border too, so no edge shows, and the text's token for the
 * icon unless one is given. The `warning` row below thus gets 'ColorBackgroundWarningDefault'
 * twice and 'ColorTextBaseStrong' twice.
 */
const filledWith = (
  background: PillColors['background'],
  text: PillColors['text'],
  icon: PillColors['icon'] = text,
): PillColors => ({ background, border: background, text, icon })

/**
 * `info` and `brand` come out the same here, though they differ in `subtle`.
 */
const filled: Record<keyof typeof subtle, PillColors> = {
  neutral: filledWith('ColorBackgroundBaseStrong', 'ColorTextBaseWeak'),
  info: filledWith('ColorBackgroundPrimaryDefault', 'ColorTextInvertDefault'),
  success: filledWith('ColorBackgroundSuccessDefault', 'ColorTextInvertDefault'),
  warning: filledWith('ColorBackgroundWarningDefault', 'ColorTextBaseStrong'),
  danger: filledWith('ColorBackgroundDangerDefault', 'ColorTextInvertDefault'),
  // Ink, because white can't be read on the sun's colour.
  new: filledWith('ColorBackgroundNewDefault', 'ColorTextBaseStrong'),
  brand: filledWith('ColorBackgroundPrimaryDefault', 'ColorTextInvertDefault'),
}

const colors = { subtle, filled }

/**
 * `sm` and `md` share a text style, so they differ in height alone.
 */
const typography = {
  xs: { variant: 'CaptionXsStrong' },
  sm: { variant: 'TitleXsDefault' },
  md: { variant: 'TitleXsDefault' },
} as const

interface TagProps extends ComponentProps<typeof View>, ThemeProps {
  colorScheme?: keyof typeof subtle
  size?: keyof typeof typography
  variant?: keyof typeof colors
}

export function Tag({ colorScheme = 'neutral', size = 'sm', variant = 'subtle', theme, style, ...rest }: TagProps) {
  const tokens = useTokens(theme, KuvoV1Light)
  const styles = stylesOf(tokens)
  return (
    <Pill
      tokens={tokens}
      colors={colors[variant][colorScheme]}
      typography={typography[size]}
      {...rest}
      style={[styles.base, styles[size], style]}
    />
  )
}

/**
 * The size's style follows `base` in the list, so the narrower sides of `xs` replace those of
 * `base`. 'flex-start' keeps a tag as wide as its content where a column would stretch it.
 */
const stylesOf = stylesByTheme((tokens: MorvaTokens) => ({
  base: {
    alignSelf: 'flex-start',
    borderRadius: tokens.BorderRadiusRound4,
    paddingHorizontal: tokens.Spacing8,
  },
  xs: { height: tokens.Size16, paddingHorizontal: tokens.Spacing4 },
  sm: { height: tokens.Size24 },
  md: { height: tokens.Size32 },
}))
