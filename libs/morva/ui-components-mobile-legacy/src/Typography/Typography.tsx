/*
 * Draws text in a named variant and colour, both resolved through the current theme's tokens. The
 * caller's style comes last and wins over both. Of the variants, `HeadlineLgStrong` alone is
 * announced as a heading, unless the caller gives another role.
 */
import { BaseText } from '@kuvo/ui-primitives'
import { fontWeight, type MorvaTokens, stylesByTheme, typographyVariantNames } from '@kuvo/ui-theme'
import type { ComponentProps } from 'react'
import { StyleSheet, type TextStyle } from 'react-native'
import { type ThemeProps, useTokens } from '../foundations/useTokens'
import type { TypographyColor, TypographyVariant } from './vocabulary'

export interface TypographyProps extends ComponentProps<typeof BaseText>, ThemeProps {
  variant?: TypographyVariant
  color?: TypographyColor
}

export function Typography({
  variant = 'BodySmDefault',
  color = 'ColorTextBaseStrong',
  theme,
  style,
  ...rest
}: TypographyProps) {
  const tokens = useTokens(theme)
  return (
    <BaseText
      role={variant === 'HeadlineLgStrong' ? 'heading' : undefined}
      {...rest}
      style={[fontsOf(tokens)[variant], { color: tokens[color] }, style]}
    />
  )
}

/** Words in bold inside a `Typography`; all but the weight is the surrounding text's. */
export function Bold(props: ComponentProps<typeof BaseText>) {
  // The bold weight comes first, so a caller's style can still change it.
  return <BaseText {...props} style={[styles.bold, props.style]} />
}

/**
 * Builds a table of all variants for a theme, from token names put together out of the variant's:
 * `BodySmDefault` takes its size from `FontBodySmDefaultFontSize`.
 */
const fontsOf = stylesByTheme((tokens: MorvaTokens) => {
  const fonts = typographyVariantNames.map((variant): [TypographyVariant, TextStyle] => [
    variant,
    {
      fontFamily: tokens[`Font${variant}FontFamily`],
      fontSize: tokens[`Font${variant}FontSize`],
      fontWeight: tokens[`Font${variant}FontWeight`],
      lineHeight: tokens[`Font${variant}LineHeight`],
      letterSpacing: tokens[`Font${variant}LetterSpacing`],
      textDecorationLine: tokens[`Font${variant}TextDecorationLine`],
    },
  ])
  // `Object.fromEntries` forgets which keys it was given; the cast restores them.
  return Object.fromEntries(fonts) as Record<TypographyVariant, TextStyle>
})

const styles = StyleSheet.create({ bold: { fontWeight: fontWeight.semiBold } })
