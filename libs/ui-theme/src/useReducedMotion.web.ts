import { useSyncExternalStore } from 'react'

const wish = globalThis.matchMedia?.('(prefers-reduced-motion: reduce)')

function subscribe(redraw: () => void) {
  wish?.addEventListener('change', redraw)
  return () => wish?.removeEventListener('change', redraw)
}

/** Whether the person asked the system for less motion; follows a change of the setting. */
export const useReducedMotion = () => useSyncExternalStore(subscribe, () => wish?.matches ?? false)
