import { useApolloClient } from '@kuvo/data-access-graphql'
import type { GetGeneratedDepositsDocumentsInput } from '@kuvo/shared-bff-util-documents'
import { depositsCacheKeys } from '@kuvo/shared-query-cache-keys'
import { TIME_UNIT, timeToMilliseconds } from '@kuvo/util-dates'
import { useQuery } from '@tanstack/react-query'
import {
  accountLimitsAdapter,
  getAccountGmfExemptionAdapter,
  getGeneratedDepositsDocumentsAdapter,
  getIncomesAdapter,
  getLimitModificationStatusAdapter,
  getOutcomesAdapter,
  getRecurringBusinessesAdapter,
  type LimitsRequest,
} from '../data-access/adapters'

const { account, documents, incomesOutcomes, recurringBusinesses } = depositsCacheKeys

/** What is on the screen is as the server has it now. */
const alwaysFresh = { staleTime: 0, refetchOnMount: 'always' } as const

export function useGetGeneratedDepositsDocuments(input: GetGeneratedDepositsDocumentsInput) {
  const gqlClient = useApolloClient()
  return useQuery({
    queryKey: [...documents.generated.all(), input.accountId, input.documentType],
    queryFn: async () => (await getGeneratedDepositsDocumentsAdapter(gqlClient, input)).getGeneratedDepositsDocuments,
    gcTime: 0,
  })
}

export function useGetIncomes() {
  const gqlClient = useApolloClient()
  return useQuery({
    queryKey: incomesOutcomes.incomes.all(),
    queryFn: () => getIncomesAdapter({ gqlClient }),
    ...alwaysFresh,
  })
}

export function useGetOutcomes() {
  const gqlClient = useApolloClient()
  return useQuery({
    queryKey: incomesOutcomes.outcomes.all(),
    queryFn: () => getOutcomesAdapter({ gqlClient }),
    ...alwaysFresh,
  })
}

export function useAccountLimits(accountId: string) {
  const gqlClient = useApolloClient()
  return useQuery({
    queryKey: account.limits.all(),
    queryFn: () => accountLimitsAdapter(gqlClient, accountId),
    gcTime: timeToMilliseconds(5, TIME_UNIT.second),
    refetchOnWindowFocus: 'always',
    ...alwaysFresh,
  })
}

/** What became of a request for other limits. Without `enabled` it only reads what somebody else has asked. */
export function useLimitModificationStatus(
  request: LimitsRequest,
  { enabled = false, pollingInterval = 5000 }: { enabled?: boolean; pollingInterval?: number } = {},
) {
  const gqlClient = useApolloClient()
  return useQuery({
    queryKey: [...account.limitModificationStatus.all(), request],
    queryFn: () => getLimitModificationStatusAdapter(gqlClient, request),
    enabled,
    refetchInterval: enabled && pollingInterval,
  })
}

export function useGetRecurringBusinesses() {
  const gqlClient = useApolloClient()
  return useQuery({
    queryKey: recurringBusinesses.all(),
    queryFn: () => getRecurringBusinessesAdapter({ gqlClient }),
    gcTime: 0,
  })
}

export const gmfExemptionKey = (accountId: string) => ['feature-module-settings', 'gmf-exemption', accountId]

export function useGmfExemption(accountId: string) {
  const gqlClient = useApolloClient()
  return useQuery({
    queryKey: gmfExemptionKey(accountId),
    queryFn: () => getAccountGmfExemptionAdapter(gqlClient, accountId),
    ...alwaysFresh,
  })
}
