import { getCoordinatesFromDirection } from '@kuvo/utils'

interface ColorStop {
  color: string
  /** In per cent of the way. */
  position: number
}

interface SeasonalHero {
  style?: {
    background?: { gradient?: { angle?: number | null; colorStops?: ColorStop[] | null } | null } | null
  } | null
}

/** The colours of the shop's season, if it has any. */
export function extractGradientFromSeasonalHero(hero: SeasonalHero | null | undefined) {
  const gradient = hero?.style?.background?.gradient
  if (!gradient?.colorStops) return null
  return {
    gradientColorStops: gradient.colorStops,
    gradientCoordinates: getCoordinatesFromDirection(gradient.angle ?? 180),
  }
}

/** Whether white words can be read on all of it. A colour that isn't written as "#1C67D8" counts as too light. */
export const carriesWhiteText = (stops: ColorStop[]) =>
  stops.length > 0 && stops.every(({ color }) => 1.05 / (luminanceOf(color) + 0.05) >= 4.5)

function luminanceOf(color: string) {
  const [, red, green, blue] = /^#(..)(..)(..)$/.exec(color) ?? []
  const light = (part = 'ff') => {
    const share = Number.parseInt(part, 16) / 255
    return share <= 0.04045 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4
  }
  return 0.2126 * light(red) + 0.7152 * light(green) + 0.0722 * light(blue)
}
