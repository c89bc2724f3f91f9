import { useApolloClient } from '@kuvo/data-access-graphql'
import { subsetOf, usePersonKey } from '@kuvo/shared-feature-marketplace'
import { marketplaceCacheKeys } from '@kuvo/shared-query-cache-keys'
import { TIME_UNIT, timeToMilliseconds } from '@kuvo/util-dates'
import { useQuery } from '@tanstack/react-query'
import { getChallenges, getEarliestExpiringBenefit } from '../benefits'

const staleTime = timeToMilliseconds(5, TIME_UNIT.minute)

export function useFetchEarliestExpiringBenefit({ enabled = true } = {}) {
  const gqlClient = useApolloClient()
  return useQuery({
    queryKey: marketplaceCacheKeys.earliestExpiringBenefit.all(),
    queryFn: () => getEarliestExpiringBenefit({ gqlClient }),
    enabled,
    staleTime,
  })
}

export function useFetchChallenges({ enabled = true } = {}) {
  const gqlClient = useApolloClient()
  const query = useQuery({
    queryKey: marketplaceCacheKeys.shopChallenges.detail(usePersonKey()),
    queryFn: () => getChallenges({ gqlClient }),
    enabled,
    staleTime,
  })
  return subsetOf(query)
}
