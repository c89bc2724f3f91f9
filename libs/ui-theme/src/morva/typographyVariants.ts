/*
 * Expands a short table of text styles into flat font tokens, six for each pairing of a style with
 * a weight. The list of pairings is computed once when the module loads, and both the exported
 * names and the token records come from it. Types derived from the same table give the tokens
 * their names.
 */
import { fontFamily, fontWeight } from '../base/typography'

type Weight = 'Default' | 'Strong' | 'Underlined'
type WeightName = keyof typeof fontWeight

interface Style {
  size: number
  lineHeight: number
  letterSpacing?: number
  /** The weights that this style is drawn in. */
  weights: Partial<Record<Weight, WeightName>>
}

const heading: Style['weights'] = { Default: 'medium', Strong: 'semiBold' }
const reading: Style['weights'] = { Default: 'regular', Strong: 'semiBold' }
/**
 * Both entries have the same font weight; what sets Underlined apart is the decoration line added
 * in `createFontTokens`.
 */
const action: Style['weights'] = { Default: 'semiBold', Underlined: 'semiBold' }

/**
 * `satisfies` checks the entries yet keeps their exact names, which the types below are built
 * from.
 */
const styles = {
  DisplaySm: { size: 40, lineHeight: 44, letterSpacing: -1.4, weights: { Default: 'medium', Strong: 'semiBold' } },
  HeadlineLg: { size: 28, lineHeight: 34, letterSpacing: -0.6, weights: heading },
  HeadlineMd: { size: 24, lineHeight: 30, letterSpacing: -0.5, weights: heading },
  HeadlineSm: { size: 22, lineHeight: 28, letterSpacing: -0.4, weights: heading },
  TitleLg: { size: 20, lineHeight: 26, letterSpacing: -0.3, weights: heading },
  TitleMd: { size: 18, lineHeight: 24, letterSpacing: -0.2, weights: heading },
  TitleSm: { size: 16, lineHeight: 24, letterSpacing: -0.1, weights: heading },
  TitleXs: { size: 14, lineHeight: 20, weights: heading },
  BodyLg: { size: 18, lineHeight: 26, weights: reading },
  BodyMd: { size: 16, lineHeight: 24, weights: reading },
  BodySm: { size: 14, lineHeight: 20, weights: reading },
  CaptionSm: { size: 12, lineHeight: 16, letterSpacing: 0.1, weights: reading },
  CaptionXs: { size: 11, lineHeight: 14, letterSpacing: 0.1, weights: reading },
  ActionLg: { size: 16, lineHeight: 24, weights: action },
  ActionMd: { size: 14, lineHeight: 20, weights: action },
  ActionSm: { size: 12, lineHeight: 16, weights: action },
} satisfies Record<string, Style>

type Styles = typeof styles

/**
 * Joins a style's name to its weights: DisplaySm gives DisplaySmDefault and DisplaySmStrong.
 */
export type TypographyVariantName = {
  [Name in keyof Styles]: `${Name}${keyof Styles[Name]['weights'] & Weight}`
}[keyof Styles]

export type FontTokens = {
  [Variant in TypographyVariantName as `Font${Variant}FontFamily`]: string
} & {
  [Variant in TypographyVariantName as `Font${Variant}FontWeight`]: (typeof fontWeight)[WeightName]
} & {
  [Variant in TypographyVariantName as `Font${Variant}${'FontSize' | 'LineHeight' | 'LetterSpacing'}`]: number
} & {
  [Variant in TypographyVariantName as `Font${Variant}TextDecorationLine`]: 'none' | 'underline'
}

/**
 * Sixteen styles with two weights each make 32 variants, in the order of the table.
 */
const variants = Object.entries<Style>(styles).flatMap(([name, style]) =>
  Object.entries(style.weights).map(([weight, weightName]) => ({
    name: `${name}${weight}`,
    weight,
    weightName,
    style,
  })),
)

/**
 * `Object.entries` widens keys to plain strings, hence the cast.
 */
export const typographyVariantNames = variants.map(({ name }) => name as TypographyVariantName)

/**
 * Fills a new record on each call, so callers may own the result. TitleXsStrong, for example, gets
 * size 14, line height 20, the semiBold weight and no decoration.
 */
export function createFontTokens() {
  const tokens: Record<string, string | number> = {}
  for (const { name, weight, weightName, style } of variants) {
    tokens[`Font${name}FontFamily`] = fontFamily.outfit
    tokens[`Font${name}FontSize`] = style.size
    tokens[`Font${name}FontWeight`] = fontWeight[weightName]
    tokens[`Font${name}LineHeight`] = style.lineHeight
    // Styles without a spacing of their own, such as BodyMd, get 0, so the token is always a
    // number.
    tokens[`Font${name}LetterSpacing`] = style.letterSpacing ?? 0
    tokens[`Font${name}TextDecorationLine`] = weight === 'Underlined' ? 'underline' : 'none'
  }
  return tokens as FontTokens
}
