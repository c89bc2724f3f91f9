export { arrival } from './arrival'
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
export { curve, LivingView } from './LivingView'
export type { ColorTokens } from './morva/colorTokens'
export type { MorvaTheme } from './morva/createTheme'
export type { MorvaTokens } from './morva/createTokens'
export { DarkTheme } from './morva/DarkTheme'
export { LightTheme } from './morva/LightTheme'
export { KuvoV1Dark } from './morva/sets/KuvoV1Dark'
export { KuvoV1Light } from './morva/sets/KuvoV1Light'
export { KuvoV2Dark } from './morva/sets/KuvoV2Dark'
export { KuvoV2Light } from './morva/sets/KuvoV2Light'
export { MorvaDark } from './morva/sets/MorvaDark'
export { MorvaLight } from './morva/sets/MorvaLight'
export { type TypographyVariantName, typographyVariantNames } from './morva/typographyVariants'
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
