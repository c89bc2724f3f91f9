export { elevation, gradients } from './base/light'
export { motion } from './base/motion'
export { palette, type Ramp, surface, withAlpha } from './base/palette'
export { type FontWeight, fontFamily, fontSize, fontWeight, type TypeRecord, textStyleOf } from './base/typography'
export {
  getTextColor,
  resolveColor,
  toNonBreakingSpaces,
  type UiKitColor,
  UiKitColorCategoryNames,
  type UiKitIntensity,
} from './kit/colorResolution'
export { borderRadius, colors, size, spacing, type UiKitTheme, uiKitTheme } from './kit/uiKitTheme'
export type { ColorTokens } from './morva/colorTokens'
export { DarkTheme, LightTheme, type MorvaTheme } from './morva/themes'
export {
  KuvoV1Dark,
  KuvoV1Light,
  KuvoV2Dark,
  KuvoV2Light,
  MorvaDark,
  MorvaLight,
  type MorvaTokens,
} from './morva/tokenSets'
export { type TypographyVariantName, typographyVariantNames } from './morva/typographyVariants'
export { BaseText } from './primitives/BaseText'
export { BaseTextInput } from './primitives/BaseTextInput'
export { ButtonSurface, type ButtonSurfaceProps } from './primitives/ButtonSurface'
export { FieldFrame, type FieldStatus } from './primitives/FieldFrame'
export { FieldMessage } from './primitives/FieldMessage'
export { HeaderBar, HeaderMiddle, HeaderSide } from './primitives/HeaderBar'
export { TouchArea } from './primitives/TouchArea'
export { usePictureFailure } from './primitives/usePictureFailure'
export { KuvoThemeProvider, useProvidedTheme, useTheme } from './theme/KuvoThemeProvider'
export { type KuvoTheme, kuvoTheme } from './theme/kuvoTheme'
export { makeStyles, stylesByTheme } from './theme/makeStyles'
export type { ThemeOverrides } from './theme/mergeTheme'
export { useAppFonts } from './useAppFonts'
export { useReducedMotion } from './useReducedMotion'
export {
  type ColorCategoryName,
  ColorCategoryNames,
  type ColorIntensityName,
  ColorIntensityNames,
} from './vocabulary'
