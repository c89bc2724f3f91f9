/**
 * Holds the measures of the free shipping cards by size, with one table for each state, so that
 * the components look them up by variant and need no conditions.
 */
export type CardSize = 'full' | 'mid' | 'compact'

interface Measures {
  text: number
  /** Where the picture begins; it bleeds off the card’s edges. */
  picture: { width: number; top: number; left: number }
}

type BySize<Value> = Record<CardSize, Value>

/**
 * `FreeShippingCard` also looks here to tell whether a size is known, so a key added here becomes
 * a valid variant.
 */
export const cardWidth: BySize<number | '100%'> = { full: '100%', mid: 335, compact: 290 }

export const complete: BySize<Measures> = {
  full: { text: 200, picture: { width: 140, top: -8, left: 70 } },
  mid: { text: 195, picture: { width: 110, top: -5, left: 45 } },
  compact: { text: 190, picture: { width: 110, top: 0, left: 20 } },
}

export const incomplete: BySize<Measures & { area: number }> = {
  full: { text: 220, area: 160, picture: { width: 160, top: -15, left: 35 } },
  mid: { text: 210, area: 125, picture: { width: 120, top: -5, left: 0 } },
  compact: { text: 200, area: 90, picture: { width: 120, top: -5, left: 0 } },
}
