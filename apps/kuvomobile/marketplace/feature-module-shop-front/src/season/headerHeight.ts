/** So far the list scrolls until the header has folded, beyond the header's own height. */
export const LIMIT_COLLAPSE_BANNER = 8
/** Below the status bar: one line of the season's, and the search bar. */
export const COLLAPSED_BANNER_HEIGHT = 100

/** How high the header is while the list scrolls under it. */
export function headerHeightAt(scrollY: number, full: number, topInset: number) {
  'worklet'
  const distance = Math.max(0, full - LIMIT_COLLAPSE_BANNER)
  const folded = COLLAPSED_BANNER_HEIGHT + topInset + LIMIT_COLLAPSE_BANNER
  if (scrollY <= 0) return full
  if (scrollY >= distance) return folded
  return full + ((folded - full) * scrollY) / distance
}
