import { useApolloClient } from '@kuvo/data-access-graphql'
import { cashFlowCacheKeys } from '@kuvo/shared-query-cache-keys'
import { useQuery } from '@tanstack/react-query'
import { Adapters } from '../data-access/adapters'

/** The pockets that can pay, with what is in them now. */
export function usePockets() {
  const gqlClient = useApolloClient()
  return useQuery({
    queryKey: cashFlowCacheKeys.pockets.all(),
    queryFn: () => Adapters.getPocketsAdapter(gqlClient),
    staleTime: 0,
    refetchOnMount: 'always',
  })
}
