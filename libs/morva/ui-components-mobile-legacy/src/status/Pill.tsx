/*
 * Turns token names into a coloured row around its children. Each child goes through `contentOf`,
 * which decides whether it gets the text colour, the icon colour or no change, while height and
 * corners are left to the caller's `style`.
 */
import { type MorvaTokens, stylesByTheme } from '@kuvo/ui-theme'
import { Children, type ComponentProps, cloneElement, isValidElement, type ReactNode } from 'react'
import { View } from 'react-native'
import type { ColorToken } from '../foundations/tokens'
import { Icon, type IconProps } from '../Icon/Icon'
import { Typography, type TypographyProps } from '../Typography/Typography'
import type { TypographyColor } from '../Typography/vocabulary'

export interface PillColors {
  background?: ColorToken
  /**
   * Left out, the border turns transparent but keeps its width of 1, so pills with and without a
   * border colour measure the same.
   */
  border?: ColorToken
  text: TypographyColor
  icon: NonNullable<IconProps['color']>
}

interface PillProps extends ComponentProps<typeof View> {
  tokens: MorvaTokens
  colors: PillColors
  typography: Pick<TypographyProps, 'variant' | 'style'>
}

/** The small frame of badges and tags: it colours a text or an icon and leaves any other child as it is. */
export function Pill({ tokens, colors, typography, style, children, ...rest }: PillProps) {
  return (
    <View
      {...rest}
      style={[
        stylesOf(tokens).pill,
        {
          backgroundColor: colors.background && tokens[colors.background],
          borderColor: colors.border ? tokens[colors.border] : 'transparent',
        },
        style,
      ]}
    >
      {Children.map(children, (child) => contentOf(child, colors, typography))}
    </View>
  )
}

function contentOf(child: ReactNode, { text, icon }: PillColors, typography: PillProps['typography']) {
  // Drops 0 and '' along with null and false. It has to come before the text case, which would
  // print a 0.
  if (!child) return null
  // The match is on the component itself: an `Icon` has its own colour replaced, but a wrapper
  // around one is left alone.
  if (isValidElement<IconProps>(child)) return child.type === Icon ? cloneElement(child, { color: icon }) : child
  return (
    <Typography numberOfLines={1} color={text} {...typography}>
      {child}
    </Typography>
  )
}

const stylesOf = stylesByTheme((tokens: MorvaTokens) => ({
  pill: { flexDirection: 'row', alignItems: 'center', gap: tokens.Spacing4, borderWidth: 1 },
}))
