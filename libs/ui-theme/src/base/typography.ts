/**
 * Keeps the typeface, its weights and the type records, and turns a record into a text style. Line
 * heights are written in pixels, stored as multiples of the size, and multiplied back when a style
 * is made. Whoever reads a record directly gets the multiple, not the pixels.
 */
export const fontFamily = { outfit: 'Outfit' }

export const fontWeight = { regular: '400', medium: '500', semiBold: '600', bold: '700' } as const

export type FontWeight = (typeof fontWeight)[keyof typeof fontWeight]

export interface TypeRecord {
  size: number
  fontWeight: FontWeight
  /** A multiplier of `size`. */
  lineHeight: number
  /**
   * Unlike `lineHeight` no multiple of `size`: it reaches the style as it is.
   */
  letterSpacing: number
}

function record(size: number, lineHeightInPixels: number, weight: keyof typeof fontWeight, letterSpacing = 0) {
  // For `titleSection` 28 / 22 is stored, about 1.27; `textStyleOf` multiplies by 22 and rounds,
  // so that the division leaves no fraction behind and 28 comes out again.
  const result: TypeRecord = {
    size,
    fontWeight: fontWeight[weight],
    lineHeight: lineHeightInPixels / size,
    letterSpacing,
  }
  return result
}

export const fontSize = {
  moneyHero: record(68, 72, 'medium', -2.8),
  moneyLarge: record(40, 44, 'medium', -1.4),
  moneyMedium: record(28, 32, 'medium', -0.8),
  moneyRow: record(16, 24, 'medium', -0.1),
  displayLarge: record(32, 36, 'semiBold', -0.8),
  display: record(28, 32, 'semiBold', -0.6),
  titleScreen: record(32, 38, 'semiBold', -0.8),
  titleSection: record(22, 28, 'semiBold', -0.4),
  titleSubsection: record(18, 24, 'semiBold', -0.2),
  titleBody: record(16, 24, 'semiBold', -0.1),
  titleGroup: record(13, 18, 'semiBold'),
  titleCaption: record(12, 16, 'semiBold'),
  bodyLarge: record(16, 24, 'regular'),
  body: record(14, 20, 'regular'),
  legal: record(12, 16, 'regular', 0.1),
  interactionLarge: record(16, 24, 'semiBold'),
  interaction: record(14, 20, 'semiBold'),
}

/** What a text style needs to draw in a type record. */
export function textStyleOf({ size, fontWeight, lineHeight, letterSpacing }: TypeRecord) {
  return {
    fontFamily: fontFamily.outfit,
    fontSize: size,
    fontWeight,
    lineHeight: Math.round(size * lineHeight),
    letterSpacing,
  }
}
