import { oncePerPress, settleOpen, useApolloClient } from '@kuvo/data-access-graphql'
import type { DeletePocketInput, UpdatePocketInput } from '@kuvo/shared-bff-util-documents'
import { depositsCacheKeys } from '@kuvo/shared-query-cache-keys'
import { useMutation, useQueryClient } from '@tanstack/react-query'
import { Adapters } from './adapters'
import { DeletePocketException, UpdatePocketException } from './exceptions'
import { POCKET_CREATION } from './openPockets'
import { orRefused } from './refusals'

const { account, pockets, transactions } = depositsCacheKeys

/** Ends when all that is in sight has been read anew; without what nobody finds any more. */
function useReadAnew() {
  const queryClient = useQueryClient()
  return (families: { all: () => readonly unknown[] }[], gone?: string) =>
    Promise.all(
      families.map(({ all }) =>
        queryClient.invalidateQueries({
          queryKey: all(),
          predicate: ({ queryHash }) => !gone || !queryHash.includes(gone),
        }),
      ),
    )
}

/** What was in the pocket is back in the account. */
export function useDeletePocket() {
  const gqlClient = useApolloClient()
  const readAnew = useReadAnew()

  /** After a lost answer, or when another phone was faster, the server still knows whether it is there. */
  const isGone = (identifier: string) =>
    Adapters.getPocketAdapter(gqlClient, { identifier }).then(
      (found) => !found,
      () => false,
    )
  return useMutation({
    mutationKey: pockets.all(),
    mutationFn: async (input: DeletePocketInput) => {
      try {
        orRefused(await Adapters.deletePocket(gqlClient, { input }))
      } catch (error) {
        if (!(await isGone(String(input.accountId)))) throw new DeletePocketException(error)
      }
    },
    onSuccess(_, { accountId }) {
      // Or the same pocket again would get the answer that this one got.
      void settleOpen(POCKET_CREATION, String(accountId))
      return readAnew([pockets, account.depositsAccount, transactions.list], String(accountId))
    },
  })
}

/** Another name or category. Each press has a key of its own: who returns to the old name wants a third change. */
export function useUpdatePocket() {
  const gqlClient = useApolloClient()
  const readAnew = useReadAnew()
  return useMutation({
    mutationKey: pockets.all(),
    mutationFn: oncePerPress(async (input: UpdatePocketInput, idempotencyKey) => {
      try {
        return orRefused(await Adapters.updatePocket(gqlClient, { input, idempotencyKey }))
      } catch (error) {
        throw new UpdatePocketException(error)
      }
    }),
    onSuccess: () => readAnew([pockets]),
  })
}
