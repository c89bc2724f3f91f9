import { ColorCategoryNames, type ColorIntensityNames } from '../vocabulary'
import { colors, type UiKitTheme } from './uiKitTheme'

export const UiKitColorCategoryNames = { ...ColorCategoryNames, red: 'red', yellow: 'yellow' } as const

type Palette = keyof typeof colors
type Step = keyof (typeof colors)['neutral']

/** A category (“danger”) or a palette (“red”); an unknown name falls back to neutral. */
export type UiKitColor = keyof typeof UiKitColorCategoryNames | Palette | (string & {})
/** A word (“strong”) or a step as text (“700”). */
export type UiKitIntensity = keyof typeof ColorIntensityNames | `${Step}` | (string & {})

const paletteOfCategory = new Map<string, Palette>([
  ['interactive', 'kuvo'],
  ['info', 'kuvo'],
  ['danger', 'red'],
  ['success', 'green'],
  ['warning', 'yellow'],
])

const iconSteps = new Map<string, Step>([
  ['default', 800],
  ['strong', 900],
  ['stronger', 900],
  ['weak', 400],
  ['weakest', 100],
])

const textSteps = new Map<string, Step>([
  ['default', 800],
  ['strong', 900],
  ['stronger', 950],
  ['weak', 600],
  ['weaker', 400],
  ['weakest', 200],
])

function paletteNamed(from: UiKitTheme['colors'], color: string): Partial<Record<number, string>> | undefined {
  const name = paletteOfCategory.get(color) ?? color
  return Object.hasOwn(from, name) ? from[name as Palette] : undefined
}

/** The colour of icons, tags and loaders. */
export function resolveColor(theme: Pick<UiKitTheme, 'colors'>, color: UiKitColor, intensity: UiKitIntensity) {
  if (color === 'contrast') return theme.colors.system[50]
  const palette = paletteNamed(theme.colors, color) ?? theme.colors.neutral
  return (palette as Partial<Record<number, string>>)[iconSteps.get(intensity) ?? Number(intensity)]
}

/** The colour of text: its intensity words are darker than those of icons, and it always has an answer. */
export function getTextColor(color: UiKitColor, intensity: UiKitIntensity): string {
  if (color === 'contrast') return colors.system[50]
  const palette = paletteNamed(colors, color)
  return palette?.[textSteps.get(intensity) ?? Number(intensity)] || palette?.[800] || colors.neutral[800]
}

/** For labels that must not wrap between their words. */
export const toNonBreakingSpaces = (text: string) => text.replaceAll(' ', '\u00A0')
