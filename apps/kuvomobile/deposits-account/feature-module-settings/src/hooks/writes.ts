import { type GqlClient, oneAtATime, useApolloClient } from '@kuvo/data-access-graphql'
import { depositsCacheKeys } from '@kuvo/shared-query-cache-keys'
import { type QueryKey, useMutation, useQueryClient } from '@tanstack/react-query'
import {
  removeRecurringBusinessAdapter,
  sendDepositsDocumentByEmailAdapter,
  sendOnDemandDepositsDocumentByEmailAdapter,
  updateAccountGmfExemptionAdapter,
  updateAccountLimitsAdapter,
  updateAccountStatusAdapter,
  updateIncomesAdapter,
  updateOutcomesAdapter,
} from '../data-access/adapters'
import { unlessRefused } from '../data-access/RefusedError'
import { gmfExemptionKey } from './reads'

const { account, documents, incomesOutcomes, recurringBusinesses } = depositsCacheKeys

interface Write<Input, Answer> {
  mutationKey?: QueryKey
  change: (gqlClient: GqlClient, input: Input) => Promise<Answer>
  /** What the change touches: read anew, also after a lost answer. */
  touches?: (input: Input) => QueryKey
}

/** A change of the account's settings. What the server doesn't accept is a failure: a `RefusedError`. */
const writeOf = <Input, Answer>({ mutationKey, change, touches }: Write<Input, Answer>) =>
  function useWrite() {
    const gqlClient = useApolloClient()
    const queryClient = useQueryClient()
    return useMutation<Answer, Error, Input>({
      mutationKey,
      mutationFn: oneAtATime(async (input: Input) => {
        const answer = await change(gqlClient, input)
        for (const verdict of Object.values(answer as object)) unlessRefused(verdict)
        return answer
      }),
      onSettled: (_answer, _error, input) => {
        if (touches) void queryClient.invalidateQueries({ queryKey: touches(input) })
      },
    })
  }

export const useUpdateAccountGmfExemption = writeOf({
  change: updateAccountGmfExemptionAdapter,
  touches: ({ input }) => gmfExemptionKey(String(input.accountId)),
})

/** The store takes the new status over from the account's query, and then reads the other one itself. */
export const useUpdateAccountStatus = writeOf({
  change: updateAccountStatusAdapter,
  touches: ({ input }) => account.depositsAccount.detail(input.accountId),
})

export const useSendDepositsDocumentByEmail = writeOf({
  mutationKey: documents.all(),
  change: sendDepositsDocumentByEmailAdapter,
})

export const useSendOnDemandDepositsDocumentByEmail = writeOf({
  mutationKey: documents.all(),
  change: sendOnDemandDepositsDocumentByEmailAdapter,
})

export const useUpdateIncomes = writeOf({
  mutationKey: incomesOutcomes.incomes.all(),
  change: updateIncomesAdapter,
  touches: () => incomesOutcomes.incomes.all(),
})

export const useUpdateOutcomes = writeOf({
  mutationKey: incomesOutcomes.outcomes.all(),
  change: updateOutcomesAdapter,
  touches: () => incomesOutcomes.outcomes.all(),
})

export const useUpdateAccountLimits = writeOf({
  mutationKey: account.limits.all(),
  change: updateAccountLimitsAdapter,
  touches: () => account.limits.all(),
})

export const useRemoveRecurringBusiness = writeOf({
  mutationKey: recurringBusinesses.all(),
  change: removeRecurringBusinessAdapter,
  touches: () => recurringBusinesses.all(),
})
