import { useFetchNext, useRefetchOnReturn } from '@kuvo/shared-hooks'
import { useEffect, useEffectEvent } from 'react'
import { type TransactionFilters, useTransactions } from './useTransactions'

/** What a list of movements shows. `refresh` is on while somebody pulls the list down. */
export function useTransactionsList(options: TransactionFilters, refresh = false) {
  const query = useTransactions(options)
  const { data, isPending, isFetching, isError, isFetchNextPageError, isEnabled, refetch } = query
  const pages = data?.pages.map(({ listTransactions }) => listTransactions) ?? []
  // What is being read already isn't begun anew.
  const readAgain = () => isEnabled && refetch({ cancelRefetch: false })
  const readNext = useFetchNext(query)

  useRefetchOnReturn(readAgain)
  const pull = useEffectEvent(readAgain)
  useEffect(() => {
    if (refresh) void pull()
  }, [refresh])

  return {
    filters: { ...options, after: data?.pageParams.at(-1) },
    renderedTransactions: pages.flatMap(({ edges }) => edges ?? []),
    currentPageInfo: pages.at(-1)?.pageInfo,
    errorLoadingTransactions: isError,
    isLoading: isPending || isFetching,
    loadMoreTransactions: readNext,
    /** Asks again for what has failed: the next page, or all that is shown. */
    retryTransactions: () => void (isFetchNextPageError ? readNext() : readAgain()),
  }
}
