import type { SharedState } from '@kuvo/shared-state'
import { useDispatch, useStore } from 'react-redux'
import { addGeolocation, setGeoPermissionsDenied, setIsGeoLoading } from '../state/geoSlice'
import { findPosition } from './findPosition'
import { usablePosition } from './usablePosition'

/** A phone may never answer, for instance deep in a shopping centre. */
export const PATIENCE_MS = 12_000
/** Nobody walks far in that time. */
const FRESH_MS = 60_000

let foundAt = 0

/** Asks for the position. What comes of it stands in the store. */
export function useGeolocation() {
  const dispatch = useDispatch()
  const store = useStore<SharedState>()

  async function locate() {
    const found = await findPosition()
    dispatch(setGeoPermissionsDenied(found === 'denied'))
    if (!found || found === 'denied') return
    foundAt = Date.now()
    dispatch(addGeolocation(found))
  }

  async function requestAuth() {
    if (usablePosition(store.getState().geolocation) && Date.now() - foundAt < FRESH_MS) return
    dispatch(setIsGeoLoading(true))
    let patience: ReturnType<typeof setTimeout> | undefined
    const enough = new Promise<void>((resolve) => {
      patience = setTimeout(resolve, PATIENCE_MS)
    })
    // An answer that comes later still counts.
    await Promise.race([locate(), enough])
    clearTimeout(patience)
    dispatch(setIsGeoLoading(false))
  }

  return { requestAuth }
}
