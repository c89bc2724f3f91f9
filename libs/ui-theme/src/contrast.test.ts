/*
 * Checks that texts stand out from their backgrounds by a contrast of at least 4.5, in the token
 * sets, the two themes and the ui-kit's colours. Hex colours become luminances, and two of those a
 * ratio. `tooFaint` gathers the pairs that fall short for the sets and themes; the ui-kit's test
 * builds its own list, because its text colours come from `getTextColor`. The lists are compared
 * with an empty one, so a failure shows which pairs are too faint and by how much.
 */
import { getTextColor } from './kit/colorResolution'
import { colors } from './kit/uiKitTheme'
import type { MorvaTokens } from './morva/createTokens'
import { DarkTheme } from './morva/DarkTheme'
import { LightTheme } from './morva/LightTheme'
import { KuvoV1Dark } from './morva/sets/KuvoV1Dark'
import { KuvoV1Light } from './morva/sets/KuvoV1Light'
import { KuvoV2Dark } from './morva/sets/KuvoV2Dark'
import { KuvoV2Light } from './morva/sets/KuvoV2Light'
import { MorvaDark } from './morva/sets/MorvaDark'
import { MorvaLight } from './morva/sets/MorvaLight'

/**
 * The keys do more than title the tests: `KuvoV1Dark` is compared by name below, so a renamed set
 * would lose its exception.
 */
const tokenSets = { KuvoV1Light, KuvoV1Dark, KuvoV2Light, KuvoV2Dark, MorvaLight, MorvaDark }

/**
 * From 0 for black to 1 for white. It reads six-digit hex only; an `rgba(…)` string gives NaN.
 */
function luminance(hex: string) {
  const [red = 0, green = 0, blue = 0] = [1, 3, 5].map((at) => {
    const channel = Number.parseInt(hex.slice(at, at + 2), 16) / 255
    // Undoes the sRGB curve, which is straight for the darkest values: a byte of 10 (0.039) is
    // divided, one of 11 (0.043) takes the power.
    return channel <= 0.04045 ? channel / 12.92 : ((channel + 0.055) / 1.055) ** 2.4
  })
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue
}

function contrast(one: string, other: string) {
  // Sorted, so it doesn't matter which of the two is the text.
  const [dark = 0, light = 0] = [luminance(one), luminance(other)].sort((a, b) => a - b)
  // Black on white gives 1.05 / 0.05 = 21, a colour on itself 1. The added 0.05 also keeps black
  // from dividing by zero.
  return (light + 0.05) / (dark + 0.05)
}

/** Texts and the backgrounds that they stand on; every text is checked on every background of its row. */
type Pairing<Name extends string> = [texts: Name[], backgrounds: Name[]]

/**
 * The comparison is negated so that NaN counts as too faint: a colour that can't be read as hex is
 * reported, where `ratio < 4.5` would let it pass.
 */
function tooFaint<Name extends string>(pairings: Pairing<Name>[], colorOf: (name: Name) => string) {
  return pairings.flatMap(([texts, backgrounds]) =>
    texts.flatMap((text) =>
      backgrounds
        .map((background) => ({ text, background, ratio: contrast(colorOf(text), colorOf(background)) }))
        .filter(({ ratio }) => !(ratio >= 4.5)),
    ),
  )
}

type Token = keyof MorvaTokens

/**
 * `ColorBackgroundBaseStronger` is left out here because only the three base texts of the first
 * row are checked on it.
 */
const page: Token[] = ['ColorBackgroundBaseDefault', 'ColorBackgroundBaseWeakest', 'ColorBackgroundBaseStrong']

/**
 * Each row is multiplied out: the first has 3 texts on 4 backgrounds, hence 12 pairs. A text may
 * stand in several rows, so that it is checked only where it is used.
 */
const tokenPairings: Pairing<Token>[] = [
  [
    ['ColorTextBaseStrong', 'ColorTextBaseDefault', 'ColorTextBaseWeak'],
    [...page, 'ColorBackgroundBaseStronger'],
  ],
  [['ColorTextBaseWeakest', 'ColorTextPrimaryDefault', 'ColorTextPrimaryStrong'], page],
  [
    ['ColorTextDangerDefault', 'ColorTextDangerStrong'],
    [...page, 'ColorBackgroundDangerWeak'],
  ],
  [['ColorTextSuccessDefault'], [...page, 'ColorBackgroundSuccessWeak']],
  [['ColorTextWarningDefault'], [...page, 'ColorBackgroundWarningWeak']],
  [['ColorTextInfoDefault'], [...page, 'ColorBackgroundInfoWeak']],
  [['ColorTextNewDefault'], [...page, 'ColorBackgroundNewWeak']],
  [
    ['ColorTextPrimaryDefault', 'ColorTextBaseStrong'],
    ['ColorBackgroundPrimaryWeak', 'ColorBackgroundPrimaryWeaker'],
  ],
  [
    ['ColorTextBaseStrong'],
    [
      'ColorBackgroundDangerWeak',
      'ColorBackgroundSuccessWeak',
      'ColorBackgroundWarningWeak',
      'ColorBackgroundInfoWeak',
    ],
  ],
  [
    ['ColorTextInvertDefault'],
    [
      'ColorBackgroundPrimaryDefault',
      'ColorBackgroundPrimaryStrong',
      'ColorBackgroundPrimaryStrongest',
      'ColorBackgroundInvertDefault',
      'ColorBackgroundDangerDefault',
      'ColorBackgroundSuccessDefault',
    ],
  ],
]

