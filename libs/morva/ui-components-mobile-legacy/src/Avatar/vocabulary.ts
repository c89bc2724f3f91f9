import type { IconColor, IconSize } from '../Icon/vocabulary'
import type { TypographyColor, TypographyVariant } from '../Typography/vocabulary'

export const AvatarSize = { XL: 'xl', LG: 'lg', MD: 'md', SM: 'sm', XS: 'xs' } as const
export type AvatarSize = (typeof AvatarSize)[keyof typeof AvatarSize]

export const AvatarColorScheme = {
  NEUTRAL: 'neutral',
  NEW: 'new',
  PRIMARY: 'primary',
  SUCCESS: 'success',
  INFO: 'info',
  WARNING: 'warning',
  DANGER: 'danger',
  WHITE: 'white',
  SUBTLE: 'subtle',
} as const
export type AvatarColorScheme = (typeof AvatarColorScheme)[keyof typeof AvatarColorScheme]
/** “subtle” is the quiet neutral avatar. */
export type AvatarTone = Exclude<AvatarColorScheme, 'subtle'>

const iconSizes = { xl: 'lg', lg: 'md', md: 'sm', sm: 'sm', xs: 'xs' } as const
const initialsVariants = {
  xl: 'BodyLgStrong',
  lg: 'BodyMdStrong',
  md: 'BodySmStrong',
  sm: 'BodySmStrong',
  xs: 'CaptionSmStrong',
} as const

export const iconSizeMapper = (size: AvatarSize | number): IconSize =>
  typeof size === 'number' ? 'sm' : iconSizes[size]

export const typographyVarientMapper = (size: AvatarSize | number): TypographyVariant =>
  typeof size === 'number' ? 'BodySmStrong' : initialsVariants[size]

export const iconColorMapper = {
  filled: {
    neutral: 'ColorIconBaseStrong',
    // Ink, because neither white nor orange can be read on the sun's colour.
    new: 'ColorIconBaseStrong',
    primary: 'ColorIconInvertDefault',
    success: 'ColorIconInvertDefault',
    info: 'ColorIconInvertDefault',
    warning: 'ColorIconBaseStrong',
    danger: 'ColorIconInvertDefault',
    white: 'ColorIconBaseStrong',
  },
  subtle: {
    neutral: 'ColorIconBaseWeak',
    new: 'ColorIconNewDefault',
    primary: 'ColorIconPrimaryDefault',
    success: 'ColorIconSuccessDefault',
    info: 'ColorIconInfoDefault',
    warning: 'ColorIconWarningDefault',
    danger: 'ColorIconDangerDefault',
    white: 'ColorIconBaseWeak',
  },
} as const satisfies Record<string, Record<AvatarTone, IconColor>>

export const textColorMapper = {
  filled: {
    neutral: 'ColorTextBaseDefault',
    new: 'ColorTextBaseStrong',
    primary: 'ColorTextInvertDefault',
    success: 'ColorTextInvertDefault',
    info: 'ColorTextInvertDefault',
    warning: 'ColorTextBaseStrong',
    danger: 'ColorTextInvertDefault',
    white: 'ColorTextBaseStrong',
  },
  subtle: {
    neutral: 'ColorTextBaseWeak',
    new: 'ColorTextNewDefault',
    primary: 'ColorTextPrimaryDefault',
    success: 'ColorTextSuccessDefault',
    info: 'ColorTextInfoDefault',
    warning: 'ColorTextWarningDefault',
    danger: 'ColorTextDangerDefault',
    white: 'ColorTextBaseWeak',
  },
} as const satisfies Record<string, Record<AvatarTone, TypographyColor>>
