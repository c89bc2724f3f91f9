import { currentSession, useApolloClient } from '@kuvo/data-access-graphql'
import { useMutation, useQueryClient } from '@tanstack/react-query'
import { Adapters } from '../data-access/Adapters'
import { accountKey, noteCreated } from './processReference'

/** Begins to open an account. The server gives whoever has begun already the same process again. */
export function useCreateDepositAccountProcess() {
  const gqlClient = useApolloClient()
  const queryClient = useQueryClient()
  return useMutation({
    onMutate: currentSession,
    mutationFn: () => Adapters.createDepositAccountProcess(gqlClient),
    async onSuccess({ createDepositAccount: { id } }, _, session) {
      // By now it may be somebody else's phone.
      if (session !== currentSession()) return
      noteCreated(queryClient, id)
      await queryClient.invalidateQueries({ queryKey: accountKey })
    },
  })
}
