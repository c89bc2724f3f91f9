import { purchasesCacheKeys } from '@kuvo/shared-query-cache-keys'
import type { QueryClient } from '@tanstack/react-query'

/**
 * A purchase is made, but it takes some seconds until it is among the others. Who looks by then sees it come, and
 * doesn't pay again.
 */
export function awaitPurchase(queryClient: QueryClient) {
  void queryClient.invalidateQueries({ queryKey: purchasesCacheKeys.all() })
  const until = Date.now() + 60_000
  queryClient.setQueryDefaults(purchasesCacheKeys.purchases.all(), {
    refetchInterval: () => Date.now() < until && 4000,
  })
}
