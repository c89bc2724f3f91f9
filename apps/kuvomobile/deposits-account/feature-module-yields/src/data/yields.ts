import { type GqlClient, request, useApolloClient } from '@kuvo/data-access-graphql'
import {
  GetYieldsDetailsDocument as GET_YIELDS_DETAILS_QUERY,
  type GetYieldsDetailsInput,
  type GetYieldsDetailsQuery,
} from '@kuvo/shared-bff-util-documents'
import { depositsCacheKeys } from '@kuvo/shared-query-cache-keys'
import { type UseQueryOptions, useQuery } from '@tanstack/react-query'

export const GqlOperations = { query: { GET_YIELDS_DETAILS_QUERY }, mutation: {} }

export const getYieldsDetailsAdapter = (gqlClient: GqlClient, input: GetYieldsDetailsInput) =>
  request(gqlClient, GqlOperations.query.GET_YIELDS_DETAILS_QUERY, {
    variables: { input },
    failure: 'Failed fetching yields details',
  })

export const Adapters = { getYieldsDetailsAdapter }

type FurtherOptions = Omit<UseQueryOptions<GetYieldsDetailsQuery>, 'queryKey' | 'queryFn'>

export function useGetYieldsDetails(input: GetYieldsDetailsInput, options: FurtherOptions = {}) {
  const gqlClient = useApolloClient()
  return useQuery({
    ...options,
    queryKey: [...depositsCacheKeys.yields.details.all(), input],
    queryFn: () => Adapters.getYieldsDetailsAdapter(gqlClient, input),
  })
}
