import { useApolloClient } from '@kuvo/data-access-graphql'
import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import { GetInitialCartInfoDocument } from '@kuvo/shared-bff-util-documents'
import { sharedCacheKeys } from '@kuvo/shared-query-cache-keys'
import { useQuery } from '@tanstack/react-query'

/** The cart in brief. It is read once; whoever changes the cart invalidates it. */
export function useFetchInitialCartInfo({ enabled = true } = {}) {
  const client = useApolloClient()
  return useQuery({
    queryKey: sharedCacheKeys.initialCartInfo.all(),
    queryFn: async () => {
      const { data, error } = await client.query({
        query: GetInitialCartInfoDocument,
        variables: { input: { simulate: false } },
        errorPolicy: 'all',
        fetchPolicy: 'no-cache',
      })
      const tags = { module: 'checkout', action: 'get-initial-cart-info' }
      if (error) AppSessionMonitor.captureException(error, { tags, extra: {} })
      return { cart: data?.getInitialCartInfo?.cart ?? undefined }
    },
    enabled,
    staleTime: Number.POSITIVE_INFINITY,
  })
}
