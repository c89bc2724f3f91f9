/*
 * Returns the props that make an element focusable and turn the arrow keys into single steps of 1
 * or -1.
 */
import type { KeyboardEvent } from 'react'

const steps = new Map<string, 1 | -1>([
  ['ArrowRight', 1],
  ['ArrowUp', 1],
  ['ArrowLeft', -1],
  ['ArrowDown', -1],
])

export const adjustByKeyboard = (adjust: (steps: 1 | -1) => void) => ({
  tabIndex: 0 as const,
  onKeyDown(event: KeyboardEvent) {
    const by = steps.get(event.key)
    // Other keys leave before `preventDefault`, so Tab still moves the focus.
    if (!by) return
    // Otherwise the page scrolls along.
    event.preventDefault()
    adjust(by)
  },
})
