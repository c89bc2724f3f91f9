import type { SharedState } from '@kuvo/shared-state'
import { useSelector } from 'react-redux'
import { usablePosition } from '../../geolocation/usablePosition'
import { nearbyStores, storesByPlace } from '../sortStores'
import { PhysicalStoresTabs, type StoreLocation } from '../vocabulary'

type Tab = typeof PhysicalStoresTabs.CLOSE_TO_ME | typeof PhysicalStoresTabs.ALL_STORES

/** A tab's stores in their order; there are none near somebody whose position isn't known. */
export function useSortStores(data: StoreLocation[] | undefined, tab: Tab) {
  const position = usablePosition(useSelector(({ geolocation }: SharedState) => geolocation))
  if (!data) return { sortedStoreList: [], isLoading: true }
  if (tab === PhysicalStoresTabs.ALL_STORES) return { sortedStoreList: storesByPlace(data), isLoading: false }
  return { sortedStoreList: position ? nearbyStores(data, position) : [], isLoading: false }
}
