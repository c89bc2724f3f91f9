/*
 * Polls the backend for the screen where the sign-up goes on. The caller switches the polling on
 * and off, and the journey's id is both the variable and part of the cache key, so one journey
 * never gets another's answer.
 */
import { type GqlClient, request, useApolloClient } from '@kuvo/data-access-graphql'
import type { GetAccountCreationJourneyScreenQuery } from '@kuvo/shared-bff-util-documents'
import { identityCacheKeys } from '@kuvo/shared-query-cache-keys'
import { TIME_UNIT, timeToMilliseconds } from '@kuvo/util-dates'
import { useQuery } from '@tanstack/react-query'
import { IdentityModuleGql } from '../../data/IdentityModuleGql'

/**
 * Derived from the query's type, so a change there reaches whoever uses this.
 */
export type JourneyScreen = GetAccountCreationJourneyScreenQuery['getAccountCreationJourneyScreen']

type JourneyScreenRequest = { gqlClient: GqlClient; journeyId: string }

export const GetAccountCreationJourneyScreenUrlQuery = ({ gqlClient, journeyId }: JourneyScreenRequest) =>
  request(gqlClient, IdentityModuleGql.GET_ACCOUNT_CREATION_JOURNEY_SCREEN_QUERY, {
    variables: { journeyId },
    failure: 'Error fetching account creation journey screen',
  })

/** Asks again and again where the sign-up goes on, as long as something is awaited. */
export function useGetAccountCreationScreenQuery({ isActive, journeyId }: { isActive: boolean; journeyId: string }) {
  const gqlClient = useApolloClient()
  // Mounting, focus and reconnecting are switched off as triggers, which leaves the pace to the
  // interval of two seconds. Before a journey has started its id is empty, and nothing is asked
  // even if isActive is true.
  return useQuery({
    queryKey: identityCacheKeys.accountCreationScreen.detail(journeyId),
    queryFn: async () =>
      (await GetAccountCreationJourneyScreenUrlQuery({ gqlClient, journeyId })).getAccountCreationJourneyScreen,
    enabled: isActive && journeyId !== '',
    refetchInterval: timeToMilliseconds(2, TIME_UNIT.second),
    refetchOnMount: false,
    refetchOnWindowFocus: false,
    refetchOnReconnect: false,
    // The next poll is the retry; what was true a moment ago says nothing.
    retry: false,
    staleTime: 0,
  })
}
