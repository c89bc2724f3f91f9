// Worked out for every frame, beside the screen's own work.

/** From 0, expanded, to 1, collapsed. */
export function transitionOf(scroll: number | undefined, limit: number, isForced: boolean) {
  'worklet'
  if (isForced) return 1
  if (scroll === undefined || scroll <= 0) return 0
  return Math.min(scroll / limit, 1)
}

export const isExpandedAt = (transition: number) => {
  'worklet'
  return transition < 0.4
}

/** Shrinks while the first part scrolls away; pulled down past the top, the banner grows. */
export function heightAt(scroll: number, full: number, collapsed: number) {
  'worklet'
  const range = Math.max(0, full - collapsed)
  if (scroll >= range) return collapsed
  return full - scroll
}

export function fadeOut(transition: number, end: number) {
  'worklet'
  return Math.max(0, 1 - transition / end)
}

export function fadeIn(transition: number, start: number) {
  'worklet'
  return Math.max(0, (transition - start) / (1 - start))
}
