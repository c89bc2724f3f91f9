export type Placement = 'top' | 'bottom' | 'left' | 'right' | 'auto'

export interface Size {
  width: number
  height: number
}

export interface Frame extends Size {
  x: number
  y: number
}

/** Between the anchor and the bubble: room for the arrow. */
const gap = 12
const screenMargin = 16
const cornerMargin = 20

const opposite = { top: 'bottom', bottom: 'top', left: 'right', right: 'left' } as const

const between = (value: number, least: number, most: number) => Math.max(least, Math.min(value, most))

/** Puts a bubble beside its anchor: on the side asked for or, where that one has no room, on one that has. */
export function placeBubble(anchor: Frame, bubble: Size, screen: Size, placement: Placement = 'auto') {
  const room = {
    top: anchor.y - gap - screenMargin - bubble.height,
    bottom: screen.height - anchor.y - anchor.height - gap - screenMargin - bubble.height,
    left: anchor.x - gap - screenMargin - bubble.width,
    right: screen.width - anchor.x - anchor.width - gap - screenMargin - bubble.width,
  }
  const wanted = placement === 'auto' ? 'bottom' : placement
  const side = ([wanted, opposite[wanted], 'bottom', 'top'] as const).find((side) => room[side] >= 0) ?? wanted

  const center = { x: anchor.x + anchor.width / 2, y: anchor.y + anchor.height / 2 }
  const isVertical = side === 'top' || side === 'bottom'
  const besides = {
    top: anchor.y - gap - bubble.height,
    bottom: anchor.y + anchor.height + gap,
    left: anchor.x - gap - bubble.width,
    right: anchor.x + anchor.width + gap,
  }[side]
  const left = isVertical ? center.x - bubble.width / 2 : besides
  const top = isVertical ? besides : center.y - bubble.height / 2
  const place = {
    left: between(left, screenMargin, Math.max(screenMargin, screen.width - screenMargin - bubble.width)),
    top: between(top, screenMargin, Math.max(screenMargin, screen.height - screenMargin - bubble.height)),
  }
  /** Where the arrow's middle stands along the bubble's edge. */
  const arrow = isVertical
    ? between(center.x - place.left, cornerMargin, bubble.width - cornerMargin)
    : between(center.y - place.top, cornerMargin, bubble.height - cornerMargin)
  return { ...place, side, arrow }
}
