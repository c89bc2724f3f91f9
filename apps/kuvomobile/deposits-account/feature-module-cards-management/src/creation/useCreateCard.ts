import { useApolloClient } from '@kuvo/data-access-graphql'
import type { CreateCardInput } from '@kuvo/shared-bff-util-documents'
import { depositsCacheKeys } from '@kuvo/shared-query-cache-keys'
import { useMutation } from '@tanstack/react-query'
import { Adapters } from '../data/adapters'
import { CreateCardException } from './exceptions'

export function useCreateCard() {
  const gqlClient = useApolloClient()
  return useMutation({
    mutationKey: depositsCacheKeys.cards.all(),
    mutationFn: async (input: CreateCardInput) => {
      try {
        return await Adapters.createCard(gqlClient, input)
      } catch (error) {
        throw new CreateCardException(error)
      }
    },
  })
}
