/*
 * Reads and changes the samples on the server through hooks that share one cached list. Both
 * mutations mark that list as stale when they succeed, so a mounted list is fetched again and no
 * screen has to update it by hand.
 */
import { oncePerPress, request, useApolloClient } from '@kuvo/data-access-graphql'
import { type AddSamplesItemMutationVariables, type GetSamplesQuery, gql } from '@kuvo/shared-bff-util-documents'
import { useMutation, useQuery, useQueryClient } from '@tanstack/react-query'

const GET_SAMPLES = gql(`
  query GetSamples {
    getSamples {
      id
      name
    }
  }
`)

const ADD_SAMPLES_ITEM = gql(`
  mutation AddSamplesItem($input: AddSamplesItemInput!) {
    addSamplesItem(input: $input) {
      id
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

/**
 * `oncePerPress` supplies the idempotency key that goes with the request.
 */
export function useAddSamplesItem() {
  const gqlClient = useApolloClient()
  const queryClient = useQueryClient()
  return useMutation({
    mutationFn: oncePerPress((input: AddSamplesItemMutationVariables['input'], idempotencyKey) =>
      request(gqlClient, ADD_SAMPLES_ITEM, {
        variables: { input },
        idempotencyKey,
        failure: 'Error adding to samples',
      }),
    ),
    // The promise is returned on purpose: the mutation stays pending until the list on screen is
    // fetched again, and callbacks given to `mutate` run after that.
    onSuccess: () => queryClient.invalidateQueries({ queryKey }),
  })
}

export function useDeleteSamplesItem() {
  const gqlClient = useApolloClient()
  const queryClient = useQueryClient()
  return useMutation({
    mutationFn: (id: string) =>
      request(gqlClient, DELETE_SAMPLES_ITEM, { variables: { input: { id } }, failure: 'Error deleting from samples' }),
    // Returned here too, so a deletion is pending until the list is fetched again.
    onSuccess: () => queryClient.invalidateQueries({ queryKey }),
  })
}
