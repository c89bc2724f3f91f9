import { ampli } from '@kuvo/data-access-analytics'
import { runningToggleAccessor } from '@kuvo/data-access-toggles'
import { withTimeout } from '@kuvo/utils'
import { useSyncExternalStore } from 'react'

// A slow flag service holds nobody up: until it answers, the flags of before are read.
const PATIENCE_MS = 1500

let arrivals = 0
const listeners = new Set<() => void>()

let owner: string | undefined

/** From now on flags are this person's or, while nobody is logged in, the phone's. */
export function readFlagsFor(userId: string | undefined) {
  owner = userId
  return readFlags()
}

/** Brings what has changed since they were last read. */
export async function readFlags() {
  const clientId = owner || ampli.client.getDeviceId() || 'unknown'
  const read = Promise.resolve(runningToggleAccessor().setClientId(clientId)).finally(() => {
    arrivals += 1
    for (const listener of listeners) listener()
  })
  await withTimeout(read, PATIENCE_MS).catch((error) => console.warn('[Toggles]', error))
}

/** Draws its component again whenever flags have arrived, also late ones. */
export const useFlagArrivals = () => useSyncExternalStore(subscribe, () => arrivals)

function subscribe(listener: () => void) {
  listeners.add(listener)
  return () => {
    listeners.delete(listener)
  }
}
