import type { Position } from '../state/geoSlice'
import { distanceBetween } from './distances'
import type { StoreLocation } from './vocabulary'

/** Farther than that nobody goes for a pair of shoes. */
const NEARBY_KM = 50

/** The nearest first; what is too far, or says not where it is, is left out. */
export function nearbyStores(stores: StoreLocation[], position: Position) {
  return stores
    .flatMap((store) =>
      store.geolocation ? [{ ...store, distance: distanceBetween(position, store.geolocation) }] : [],
    )
    .filter(({ distance }) => distance <= NEARBY_KM)
    .sort((a, b) => a.distance - b.distance)
}

export const departmentOf = ({ address }: StoreLocation) => address.region.name
export const cityOf = ({ address }: StoreLocation) => address.city.name

/** By department, city and name. */
export const storesByPlace = (stores: StoreLocation[]) =>
  [...stores].sort(
    (a, b) =>
      departmentOf(a).localeCompare(departmentOf(b)) ||
      cityOf(a).localeCompare(cityOf(b)) ||
      a.name.localeCompare(b.name),
  )

export interface PlaceFilter {
  department: string
  city: string
}

export const storesIn = (stores: StoreLocation[], filter: PlaceFilter | null) =>
  filter ? stores.filter((store) => departmentOf(store) === filter.department && cityOf(store) === filter.city) : stores

export type Row =
  { kind: 'department'; name: string } | { kind: 'city'; name: string } | { kind: 'store'; store: StoreLocation }

/** Sorted stores with a heading wherever a department or a city begins. */
export const withHeadings = (stores: StoreLocation[]) =>
  stores.flatMap((store, index): Row[] => {
    const before = stores[index - 1]
    const isNewDepartment = !before || departmentOf(before) !== departmentOf(store)
    const isNewCity = isNewDepartment || cityOf(before) !== cityOf(store)
    return [
      ...(isNewDepartment ? [{ kind: 'department' as const, name: departmentOf(store) }] : []),
      ...(isNewCity ? [{ kind: 'city' as const, name: cityOf(store) }] : []),
      { kind: 'store' as const, store },
    ]
  })
