/*
 * Builds six flat token records from colour, length and font tokens, each through its own call.
 */
import { type ColorTokens, darkColorTokens, lightColorTokens } from './colorTokens'
import { lengthTokens } from './lengthTokens'
import { createFontTokens, type FontTokens } from './typographyVariants'

/**
 * An intersection, so a record must carry the keys of all three sources.
 */
export type MorvaTokens = ColorTokens & typeof lengthTokens & FontTokens

// A fresh record for each set: changing one never reaches another.
const createTokens = (colorTokens: ColorTokens): MorvaTokens => ({
  ...colorTokens,
  ...lengthTokens,
  ...createFontTokens(),
})

export const KuvoV1Light = createTokens(lightColorTokens)
/**
 * The one set here with dark colour tokens; the other five take the light ones and have equal
 * values.
 */
export const KuvoV1Dark = createTokens(darkColorTokens)
export const KuvoV2Light = createTokens(lightColorTokens)
export const KuvoV2Dark = createTokens(lightColorTokens)
export const MorvaLight = createTokens(lightColorTokens)
export const MorvaDark = createTokens(lightColorTokens)
