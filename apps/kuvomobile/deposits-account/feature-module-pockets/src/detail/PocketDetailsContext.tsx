import { FeatureModuleDepositsPocketsRoutes as Routes, useKuvoNavigation, useKuvoRoute } from '@kuvo/util-navigation'
import { createContext, type ReactNode, use } from 'react'
import { usePocket } from '../data/queries'

function usePocketDetails() {
  const { pocketId = '' } = useKuvoRoute<{ pocketId?: string } | undefined>().params ?? {}
  const { data: pocket, isLoading, isLoadingError, refetch } = usePocket({ pocketId })
  const navigation = useKuvoNavigation()
  return {
    pocketId,
    pocket,
    loadingPocket: isLoading,
    hasFailed: isLoadingError,
    readAgain: refetch,
    navigateToSettings: () => navigation.navigate(Routes.POCKET_SETTINGS, { pocketId }),
  }
}

const PocketDetailsContext = createContext<ReturnType<typeof usePocketDetails> | null>(null)

export const PocketDetailsProvider = ({ children }: { children: ReactNode }) => (
  <PocketDetailsContext value={usePocketDetails()}>{children}</PocketDetailsContext>
)

export function usePocketDetailsContext() {
  const details = use(PocketDetailsContext)
  if (!details) throw new Error('usePocketDetailsContext must be used within a PocketDetailsProvider')
  return details
}
