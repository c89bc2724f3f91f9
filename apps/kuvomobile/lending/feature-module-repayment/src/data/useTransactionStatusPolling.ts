import { useApolloClient } from '@kuvo/data-access-graphql'
import type { GetTransactionStatusInput } from '@kuvo/shared-bff-util-documents'
import { getStatus, type TransactionStatus } from './transactions'
import { type PollingOptions, SILENT_MS, usePolling } from './usePolling'

interface Options extends PollingOptions<TransactionStatus | null> {
  getTransactionStatusInput: GetTransactionStatusInput
}

/** Follows a payment's transaction; the server may not know it yet. */
export function useTransactionStatusPolling({
  getTransactionStatusInput,
  pollInterval = 1000,
  silentMs = SILENT_MS,
  ...options
}: Options) {
  const gqlClient = useApolloClient()
  return usePolling(() => getStatus(gqlClient, getTransactionStatusInput), { pollInterval, silentMs, ...options })
}
