import { createContext, use } from 'react'
import type { StoreLocation } from '../vocabulary'

/** Gives a row of a list its press: the store's details open over the screen. */
export type OpenStoreDetails = (
  position: number,
  componentName: string,
  isFiltered: boolean,
  allySlug: string,
) => (store: StoreLocation) => void

interface Stores {
  openStoreDetailsModal: OpenStoreDetails
}

export const StoresContext = createContext<Stores | null>(null)

export function useStoresContext() {
  const stores = use(StoresContext)
  if (!stores) throw new Error('useStoresContext must be used within the screen of the stores')
  return stores
}
