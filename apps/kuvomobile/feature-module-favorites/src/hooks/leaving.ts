import { useSyncExternalStore } from 'react'

/** Products that somebody has just taken off the list, until the server has decided. No reading brings them back. */
let leaving: readonly string[] = []
const listeners = new Set<() => void>()

function change(next: readonly string[]) {
  leaving = next
  for (const tell of listeners) tell()
}

export const hide = (id: string) => change([...leaving.filter((other) => other !== id), id])
export const bringBack = (id: string) => change(leaving.filter((other) => other !== id))

function subscribe(listener: () => void) {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}

export const useLeaving = () => useSyncExternalStore(subscribe, () => leaving)
