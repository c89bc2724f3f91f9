import { DepositsModuleHooks } from '@kuvo/feature-module-account-information'
import { DepositsAccountStage } from '@kuvo/shared-bff-util-documents'
import { useRefreshSavings } from '@kuvo/shared-feature-deposits-account'
import { useDepositsAccount } from '@kuvo/shared-state'
import { useContactSupport } from '@kuvo/util-contact-channels'
import {
  FeatureModuleDepositsAccountRoutes,
  FeatureModuleDepositsSettingsRoutes,
  useKuvoNavigation,
  useKuvoRoute,
} from '@kuvo/util-navigation'
import { createContext, type ReactNode, use } from 'react'
import { useNavigateToCurrentProcess } from '../savingsFeatures'
import { CURRENT_TAB_BY_SCREEN, DepositsAccountTab, screenOf } from './tabs'

function useDepositsAccountPage() {
  const navigation = useKuvoNavigation()
  const { params } = useKuvoRoute<{ screen?: string } | undefined>()
  const { account, accountStage } = useDepositsAccount()
  const { isLoadingError, isFetching, refetch } = DepositsModuleHooks.useDepositsAccount()
  const readMoney = useRefreshSavings()
  const { currentProcessNavigation } = useNavigateToCurrentProcess()
  const { handleWhatsappContactCF } = useContactSupport()
  const isCreated = accountStage === DepositsAccountStage.Active
  const open = (route: string) => () => navigation.navigate(route)
  return {
    data: {
      account,
      accountStage,
      tabScreen: CURRENT_TAB_BY_SCREEN[params?.screen ?? ''] ?? DepositsAccountTab.ACCOUNT,
    },
    statuses: {
      /** Nobody has learned yet how it stands. */
      isUnread: !accountStage && isLoadingError,
      isLoading: !accountStage,
      isAsking: isFetching,
      isError: accountStage === DepositsAccountStage.Error || (isCreated && !account.accountId),
      isCreated,
    },
    actions: {
      handleTabChange: (tab: DepositsAccountTab) => () => navigation.setParams({ screen: screenOf(tab) }),
      handlePressInfoAccount: open(FeatureModuleDepositsAccountRoutes.INFO_ACCOUNT),
      handlePressSettings: open(FeatureModuleDepositsSettingsRoutes.SETTINGS),
      handleContactSupport: () => handleWhatsappContactCF(),
      handleActivateAccount: open(FeatureModuleDepositsSettingsRoutes.CHANGE_STATUS_ACCOUNT),
      handleCashIn: open(FeatureModuleDepositsAccountRoutes.CASH_IN),
      handleCreateAccount: () => void currentProcessNavigation(),
      handleRetry: () => void refetch(),
      /** For whoever waits for money with the page open. */
      handleRefresh() {
        readMoney()
        return refetch()
      },
    },
  }
}

const DepositsAccountContext = createContext<ReturnType<typeof useDepositsAccountPage> | null>(null)

export const DepositsAccountProvider = ({ children }: { children: ReactNode }) => (
  <DepositsAccountContext value={useDepositsAccountPage()}>{children}</DepositsAccountContext>
)

export function useDepositsAccountContext() {
  const page = use(DepositsAccountContext)
  if (!page) throw new Error('useDepositsAccountContext must be used within a DepositsAccountProvider')
  return page
}
