import type { ColorTokens } from './colorTokens'
import { lengthTokens } from './lengthTokens'
import { createFontTokens, type FontTokens } from './typographyVariants'

export type MorvaTokens = ColorTokens & typeof lengthTokens & FontTokens

/** A fresh record for each set: changing one never reaches another. */
export const createTokens = (colorTokens: ColorTokens): MorvaTokens => ({
  ...colorTokens,
  ...lengthTokens,
  ...createFontTokens(),
})
