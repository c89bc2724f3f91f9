import { getGqlCommonHeaders, useApolloClient } from '@kuvo/data-access-graphql'
import { subsetOf, usePersonKey } from '@kuvo/shared-feature-marketplace'
import { marketplaceCacheKeys } from '@kuvo/shared-query-cache-keys'
import type { LendingIncentive } from '@kuvo/shared-state'
import { type QueryKey, useQuery } from '@tanstack/react-query'
import { getIncentives, type Purchase } from '../benefits'

const THROTTLE_MS = 1000

type Options = Purchase & { isEnabled?: boolean; queryKey?: QueryKey }

/** What a client buys at a better rate with in the marketplace, once their bearer is there to ask with. */
export function useFetchIncentives({ availableCupo, totalAmount, isEnabled = false, queryKey }: Options) {
  // Memoised, the headers would be looked at once.
  'use no memo'
  const gqlClient = useApolloClient()
  const person = usePersonKey()
  const key = marketplaceCacheKeys.shopBenefits.detail(availableCupo ?? 0, totalAmount ?? 0, person)
  const query = useQuery({
    queryKey: queryKey ?? key,
    queryFn: onceIn(THROTTLE_MS, () => getIncentives({ gqlClient, availableCupo, totalAmount })),
    enabled: isEnabled && getGqlCommonHeaders().has('Authorization'),
    select: ofMarketplace,
  })
  return subsetOf(query)
}

const ofMarketplace = ({ lendingIncentives }: { lendingIncentives: LendingIncentive[] }) =>
  lendingIncentives.filter(({ channels }) => channels?.includes('MARKETPLACE'))

/** Calls that follow soon after one get its result. */
function onceIn<Result>(ms: number, run: () => Promise<Result>) {
  let last: { time: number; result: Promise<Result> } | undefined
  return () => {
    const time = Date.now()
    if (!last || time - last.time >= ms) last = { time, result: run() }
    return last.result
  }
}
