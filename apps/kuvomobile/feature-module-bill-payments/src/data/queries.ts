import { useApolloClient } from '@kuvo/data-access-graphql'
import { useServerDecision } from '@kuvo/shared-hooks'
import { billPaymentsCacheKeys } from '@kuvo/shared-query-cache-keys'
import { TIME_UNIT, timeToMilliseconds } from '@kuvo/util-dates'
import { useQuery } from '@tanstack/react-query'
import { isOver } from './enumerations'
import {
  getBillTopUpOperation,
  getRecentTopUpPayments,
  getTopUpByCompany,
  getTopUpCreditSummary,
  getTopUps,
} from './topUps'

const RECENT = 5

export function useGetTopUps() {
  const gqlClient = useApolloClient()
  return useQuery({
    queryKey: billPaymentsCacheKeys.topUps.all(),
    queryFn: () => getTopUps(gqlClient),
    staleTime: timeToMilliseconds(5, TIME_UNIT.minute),
  })
}

export function useGetTopUpByCompany(companyCode: string) {
  const gqlClient = useApolloClient()
  return useQuery({
    queryKey: billPaymentsCacheKeys.topUps.byCompany(companyCode),
    queryFn: () => getTopUpByCompany(gqlClient, companyCode),
    staleTime: timeToMilliseconds(5, TIME_UNIT.minute),
  })
}

/** What top-ups have taken of the credit line, and when it is paid back. */
export function useGetTopUpCreditSummary() {
  const gqlClient = useApolloClient()
  return useQuery({
    queryKey: billPaymentsCacheKeys.creditSummary.all(),
    queryFn: () => getTopUpCreditSummary(gqlClient),
    staleTime: timeToMilliseconds(5, TIME_UNIT.minute),
  })
}

export function useGetRecentTopUpPayments({ limit = RECENT }: { limit?: number } = {}) {
  const gqlClient = useApolloClient()
  return useQuery({
    queryKey: billPaymentsCacheKeys.recentPayments.byLimit(limit),
    queryFn: () => getRecentTopUpPayments(gqlClient, limit),
    staleTime: timeToMilliseconds(2, TIME_UNIT.minute),
  })
}

type Operation = NonNullable<Awaited<ReturnType<typeof getBillTopUpOperation>>>

interface FollowOptions {
  forMs?: number
  onEnd?: (operation: Operation) => void
}

/** Follows a top-up until the operator has answered, for a minute unless said otherwise. */
export function useGetBillTopUpOperation(operationId: string | undefined, { forMs, onEnd }: FollowOptions = {}) {
  const gqlClient = useApolloClient()
  return useServerDecision({
    ask: () => getBillTopUpOperation(gqlClient, operationId ?? ''),
    isDecided: (operation) => isOver(operation?.status),
    everyMs: timeToMilliseconds(3, TIME_UNIT.second),
    forMs,
    enabled: Boolean(operationId),
    onEnd: (ending, operation) => {
      if (ending === 'decided' && operation) onEnd?.(operation)
    },
  })
}
