import { GraphQLException, keepOpen, useApolloClient, useIdempotencyKey } from '@kuvo/data-access-graphql'
import { lendingCacheKeys } from '@kuvo/shared-query-cache-keys'
import { useAuth } from '@kuvo/shared-state'
import { useMutation } from '@tanstack/react-query'
import { createCashAdvanceApplicationAdapter } from './createCashAdvanceApplicationAdapter'

/** Under these purposes the phone remembers a creation without an answer, and the applications that came of others. */
export const CREATION = 'cash-advance'
export const APPLICATION = 'cash-advance-application'

/** After a lost answer the next try finds the application that the first one made. */
export function useCreateCashAdvanceApplication() {
  const gqlClient = useApolloClient()
  const { id: clientId = '' } = useAuth()
  const { send, find } = useIdempotencyKey<{ clientId: string }>(CREATION)
  const createApplicationMutation = useMutation({
    mutationKey: lendingCacheKeys.cashAdvance.createApplication(),
    mutationFn: () =>
      send({ clientId }, async (idempotencyKey) => {
        const answer = await createCashAdvanceApplicationAdapter({ gqlClient, clientId, idempotencyKey })
        const { applicationId } = answer.createCashAdvanceApplication
        // Whoever has logged out meanwhile can't be given it: it would be kept for the next person.
        const isStillHere = await find({ clientId }).then(
          () => true,
          () => false,
        )
        // There is one all the same, perhaps: the next try asks for it again.
        if (!applicationId || !isStillHere) throw new GraphQLException('The application can’t be kept')
        // No server lists them: whoever leaves in the middle finds theirs by this.
        await keepOpen(APPLICATION, String(applicationId), undefined).catch(() => {})
        return answer
      }),
  })
  const { mutateAsync, isPending, error, data } = createApplicationMutation
  return {
    createApplicationMutation,
    createApplication: () => mutateAsync(),
    isLoading: isPending,
    error,
    data,
  }
}
