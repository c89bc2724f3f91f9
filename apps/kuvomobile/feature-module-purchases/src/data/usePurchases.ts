import { useApolloClient } from '@kuvo/data-access-graphql'
import { purchasesCacheKeys } from '@kuvo/shared-query-cache-keys'
import { useAuth } from '@kuvo/shared-state'
import { useQuery } from '@tanstack/react-query'
import { getPurchase, getPurchases } from './adapters'

/** All that somebody has bought. Guests have nothing to ask for. */
export function useFetchPurchases() {
  const gqlClient = useApolloClient()
  const { isGuest } = useAuth()
  return useQuery({
    queryKey: purchasesCacheKeys.purchases.all(),
    queryFn: () => getPurchases({ gqlClient }),
    enabled: !isGuest,
  })
}

export function useFetchPurchase(applicationId: string, { includeChatId = false } = {}) {
  const gqlClient = useApolloClient()
  const { isGuest } = useAuth()
  const queryKey = purchasesCacheKeys.purchase.detail(applicationId)
  return useQuery({
    queryKey: includeChatId ? [...queryKey, { includeChatId }] : queryKey,
    queryFn: () => getPurchase({ gqlClient, applicationId, includeChatId }),
    enabled: !isGuest,
  })
}
