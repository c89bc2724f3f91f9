import { useApolloClient } from '@kuvo/data-access-graphql'
import type { ListTransactionsInput, ListTransactionsQuery } from '@kuvo/shared-bff-util-documents'
import { depositsCacheKeys } from '@kuvo/shared-query-cache-keys'
import { CancelledError, useInfiniteQuery } from '@tanstack/react-query'
import { TransactionAdapters } from './adapters'

/** Whose movements, which of them, and how many come at a time. */
export type TransactionFilters = Omit<ListTransactionsInput, 'after'>

/**
 * The movements of an account or a pocket, page after page. They are read again as a whole: pages that were renewed one
 * by one would lose what moves from one to the next when money comes in.
 */
export function useTransactions({ accountId, accountNumber, direction, type, first }: TransactionFilters) {
  const gqlClient = useApolloClient()
  const filters = { accountId, accountNumber, direction, type, first }
  return useInfiniteQuery({
    queryKey: [...depositsCacheKeys.transactions.list.all(), filters],
    queryFn: (reading) => {
      const after = reading.pageParam
      // Else all further pages would still be asked for once the next one has taken their place.
      if (after && reading.signal.aborted) throw new CancelledError()
      return TransactionAdapters.transactionsAdapter(gqlClient, { ...filters, after })
    },
    initialPageParam: undefined as string | undefined,
    getNextPageParam: ({ listTransactions: { pageInfo } }: ListTransactionsQuery) =>
      (pageInfo.hasNextPage && pageInfo.endCursor) || undefined,
    enabled: Boolean(accountId || accountNumber),
    refetchOnMount: 'always',
  })
}
