import { isNotFound } from '@kuvo/data-access-graphql'
import { lookOf, useRefreshedTransactionDetail } from '@kuvo/shared-feature-deposits-account'
import { depositsCacheKeys } from '@kuvo/shared-query-cache-keys'
import { useQueryClient } from '@tanstack/react-query'

export interface MovementIds {
  /** The account's id. */
  id: string
  transactionId: string
}

/** What its screens are opened with; a link may bring anything, or nothing. */
export type MovementParams = { accountId?: string; transactionId?: string } | undefined

/** A movement as its detail and its receipt show it, followed until it is final. */
export function useMovement({ id, transactionId }: MovementIds) {
  const { data, error, errorUpdateCount } = useRefreshedTransactionDetail(transactionId, id)
  const queryClient = useQueryClient()
  const transaction = data?.getTransactionDetail
  // Said all the while, although it is asked for again every few seconds.
  const isFailed = !transaction && errorUpdateCount > 0
  return {
    transaction,
    isLoading: !transaction && !isFailed,
    isFailed,
    /** There is no such movement: asking again won't help. */
    isUnknown: !transaction && isNotFound(error),
    statusVisualMetadata: lookOf(transaction?.summary.statusMetadata),
    askAgain: () =>
      void queryClient.resetQueries({ queryKey: depositsCacheKeys.transactions.detail.detail(transactionId) }),
  }
}
