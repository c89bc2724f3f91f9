import { type MorvaTokens, palette, stylesByTheme } from '@kuvo/ui-theme'
import { getInitials } from '@kuvo/util-text-format'
import type { ComponentProps } from 'react'
import { View } from 'react-native'
import { type Rounded, roundedStyle } from '../foundations/radii'
import { type ThemeProps, useTokens } from '../foundations/useTokens'
import { Icon } from '../Icon/Icon'
import { Image, type ImageProps } from '../Image/Image'
import { Typography } from '../Typography/Typography'
import {
  type AvatarColorScheme,
  type AvatarSize,
  iconColorMapper,
  iconSizeMapper,
  textColorMapper,
  typographyVarientMapper,
} from './vocabulary'

export interface AvatarProps extends ComponentProps<typeof View>, ThemeProps {
  /** The picture wins over the icon, the icon over the name. */
  source?: ImageProps['source']
  icon?: string
  /** Drawn as initials. */
  name?: string
  size?: AvatarSize | number
  rounded?: Rounded
  variant?: 'filled' | 'subtle'
  colorScheme?: AvatarColorScheme
}

export function Avatar({
  source,
  icon,
  name,
  size = 'md',
  rounded,
  variant = 'subtle',
  colorScheme = 'neutral',
  theme,
  style,
  ...rest
}: AvatarProps) {
  const tokens = useTokens(theme)
  const styles = stylesOf(tokens)
  const tone = colorScheme === 'subtle' ? 'neutral' : colorScheme
  return (
    <View
      {...rest}
      style={[
        styles.base,
        roundedStyle(tokens, rounded),
        typeof size === 'number' ? { width: size, height: size } : styles[size],
        variant === 'filled' ? filledFrames(tokens)[tone] : subtleFrames(tokens)[tone],
        style,
      ]}
    >
      {source ? (
        <AvatarImage source={source} theme={theme} />
      ) : icon ? (
        <Icon name={icon} size={iconSizeMapper(size)} color={iconColorMapper[variant][tone]} theme={theme} />
      ) : (
        <Typography variant={typographyVarientMapper(size)} color={textColorMapper[variant][tone]} theme={theme}>
          {getNameInitials(name)}
        </Typography>
      )}
    </View>
  )
}

export const getNameInitials = getInitials

/** A picture that fills its avatar. */
export function AvatarImage({ style, ...rest }: ImageProps) {
  return <Image {...rest} style={[{ width: '100%', height: '100%' }, style]} />
}

const stylesOf = stylesByTheme((tokens: MorvaTokens) => ({
  base: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: tokens.BorderRadiusRoundFull,
  },
  xs: { width: tokens.Size32, height: tokens.Size32 },
  sm: { width: tokens.Size40, height: tokens.Size40 },
  md: { width: tokens.Size48, height: tokens.Size48 },
  lg: { width: tokens.Size64, height: tokens.Size64 },
  xl: { width: tokens.Size80, height: tokens.Size80 },
}))

const frame = (backgroundColor: string, borderColor = backgroundColor) => ({ backgroundColor, borderColor })

const filledFrames = stylesByTheme((tokens: MorvaTokens) => ({
  neutral: frame(tokens.ColorBackgroundBaseStronger),
  new: frame(tokens.ColorBackgroundNewDefault),
  primary: frame(tokens.ColorBackgroundPrimaryDefault),
  success: frame(tokens.ColorBackgroundSuccessDefault),
  info: frame(tokens.ColorBorderInfoDefault),
  warning: frame(tokens.ColorBackgroundWarningDefault),
  danger: frame(tokens.ColorBackgroundDangerDefault),
  white: frame(tokens.ColorBackgroundBaseDefault),
}))

const subtleFrames = stylesByTheme((tokens: MorvaTokens) => ({
  neutral: frame(tokens.ColorBackgroundBaseDefault, tokens.ColorBorderBaseWeak),
  new: frame(tokens.ColorBackgroundNewWeak, palette.accent[200]),
  primary: frame(tokens.ColorBackgroundPrimaryWeak, palette.brand[200]),
  success: frame(tokens.ColorBackgroundSuccessWeak, palette.green[200]),
  info: frame(tokens.ColorBackgroundInfoWeak, palette.aqua[200]),
  warning: frame(tokens.ColorBackgroundWarningWeak, palette.amber[200]),
  danger: frame(tokens.ColorBackgroundDangerWeak, palette.red[200]),
  white: frame(tokens.ColorBackgroundBaseDefault),
}))
