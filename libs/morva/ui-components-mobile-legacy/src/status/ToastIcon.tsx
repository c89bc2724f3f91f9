/*
 * Draws the closing cross of a toast in the colours of the toast's scheme. The scheme is not a
 * prop: it is read from `ToastContext`, and a cell with no provider above it counts as 'neutral'.
 * Two lookups then turn it into the colour of the dividing line and the colour of the cross.
 */
import type { MorvaTokens } from '@kuvo/ui-theme'
import { type ComponentProps, createContext, useContext } from 'react'
import { View } from 'react-native'
import { type ThemeProps, useTokens } from '../foundations/useTokens'
import { Icon } from '../Icon/Icon'
import type { IconColor } from '../Icon/vocabulary'
import type { ColorScheme } from './Alert'

/** What a toast tells its parts. */
export const ToastContext = createContext<{ colorScheme: ColorScheme }>({ colorScheme: 'neutral' })

/**
 * Returns the colour itself, read from the tokens, because it goes straight into a style.
 */
export const getBorderTheme = (tokens: MorvaTokens, colorScheme: ColorScheme) =>
  ({
    neutral: tokens.ColorBorderBaseStrong,
    info: tokens.ColorBorderInfoDefault,
    success: tokens.ColorBorderSuccessDefault,
    warning: tokens.ColorBorderWarningDefault,
    danger: tokens.ColorBorderDangerDefault,
  })[colorScheme]

/**
 * Returns a token's name and needs no tokens, since `Icon` takes the name together with `theme`.
 */
export const getIconTheme = (colorScheme: ColorScheme): IconColor =>
  (
    ({
      neutral: 'ColorIconInvertDefault',
      info: 'ColorIconInfoDefault',
      success: 'ColorIconSuccessDefault',
      warning: 'ColorIconWarningDefault',
      danger: 'ColorIconDangerDefault',
    }) as const
  )[colorScheme]

interface ToastIconProps extends ComponentProps<typeof View>, ThemeProps {}

/** The cell with the cross at a toast's end. */
export function ToastIcon({ theme, style, ...rest }: ToastIconProps) {
  const { colorScheme } = useContext(ToastContext)
  const borderLeftColor = getBorderTheme(useTokens(theme), colorScheme)
  return (
    <View {...rest} style={[{ padding: 8, borderLeftWidth: 1, borderLeftColor }, style]}>
      <Icon name="close" size="sm" color={getIconTheme(colorScheme)} theme={theme} />
    </View>
  )
}
