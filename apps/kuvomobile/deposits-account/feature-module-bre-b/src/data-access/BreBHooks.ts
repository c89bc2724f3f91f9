import { type GqlClient, oncePerPress, useApolloClient } from '@kuvo/data-access-graphql'
import type { DepositsGetAccountBreBKeysInput, GetAccountBreBKeysQuery } from '@kuvo/shared-bff-util-documents'
import { depositsCacheKeys } from '@kuvo/shared-query-cache-keys'
import {
  type UseMutationOptions,
  type UseQueryOptions,
  useMutation,
  useQuery,
  useQueryClient,
} from '@tanstack/react-query'
import { addBreBKeyAdapter, blockBreBKeyAdapter, deleteBreBKeyAdapter, getAccountBreBKeysAdapter } from './adapters'

const keysKey = depositsCacheKeys.breB.keys.all

/**
 * A change of the account's keys. Each press carries an idempotency key of its own through its retries: block, unblock
 * and block again are three changes. The answer names an operation that has begun; the list tells when it is done.
 */
const changeBy = <Input, Answer>(
  adapter: (gqlClient: GqlClient, input: Input, idempotencyKey: string) => Promise<Answer>,
) =>
  function useChange(options: Omit<UseMutationOptions<Answer, Error, Input>, 'mutationKey' | 'mutationFn'> = {}) {
    const gqlClient = useApolloClient()
    const queryClient = useQueryClient()
    return useMutation({
      ...options,
      mutationKey: keysKey(),
      mutationFn: oncePerPress((input: Input, idempotencyKey) => adapter(gqlClient, input, idempotencyKey)),
      onSuccess: (...answer) => {
        void queryClient.invalidateQueries({ queryKey: keysKey() })
        return options.onSuccess?.(...answer)
      },
    })
  }

type FurtherOptions<Selected> = Omit<UseQueryOptions<GetAccountBreBKeysQuery, Error, Selected>, 'queryKey' | 'queryFn'>

/** The keys that an account has, can have, and can't. Other features find them in the cache by the same input. */
function useGetAccountBreBKeys<Selected = GetAccountBreBKeysQuery>(
  input: DepositsGetAccountBreBKeysInput,
  { enabled = true, ...options }: FurtherOptions<Selected> = {},
) {
  const gqlClient = useApolloClient()
  return useQuery({
    ...options,
    queryKey: [...keysKey(), input],
    queryFn: () => getAccountBreBKeysAdapter(gqlClient, input),
    enabled: input.accountId ? enabled : false,
  })
}

export const BreBHooks = {
  useAddBreBKey: changeBy(addBreBKeyAdapter),
  useDeleteBreBKey: changeBy(deleteBreBKeyAdapter),
  useUpdateBreBKeyStatus: changeBy(blockBreBKeyAdapter),
  useGetAccountBreBKeys,
}
