import type { Position } from '../state/geoSlice'

const EARTH_RADIUS_KM = 6371

const radians = (degrees: number) => (degrees * Math.PI) / 180

/** In kilometres, as a bird flies. */
export function distanceBetween(a: Position, b: Position) {
  const latitude = Math.sin(radians(b.latitude - a.latitude) / 2) ** 2
  const longitude = Math.sin(radians(b.longitude - a.longitude) / 2) ** 2
  const arc = latitude + Math.cos(radians(a.latitude)) * Math.cos(radians(b.latitude)) * longitude
  return 2 * EARTH_RADIUS_KM * Math.asin(Math.sqrt(arc))
}

export const formatDistance = (km: number) =>
  km < 1 ? `${Math.round(Number(km.toFixed(2)) * 1000)} m` : `${km.toFixed(2)} km`
