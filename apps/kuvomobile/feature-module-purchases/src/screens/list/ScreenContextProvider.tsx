import { useRefetchOnReturn } from '@kuvo/shared-hooks'
import { createContext, type ReactNode, use, useState } from 'react'
import { useFetchPurchases } from '../../data/usePurchases'
import type { Purchase } from '../../types'
import { filterPurchasesByTab } from '../../utilities'

export const tabs = [
  { key: 'all', label: 'Todas' },
  { key: 'marketplace', label: 'Marketplace' },
  { key: 'online', label: 'Tiendas Online' },
  { key: 'physical', label: 'Tiendas Físicas' },
] as const
export type TabKey = (typeof tabs)[number]['key']

interface ScreenContextValue
  extends Pick<
    ReturnType<typeof useFetchPurchases>,
    'data' | 'isError' | 'isLoadingError' | 'isPending' | 'isRefetching' | 'refetch'
  > {
  tab: TabKey
  setTab: (tab: TabKey) => void
  filteredPurchases: Purchase[]
}

const ScreenContext = createContext<ScreenContextValue | null>(null)

export function ScreenContextProvider({ children }: { children: ReactNode }) {
  const [tab, setTab] = useState<TabKey>(tabs[0].key)
  const { data, isError, isLoadingError, isPending, isRefetching, refetch } = useFetchPurchases()
  useRefetchOnReturn(refetch)
  const filteredPurchases = filterPurchasesByTab(data?.purchases, tab)
  const value = { tab, setTab, data, isError, isLoadingError, isPending, isRefetching, refetch, filteredPurchases }
  return <ScreenContext value={value}>{children}</ScreenContext>
}

export function useScreenContext() {
  const context = use(ScreenContext)
  if (!context) throw new Error('useScreenContext must be used within a ScreenContextProvider')
  return context
}
