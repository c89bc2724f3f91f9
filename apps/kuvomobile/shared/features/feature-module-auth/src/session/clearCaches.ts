import { checkoutCacheKeys, sharedCacheKeys } from '@kuvo/shared-query-cache-keys'
import type { QueryClient } from '@tanstack/react-query'

const personalKeys = [
  checkoutCacheKeys.cartSummary.all(),
  sharedCacheKeys.initialCartInfo.all(),
  checkoutCacheKeys.shippingAddresses.all(),
  checkoutCacheKeys.productRecommendations.all(),
]

/** Removes the person's cart and checkout from the query cache; a logout empties it whole. */
export function clearCaches(queryClient: QueryClient) {
  for (const queryKey of personalKeys) queryClient.removeQueries({ queryKey })
}
