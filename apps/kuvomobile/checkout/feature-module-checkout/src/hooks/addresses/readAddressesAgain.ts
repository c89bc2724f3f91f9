import { checkoutCacheKeys } from '@kuvo/shared-query-cache-keys'
import type { QueryClient, QueryKey } from '@tanstack/react-query'

/** The cart goes with them: what it costs and when it comes depends on where it goes. */
export function readAddressesAgain(
  queryClient: QueryClient,
  queryKey: QueryKey = checkoutCacheKeys.shippingAddresses.all(),
) {
  void queryClient.invalidateQueries({ queryKey })
  void queryClient.invalidateQueries({ queryKey: checkoutCacheKeys.cartSummary.all() })
}
