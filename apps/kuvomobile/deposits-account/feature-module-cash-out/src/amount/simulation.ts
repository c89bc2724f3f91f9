import { useApolloClient } from '@kuvo/data-access-graphql'
import { cashFlowCacheKeys } from '@kuvo/shared-query-cache-keys'
import { queryOptions, useQuery } from '@tanstack/react-query'
import { Adapters } from '../data-access/adapters'

interface Withdrawal {
  /** The account or pocket that pays. */
  accountId: string
  amount: number
}

export const simulationOf = (gqlClient: ReturnType<typeof useApolloClient>, { accountId, amount }: Withdrawal) =>
  queryOptions({
    queryKey: cashFlowCacheKeys.withdrawalSimulation.detail(accountId, String(amount)),
    queryFn: () => Adapters.createWithdrawalSimulationAdapter({ gqlClient, input: { accountId, amount } }),
  })

/** What this amount would cost from there, and whether it may leave. */
export function useCreateWithdrawalSimulation(withdrawal: Withdrawal) {
  const gqlClient = useApolloClient()
  return useQuery({
    ...simulationOf(gqlClient, withdrawal),
    enabled: withdrawal.accountId !== '' && withdrawal.amount > 0,
  })
}

/** The same as far as it has been asked for. */
export function useCachedWithdrawalSimulation(withdrawal: Withdrawal) {
  const gqlClient = useApolloClient()
  return useQuery({ ...simulationOf(gqlClient, withdrawal), enabled: false }).data ?? null
}

type Simulation = Awaited<ReturnType<typeof Adapters.createWithdrawalSimulationAdapter>>

/** The 4x1000 in pesos. */
export const taxOf = ({ gmf }: Simulation) => Number(gmf[0]?.amount) || 0
