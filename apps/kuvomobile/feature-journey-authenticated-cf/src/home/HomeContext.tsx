import { DepositsModuleHooks } from '@kuvo/feature-module-account-information'
import { DepositsAccountStage } from '@kuvo/shared-bff-util-documents'
import { useRefetchOnReturn } from '@kuvo/shared-hooks'
import { depositsCacheKeys } from '@kuvo/shared-query-cache-keys'
import { DEPOSITS_ACTIONS, useDepositsAccount } from '@kuvo/shared-state'
import { useIsFetching, useQueryClient } from '@tanstack/react-query'
import { createContext, type ReactNode, use } from 'react'
import { useDispatch } from 'react-redux'

function useHome() {
  const { account, accountStage } = useDepositsAccount()
  const { isLoadingError, refetch } = DepositsModuleHooks.useDepositsAccount()
  const fetching = useIsFetching({ queryKey: depositsCacheKeys.account.currentDepositsAccount.all() })
  const dispatch = useDispatch()
  const queryClient = useQueryClient()
  // Money may have come in or gone out meanwhile.
  useRefetchOnReturn(() =>
    queryClient.invalidateQueries({ queryKey: depositsCacheKeys.account.depositsAccount.detail(account.accountId) }),
  )
  const isMissing = accountStage === DepositsAccountStage.Active && !account.accountId
  return {
    data: { account, accountStage },
    statuses: {
      isLoading: fetching > 0,
      isError: accountStage === DepositsAccountStage.Error || isMissing,
      /** The first reading failed: nobody knows yet whether there is an account. */
      isUnread: !accountStage && isLoadingError,
    },
    actions: {
      handleAmountVisibility: () => void dispatch(DEPOSITS_ACTIONS.setAmountVisible()),
      readAgain: () => void refetch(),
    },
  }
}

const HomeContext = createContext<ReturnType<typeof useHome> | null>(null)

export const HomeProvider = ({ children }: { children: ReactNode }) => (
  <HomeContext value={useHome()}>{children}</HomeContext>
)

export function useHomeContext() {
  const home = use(HomeContext)
  if (!home) throw new Error('useHomeContext must be used within a HomeProvider')
  return home
}
