/** At this offset the header counts as scrolled. */
export const SCROLL_THRESHOLD = 96
/** So far below its place the bar of chips begins. */
const MAX_CHIP_HEIGHT = 24

/** From 1, at the top of the page, to 0. */
export function expandedTitleOpacityAt(scrollY: number) {
  'worklet'
  return Math.max(0, 1 - scrollY / SCROLL_THRESHOLD)
}

export function chipBarAt(scrollY: number, hideExpandedTitle: boolean) {
  'worklet'
  const isScrolled = scrollY >= SCROLL_THRESHOLD
  return {
    translateY: MAX_CHIP_HEIGHT * Math.max(0, 1 - scrollY / SCROLL_THRESHOLD),
    opacity: hideExpandedTitle && !isScrolled ? 0 : 1,
    isScrolled,
  }
}
