import { isNotFound, useApolloClient } from '@kuvo/data-access-graphql'
import type { GetTransactionDetailV2Query, GetTransactionIdInput } from '@kuvo/shared-bff-util-documents'
import { depositsCacheKeys } from '@kuvo/shared-query-cache-keys'
import { type UseQueryOptions, useQuery } from '@tanstack/react-query'
import { getTransactionDetailV2, transactionDetailAdapter } from './adapters'
import { isOver } from './isOver'
import { lookOf } from './statusLook'

type DetailV2 = GetTransactionDetailV2Query['getTransactionDetailV2']
type FurtherOptions = Omit<UseQueryOptions<DetailV2>, 'queryKey' | 'queryFn'>

/** Further options win: `enabled` decides alone, `refetchInterval` follows a movement to its end. */
export function useTransactionDetailV2({ input, ...options }: { input: GetTransactionIdInput } & FurtherOptions) {
  const gqlClient = useApolloClient()
  return useQuery<DetailV2>({
    queryKey: depositsCacheKeys.transactions.detailV2.detail(input.accountId, input.transactionId),
    queryFn: () => getTransactionDetailV2({ gqlClient, input }),
    enabled: Boolean(input.accountId && input.transactionId),
    ...options,
  })
}

const keyOf = depositsCacheKeys.transactions.detail.detail

/**
 * Asks again every ten seconds until the movement is final, unless there is none. What has just been sent may reach the
 * server late.
 */
export function useRefreshedTransactionDetail(transactionId: string, accountId: string, isJustSent = false) {
  const gqlClient = useApolloClient()
  return useQuery({
    queryKey: keyOf(transactionId),
    queryFn: () => transactionDetailAdapter(gqlClient, transactionId, accountId),
    refetchOnMount: 'always',
    refetchInterval: ({ state: { data, error } }) =>
      isOver(data?.getTransactionDetail.summary.status) || (isNotFound(error) && !isJustSent) ? false : 10_000,
  })
}

/**
 * The same by other names. Components call `useTransactionDetailV2` instead: the compiler knows a hook by its name alone, and calls any
 * other function only when what it's given changes, which breaks the screen.
 */
export const TransactionDetail = { get: useTransactionDetailV2, getLegacy: useRefreshedTransactionDetail }

/** A movement's detail, and how the design system draws its status. */
export function useTransactionDetail({
  transactionId = '',
  accountId = '',
  view,
}: {
  transactionId?: string
  accountId?: string
  view?: string
}) {
  const gqlClient = useApolloClient()
  const query = useQuery({
    queryKey: keyOf(transactionId),
    queryFn: () => transactionDetailAdapter(gqlClient, transactionId, accountId, view),
    enabled: Boolean(transactionId && accountId),
  })
  return { ...query, statusVisualMetadata: lookOf(query.data?.getTransactionDetail.summary.statusMetadata) }
}
