/*
 * Checks which side `placeBubble` picks and how it keeps the bubble on the screen.
 */
import { type Placement, placeBubble } from './placeBubble'

const screen = { width: 390, height: 844 }
const bubble = { width: 300, height: 120 }
const at = (x: number, y: number) => ({ x, y, width: 40, height: 40 })

// For the anchor at x 342, the centre 362 would put the bubble's left at 212; it is held to 390 -
// 16 - 300 = 74, and the arrow's 288 to 300 - 20 = 280.
test.each<[string, ReturnType<typeof at>, Placement | undefined, object]>([
  ['below by itself', at(175, 300), undefined, { side: 'bottom', top: 352, left: 45, arrow: 150 }],
  ['above when asked', at(175, 300), 'top', { side: 'top', top: 168, left: 45, arrow: 150 }],
  ['above when there is no room below', at(175, 780), 'bottom', { side: 'top', top: 648 }],
  ['inside the screen, pointing at an anchor on its edge', at(342, 300), 'bottom', { left: 74, arrow: 280 }],
  ['below when neither side has room', at(175, 300), 'left', { side: 'bottom', top: 352 }],
])('stands %s', (_where, anchor, placement, expected) => {
  expect(placeBubble(anchor, bubble, screen, placement)).toMatchObject(expected)
})
