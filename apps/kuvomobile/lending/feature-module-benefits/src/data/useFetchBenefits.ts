import { getToggle, LENDING_FEATURE_TOGGLES } from '@kuvo/data-access-feature-toggle'
import { type GqlClient, useApolloClient } from '@kuvo/data-access-graphql'
import { lendingCacheKeys } from '@kuvo/shared-query-cache-keys'
import { useAuth } from '@kuvo/shared-state'
import { useQuery } from '@tanstack/react-query'
import { getBenefits, getChallenges, getZelvo } from './fetchBenefits'

const FRESH_FOR_MS = 300_000

interface Options {
  isEnabled?: boolean
  queryKey?: unknown[]
}

export const useFetchBenefits = (options: Options) => useClientQuery('benefits', getBenefits, options)

export const useFetchChallenges = (options: Options) => useClientQuery('challenges', getChallenges, options)

export function useFetchZelvo({ isEnabled, ...options }: Options) {
  // Memoised, the flag would be read once.
  'use no memo'
  const isReleased = getToggle(LENDING_FEATURE_TOGGLES.ZELVO_PHASE1_RELEASE)
  return useClientQuery('zelvo', getZelvo, { ...options, isEnabled: isEnabled && isReleased })
}

/** The key is a pair of lists: what is read, and for whom. `invalidateQueries` therefore takes `[keys.all()]`. */
function useClientQuery<Data>(
  family: 'benefits' | 'challenges' | 'zelvo',
  fetchFor: (gqlClient: GqlClient) => Promise<Data>,
  { isEnabled = false, queryKey }: Options,
) {
  const gqlClient = useApolloClient()
  const { id } = useAuth()
  const keys = lendingCacheKeys[family]
  return useQuery({
    queryKey: [queryKey ?? keys.all(), id ? keys.details(id) : keys.unauthenticated()],
    queryFn: () => fetchFor(gqlClient),
    enabled: isEnabled,
    staleTime: FRESH_FOR_MS,
  })
}
