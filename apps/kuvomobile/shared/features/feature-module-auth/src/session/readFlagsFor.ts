import { ampli } from '@kuvo/data-access-analytics'
import { runningToggleAccessor } from '@kuvo/data-access-toggles'
import { withTimeout } from '@kuvo/utils'
import { useSyncExternalStore } from 'react'

// A slow flag service holds nobody up: until it answers, the flags of before are read.
const PATIENCE_MS = 1500

let arrivals = 0
const listeners = new Set<() => void>()

/** From now on flags are this person's or, while nobody is logged in, the phone's. Also brings what changed since. */
export async function readFlagsFor(userId: string | undefined) {
  const owner = userId || ampli.client.getDeviceId() || 'unknown'
  const read = Promise.resolve(runningToggleAccessor().setClientId(owner)).finally(() => {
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
