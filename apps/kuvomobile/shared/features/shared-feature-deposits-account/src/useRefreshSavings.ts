import { cashFlowCacheKeys, depositsCacheKeys } from '@kuvo/shared-query-cache-keys'
import { useQueryClient } from '@tanstack/react-query'

/** After money has moved, or may have: balance, pockets, movements and what waits are read anew where they are shown. */
export function useRefreshSavings() {
  const queryClient = useQueryClient()
  return () => {
    const { account, pockets, transactions } = depositsCacheKeys
    for (const { all } of [
      account.depositsAccount,
      transactions.list,
      transactions.pendingNotifications,
      pockets,
      cashFlowCacheKeys.pockets,
    ])
      void queryClient.invalidateQueries({ queryKey: all() })
  }
}
