import type { MouseEvent } from 'react'

/** Keyboards and screen readers click without a pointer, so their clicks have no count. */
export const confirmWithoutSwipe = (confirm: () => void) => ({
  onClick({ detail }: MouseEvent) {
    if (detail === 0) confirm()
  },
})
