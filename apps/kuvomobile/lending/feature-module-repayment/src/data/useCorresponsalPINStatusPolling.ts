import { useApolloClient } from '@kuvo/data-access-graphql'
import type { GetCorresponsalPinStatusInput } from '@kuvo/shared-bff-util-documents'
import { getPinStatus } from './transactions'
import { type Patience, useEndlessPolling } from './usePolling'

export function useCorresponsalPINStatusPolling(
  getCorresponsalPinStatusInput: GetCorresponsalPinStatusInput,
  patience?: Patience,
) {
  const gqlClient = useApolloClient()
  return useEndlessPolling(() => getPinStatus(gqlClient, getCorresponsalPinStatusInput), 1000, patience)
}
