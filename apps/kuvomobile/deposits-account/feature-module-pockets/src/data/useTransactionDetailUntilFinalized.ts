import { useApolloClient } from '@kuvo/data-access-graphql'
import { depositsCacheKeys } from '@kuvo/shared-query-cache-keys'
import { useQuery } from '@tanstack/react-query'
import { Adapters } from './adapters'
import { buildRefetchWhilePending } from './statuses'

interface Options {
  transactionId?: string
  accountId?: string
  refetchInterval?: number | false
}

export function useTransactionDetailUntilFinalized({
  transactionId = '',
  accountId = '',
  refetchInterval = false,
}: Options) {
  const gqlClient = useApolloClient()
  return useQuery({
    queryKey: depositsCacheKeys.transactions.detail.detail(transactionId),
    queryFn: () => Adapters.transactionDetailAdapter(gqlClient, transactionId, accountId),
    refetchInterval: buildRefetchWhilePending(refetchInterval),
    enabled: Boolean(transactionId && accountId),
  })
}
