/*
 * Names the kit's colour ramps and number scales and gathers them into one record, from which the
 * theme's type is inferred.
 */
import { palette, surface } from '../base/palette'
import { fontFamily, fontSize, fontWeight } from '../base/typography'

/**
 * The white must follow the spread, or the neutral ramp's own step 50 would win.
 */
export const colors = {
  neutral: palette.neutral,
  system: { ...palette.neutral, 50: surface.white },
  kuvo: palette.brand,
  green: palette.green,
  yellow: palette.amber,
  red: palette.red,
  aqua: palette.aqua,
  orange: palette.accent,
  cf: palette.accent,
  purple: palette.purple,
}

/**
 * Keys count units of 4, so spacing[16] is 64, while size[16] is 16.
 */
export const spacing = {
  1: 4,
  2: 8,
  3: 12,
  4: 16,
  5: 20,
  6: 24,
  7: 28,
  8: 32,
  9: 36,
  10: 40,
  11: 44,
  12: 48,
  14: 56,
  16: 64,
  20: 80,
}

export const size = { 16: 16, 20: 20, 24: 24, 32: 32, 40: 40, 48: 48, 56: 56, 64: 64, 80: 80 }

export const borderRadius = { sm: 6, default: 8, md: 12, lg: 16, xl: 24, '2xl': 32, full: 999 }

export const uiKitTheme = { colors, spacing, size, borderRadius, fontSize, fontFamily, fontWeight }

export type UiKitTheme = typeof uiKitTheme