/**
 * Kept apart from the other rows because one set puts a different text on these fills.
 */
const sunlit: Pairing<Token> = [
  ['ColorTextBaseStrong', 'ColorTextBaseDefault'],
  ['ColorBackgroundWarningDefault', 'ColorBackgroundNewDefault', 'ColorBackgroundAccentDefault'],
]

test.each(Object.entries(tokenSets))('texts of %s can be read on its backgrounds', (name, tokens) => {
  // At night the sunny fills stay light and carry the inverted text.
  const ofThisSet: Pairing<Token> = name === 'KuvoV1Dark' ? [['ColorTextInvertDefault'], sunlit[1]] : sunlit
  // A token without a value becomes the string `undefined`, which yields NaN and is therefore
  // reported.
  expect(tooFaint([...tokenPairings, ofThisSet], (token) => String(tokens[token]))).toEqual([])
})

type Category = keyof typeof LightTheme.color.text
type Intensity = keyof typeof LightTheme.color.text.neutral
/**
 * The dots are what `colorOf` splits at, so no category or intensity may have one in its name.
 */
type Tone = `${'text' | 'background'}.${Category}.${Intensity}`

const sheet: Tone[] = ['background.neutral.weakest', 'background.neutral.default', 'background.neutral.strong']
const statuses: Category[] = ['danger', 'success', 'warning', 'info']

/**
 * The statuses add a row each: one text on the three sheet backgrounds and on its own two tints.
 */
const themePairings: Pairing<Tone>[] = [
  [['text.neutral.weak', 'text.interactive.default'], sheet],
  [
    ['text.neutral.default', 'text.neutral.strong'],
    [...sheet, 'background.neutral.stronger'],
  ],
  [
    ['text.interactive.default', 'text.interactive.strong', 'text.neutral.strong'],
    ['background.interactive.weaker', 'background.interactive.weakest'],
  ],
  [
    ['text.contrast.default', 'text.contrast.strong'],
    ['background.interactive.default', 'background.interactive.stronger', 'background.contrast.default'],
  ],
  ...statuses.map(
    (status): Pairing<Tone> => [
      [`text.${status}.default`],
      [...sheet, `background.${status}.weak`, `background.${status}.weaker`],
    ],
  ),
]

test.each([
  ['light', LightTheme],
  ['dark', DarkTheme],
])('texts of the %s theme can be read on its backgrounds', (_, theme) => {
  const colorOf = (tone: Tone) => {
    // `split` promises only some strings; the cast holds because a `Tone` has exactly three parts.
    const [role, category, intensity] = tone.split('.') as ['text' | 'background', Category, Intensity]
    return theme.color[role][category][intensity]
  }
  expect(tooFaint(themePairings, colorOf)).toEqual([])
})

test('texts of the ui-kit can be read on the page and on the tint of their colour', () => {
  // Neutral is taken out because its two lightest steps serve as the page under every other
  // colour; its own texts are checked at the end.
  const { neutral, ...tinted } = colors
  // Names that stand for a role are paired with the ramp whose tints lie behind them.
  const texts = { ...tinted, interactive: colors.kuvo, info: colors.kuvo, danger: colors.red, success: colors.green }
  // For each colour 4 intensities meet 4 backgrounds, 16 pairs in all.
  const faint = Object.entries(texts).flatMap(([color, palette]) =>
    ['default', 'strong', 'stronger', '700'].flatMap((intensity) =>
      [neutral[50], neutral[100], palette[50], palette[100]]
        .map((background) => ({ color, intensity, ratio: contrast(getTextColor(color, intensity), background) }))
        .filter(({ ratio }) => ratio < 4.5),
    ),
  )
  expect(faint).toEqual([])
  for (const intensity of ['default', 'weak', 'weaker', '400', '600'])
    expect(contrast(getTextColor('neutral', intensity), neutral[100])).toBeGreaterThan(4.5)
})
