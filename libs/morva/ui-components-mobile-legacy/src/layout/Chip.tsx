/*
 * Draws a small pressable label whose colours come from a table by variant and scheme. The table
 * holds token names; the theme turns them into the fill, the pressed colour and the border, while
 * `TextOr` resolves the text colour by itself. Both get the same `theme`, so frame and label agree
 * outside of a provider too.
 */
import { ButtonSurface, type ButtonSurfaceProps } from '@kuvo/ui-primitives'
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { type Rounded, roundedStyle } from '../foundations/radii'
import type { ColorToken } from '../foundations/tokens'
import { type ThemeProps, useTokens } from '../foundations/useTokens'
import { TextOr } from '../Typography/TextOr'
import type { TypographyColor } from '../Typography/vocabulary'

interface ChipLook {
  /**
   * Missing in the outline looks, whose surface is then given no fill.
   */
  fill?: ColorToken
  pressed: ColorToken
  border: ColorToken
  text: TypographyColor
}

/**
 * A filled chip has a border in its own fill colour, so it takes the same room as an outlined one
 * without showing a line.
 */
const looks = {
  filled: {
    neutral_strong: {
      fill: 'ColorBackgroundBaseStrong',
      pressed: 'ColorBackgroundBaseStronger',
      border: 'ColorBackgroundBaseStrong',
      text: 'ColorTextBaseDefault',
    },
    primary: {
      fill: 'ColorBackgroundPrimaryDefault',
      pressed: 'ColorBackgroundPrimaryStrongest',
      border: 'ColorBackgroundPrimaryDefault',
      text: 'ColorTextInvertDefault',
    },
  },
  subtle: {
    neutral_strong: {
      fill: 'ColorBackgroundBaseDefault',
      pressed: 'ColorBackgroundBaseStrong',
      border: 'ColorBorderBaseWeak',
      text: 'ColorTextBaseDefault',
    },
    primary: {
      fill: 'ColorBackgroundPrimaryWeak',
      pressed: 'ColorBackgroundPrimaryWeaker',
      border: 'ColorBackgroundPrimaryWeak',
      text: 'ColorTextPrimaryStrong',
    },
  },
  outline: {
    neutral_strong: {
      pressed: 'ColorBackgroundBaseStrong',
      border: 'ColorBorderBaseDefault',
      text: 'ColorTextBaseDefault',
    },
    primary: {
      pressed: 'ColorBackgroundPrimaryWeaker',
      border: 'ColorBorderPrimaryDefault',
      text: 'ColorTextPrimaryDefault',
    },
  },
} satisfies Record<string, Record<string, ChipLook>>

/**
 * The surface's own colour props are left out, as the look decides them; the remaining props are
 * passed on.
 */
interface ChipProps extends Omit<ButtonSurfaceProps, 'children' | 'label' | 'fill' | 'underlayColor'>, ThemeProps {
  variant?: keyof typeof looks
  /**
   * Taken from `filled` on behalf of all variants, so a new scheme has to be added to each of them
   * or the lookup in `Chip` fails to type-check.
   */
  colorScheme?: keyof (typeof looks)['filled']
  rounded?: Rounded
  children?: ReactNode
}

export function Chip({
  variant = 'filled',
  colorScheme = 'neutral_strong',
  rounded = 12,
  theme,
  style,
  children,
  ...rest
}: ChipProps) {
  const tokens = useTokens(theme)
  // The annotation makes `fill` readable for the outline looks, which do not have one.
  const { fill, pressed, border, text }: ChipLook = looks[variant][colorScheme]
  return (
    <ButtonSurface
      {...rest}
      fill={fill && tokens[fill]}
      underlayColor={tokens[pressed]}
      style={[styles.chip, roundedStyle(tokens, rounded), { borderColor: tokens[border] }, style]}
    >
      <TextOr variant="BodySmDefault" color={text} theme={theme}>
        {children}
      </TextOr>
    </ButtonSurface>
  )
}

/**
 * A minimum and not a fixed height, so a taller label can stretch the chip.
 */
const styles = StyleSheet.create({ chip: { minHeight: 32, paddingHorizontal: 12, borderWidth: 1 } })
