import { useApolloClient } from '@kuvo/data-access-graphql'
import { cashFlowCacheKeys } from '@kuvo/shared-query-cache-keys'
import { useQueryClient } from '@tanstack/react-query'
import { Adapters } from '../data-access/adapters'

/** Whose account of ours has this number. It asks the server each time. */
export function useGetAccountByAccountNumber() {
  const gqlClient = useApolloClient()
  const queryClient = useQueryClient()
  return (accountNumber: string) =>
    queryClient.fetchQuery({
      queryKey: cashFlowCacheKeys.internalAccount.detail(accountNumber),
      async queryFn() {
        const input = { accountNumber, withClient: true }
        const { account, client } = (await Adapters.getAccountByAccountNumberAdapter(gqlClient, input))
          .getAccountByAccountNumber
        if (!client) throw new Error('Client personal information is missing from response')
        return { ...account, client }
      },
    })
}
