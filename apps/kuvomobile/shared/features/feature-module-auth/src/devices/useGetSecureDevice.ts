import { useApolloClient } from '@kuvo/data-access-graphql'
import { authCacheKeys } from '@kuvo/shared-query-cache-keys'
import { useQuery } from '@tanstack/react-query'
import { getUserSecureDevice } from '../data/getUserSecureDevice'

export function useGetSecureDevice(enabled = true) {
  const gqlClient = useApolloClient()
  return useQuery({
    queryKey: authCacheKeys.userSecureDevice.all(),
    queryFn: async () => (await getUserSecureDevice({ gqlClient }))?.getUserSecureDevice ?? null,
    enabled,
  })
}
