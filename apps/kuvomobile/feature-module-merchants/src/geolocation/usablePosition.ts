import type { SharedState } from '@kuvo/shared-state'
import type { Position } from '../state/geoSlice'

/** Nobody shops where both lines cross the sea: a zero means that the phone didn't know. */
export function usablePosition({
  latitude,
  longitude,
  geoPermissionsDenied,
}: SharedState['geolocation']): Position | undefined {
  return latitude && longitude && !geoPermissionsDenied ? { latitude, longitude } : undefined
}
