import { useApolloClient } from '@kuvo/data-access-graphql'
import type { GetPocketsAvailabilityInput } from '@kuvo/shared-bff-util-documents'
import { useCached } from '@kuvo/shared-feature-deposits-account'
import { depositsCacheKeys } from '@kuvo/shared-query-cache-keys'
import { useQuery } from '@tanstack/react-query'
import { Adapters, type DepositsPocket } from './adapters'

const { pockets } = depositsCacheKeys

const keyOf = (pocketId: string) => [...pockets.detail.all(), pocketId]

export function usePockets() {
  const gqlClient = useApolloClient()
  return useQuery({
    queryKey: pockets.all(),
    queryFn: () => Adapters.getPocketsAdapter(gqlClient),
    staleTime: 0,
    refetchOnMount: 'always',
  })
}

interface PocketOptions {
  pocketId: string
  /** In milliseconds. */
  refetchInterval?: number | false
}

/** Nothing, once it has answered, where there is no such pocket. */
export function usePocket({ pocketId, refetchInterval = false }: PocketOptions) {
  const gqlClient = useApolloClient()
  return useQuery({
    queryKey: keyOf(pocketId),
    queryFn: () => Adapters.getPocketAdapter(gqlClient, { identifier: pocketId }),
    enabled: Boolean(pocketId),
    staleTime: 0,
    refetchOnMount: 'always',
    refetchInterval,
  })
}

export function usePocketsAvailability({ input }: { input: GetPocketsAvailabilityInput }) {
  const gqlClient = useApolloClient()
  return useQuery({
    queryKey: pockets.availability.all(),
    queryFn: () => Adapters.getPocketsAvailabilityAdapter(gqlClient, { input }),
    enabled: Boolean(input.accountId && input.accountNumber),
  })
}

export function usePocketCategories() {
  const gqlClient = useApolloClient()
  return useQuery({
    queryKey: pockets.categories.all(),
    queryFn: () => Adapters.listPocketCategories(gqlClient),
  })
}

export const useCachedPocket = ({ pocketId }: { pocketId: string }) =>
  useCached<DepositsPocket | null>(keyOf(pocketId)) ?? null

export const useCachedPockets = () => useCached<Awaited<ReturnType<typeof Adapters.getPocketsAdapter>>>(pockets.all())
