import { request, useApolloClient } from '@kuvo/data-access-graphql'
import { type GetSamplesQuery, gql } from '@kuvo/shared-bff-util-documents'
import { useMutation, useQuery, useQueryClient } from '@tanstack/react-query'

const GET_SAMPLES = gql(`
  query GetSamples {
    getSamples {
      id
      name
    }
  }
`)

const DELETE_SAMPLES_ITEM = gql(`
  mutation DeleteSamplesItem($input: DeleteSamplesItemInput!) {
    deleteSamplesItem(input: $input) {
      id
    }
  }
`)

const queryKey = ['feature-module-samples']

export type SamplesItem = GetSamplesQuery['getSamples'][number]

export function useSamples() {
  const gqlClient = useApolloClient()
  return useQuery({
    queryKey,
    queryFn: async () => (await request(gqlClient, GET_SAMPLES, { failure: 'Error fetching samples' })).getSamples,
  })
}

export function useDeleteSamplesItem() {
  const gqlClient = useApolloClient()
  const queryClient = useQueryClient()
  return useMutation({
    mutationFn: (id: string) =>
      request(gqlClient, DELETE_SAMPLES_ITEM, { variables: { input: { id } }, failure: 'Error deleting from samples' }),
    onSuccess: () => queryClient.invalidateQueries({ queryKey }),
  })
}
