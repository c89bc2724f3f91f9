import type { ValuePropCarouselConfig, ValuePropSlide } from './ValuePropCarouselConfig'
import builtIn from './valuePropositions.es.json'

const DEFAULT_ROTATION_MS = 6000

export const builtInConfig: ValuePropCarouselConfig = builtIn

/** What to show for whatever the flag service answered: without a usable slide, the ones that came with the app. */
export function readCarouselConfig(answer: unknown) {
  const config = isConfig(answer) ? answer : builtInConfig
  const { autoRotationIntervalMs = DEFAULT_ROTATION_MS } = config
  const shown = config.items.filter(isShown)
  return {
    items: shown.length > 0 ? shown : builtInConfig.items,
    autoRotationIntervalMs: autoRotationIntervalMs > 0 ? autoRotationIntervalMs : DEFAULT_ROTATION_MS,
  }
}

/** A slide without its main line is a mistake in the flag service; nobody may be kept from logging in by it. */
const isShown = (slide: Partial<ValuePropSlide> | null) =>
  Boolean(slide?.active && slide.id && typeof slide.subheadline === 'string')

const isConfig = (value: unknown): value is Partial<ValuePropCarouselConfig> & Pick<ValuePropCarouselConfig, 'items'> =>
  typeof value === 'object' && value !== null && 'items' in value && Array.isArray(value.items)
