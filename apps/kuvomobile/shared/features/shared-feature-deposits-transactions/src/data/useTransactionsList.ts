import { useRefetchOnReturn } from '@kuvo/shared-hooks'
import { useEffect, useEffectEvent, useState } from 'react'
import { type TransactionFilters, useTransactions } from './useTransactions'

/** What a list of movements shows. `refresh` is on while somebody pulls the list down. */
export function useTransactionsList(options: TransactionFilters, refresh = false) {
  const query = useTransactions(options)
  const { data, isPending, isFetching, isError, isFetchNextPageError, isEnabled, refetch } = query
  const { hasNextPage, fetchNextPage, isFetchingNextPage, isRefetching, fetchStatus } = query
  const pages = data?.pages.map(({ listTransactions }) => listTransactions) ?? []
  const renderedTransactions = pages.flatMap(({ edges }) => edges ?? [])
  // What is being read already isn't begun anew.
  const readAgain = () => isEnabled && refetch({ cancelRefetch: false })

  // To read all pages again takes long on a weak line. The next one interrupts that, which begins anew once it has come.
  const [isInterrupted, setInterrupted] = useState(false)
  const readNext = () => {
    if (!hasNextPage || isFetchingNextPage) return
    if (isRefetching) setInterrupted(true)
    void fetchNextPage()
  }
  const goOn = useEffectEvent(() => {
    setInterrupted(false)
    void readAgain()
  })
  const isDue = isInterrupted && fetchStatus === 'idle' && !isError
  useEffect(() => {
    if (isDue) goOn()
  }, [isDue])

  useRefetchOnReturn(readAgain)
  const pull = useEffectEvent(readAgain)
  useEffect(() => {
    if (refresh) void pull()
  }, [refresh])

  // What is in sight stays meanwhile, and can be read on.
  const isBeingRenewed = isRefetching && renderedTransactions.length > 0
  return {
    filters: { ...options, after: data?.pageParams.at(-1) },
    renderedTransactions,
    currentPageInfo: pages.at(-1)?.pageInfo,
    errorLoadingTransactions: isError && !isBeingRenewed,
    isLoading: isPending || (isFetching && !isBeingRenewed),
    loadMoreTransactions: readNext,
    /** Asks again for what has failed: the next page, or all that is shown. */
    retryTransactions: () => void (isFetchNextPageError ? readNext() : readAgain()),
  }
}
