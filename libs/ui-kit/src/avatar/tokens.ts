import type { UiKitTheme } from '@kuvo/ui-theme'

export const AvatarSizes = ['md', 'sm', 'xs'] as const
export type AvatarSize = (typeof AvatarSizes)[number]

export const AvatarColors = ['primary', 'info', 'success', 'warning', 'danger', 'neutral'] as const
export type AvatarColor = (typeof AvatarColors)[number]

export const AvatarSizeToPx = ({ size }: UiKitTheme) => ({ md: size[48], sm: size[40], xs: size[32] })

export const AvatarSizeToBorderRadius = ({ borderRadius }: UiKitTheme) => ({
  md: borderRadius.xl,
  sm: borderRadius.xl,
  xs: borderRadius.lg,
})

export const AvatarSizeToIconSize = ({ size }: UiKitTheme) => ({ md: size[24], sm: size[24], xs: size[24] })

export const AvatarSizeToFontSize = ({ fontSize }: UiKitTheme) => ({
  md: fontSize.titleSubsection.size,
  sm: fontSize.titleSubsection.size,
  xs: fontSize.bodyLarge.size,
})

export const AvatarColorToBackground = ({ colors }: UiKitTheme) => ({
  primary: colors.kuvo[100],
  info: colors.aqua[100],
  success: colors.green[100],
  warning: colors.yellow[100],
  danger: colors.red[100],
  neutral: colors.neutral[50],
})

export const AvatarColorToBorder = ({ colors }: UiKitTheme) => ({
  primary: colors.kuvo[200],
  info: colors.aqua[200],
  success: colors.green[200],
  warning: colors.yellow[200],
  danger: colors.red[200],
  neutral: colors.neutral[200],
})

export const AvatarColorToForeground = ({ colors }: UiKitTheme) => ({
  primary: colors.kuvo[700],
  info: colors.aqua[700],
  success: colors.green[700],
  warning: colors.yellow[700],
  danger: colors.red[700],
  neutral: colors.neutral[700],
})
