import { request, useApolloClient } from '@kuvo/data-access-graphql'
import { merchantsCacheKeys } from '@kuvo/shared-query-cache-keys'
import { useQuery } from '@tanstack/react-query'
import { GET_SEARCH_STORE_BY_NAME_QUERY } from '../gql-operations/queries'
import { reported } from '../services/reported'

interface Wanted {
  storeName: string
  disableQuery?: boolean
}

/** The first merchant of that name, or an empty record. */
export function useGetStoreByName({ storeName, disableQuery = false }: Wanted) {
  const gqlClient = useApolloClient()
  const { data, isError, isLoading } = useQuery({
    queryKey: [...merchantsCacheKeys.all(), 'store-by-name', storeName],
    queryFn: () =>
      reported('getStore by name', async () => {
        const variables = { searchStoresInput: { page: 0, maxResult: 1, query: storeName } }
        const options = { variables, failure: 'Error fetching a store by its name', partial: true }
        return (await request(gqlClient, GET_SEARCH_STORE_BY_NAME_QUERY, options)).searchStores?.stores ?? []
      }),
    enabled: !disableQuery,
  })
  return { response: data?.[0] ?? {}, isError, isLoading }
}
