import { GraphQLException, useApolloClient, useIdempotencyKey } from '@kuvo/data-access-graphql'
import { lendingCacheKeys } from '@kuvo/shared-query-cache-keys'
import { useAuth } from '@kuvo/shared-state'
import { useMutation } from '@tanstack/react-query'
import { createCashAdvanceApplicationAdapter } from './createCashAdvanceApplicationAdapter'

/** No server lists the applications: whoever leaves in the middle finds theirs by what the phone keeps as this. */
export const APPLICATION = 'cash-advance-application'

/** After a lost answer the next try finds the application that the first one made. */
export function useCreateCashAdvanceApplication() {
  const gqlClient = useApolloClient()
  const { id: clientId = '' } = useAuth()
  const { send } = useIdempotencyKey<null>(APPLICATION, { endsLater: true })

  async function create(idempotencyKey: string) {
    const answer = await createCashAdvanceApplicationAdapter({ gqlClient, clientId, idempotencyKey })
    const { applicationId } = answer.createCashAdvanceApplication
    // There may be one all the same: the next try asks for it again.
    if (!applicationId) throw new GraphQLException('The application has no id')
    return { ...answer, reference: String(applicationId) }
  }

  const createApplicationMutation = useMutation({
    mutationKey: lendingCacheKeys.cashAdvance.createApplication(),
    // Whoever may apply again wants another one than that which was answered.
    mutationFn: () => send(null, create, { isAnother: true }),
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
