import { useApolloClient } from '@kuvo/data-access-graphql'
import { useQuery, useQueryClient } from '@tanstack/react-query'
import { findPlaces } from './adapters'
import { toSuggestion } from './placeSuggestion'

const FIND_PLACES_QUERY_KEY = 'featureLocationsQueryFindPlaces'
const SHORTEST_TEXT = 3

/** The places that fit an address as it is written so far; none while it is too short to look for. */
export function useFindPlaces(textQuery: string) {
  const gqlClient = useApolloClient()
  const queryClient = useQueryClient()
  const isLongEnough = textQuery.length >= SHORTEST_TEXT
  const query = useQuery({
    queryKey: [FIND_PLACES_QUERY_KEY, textQuery],
    queryFn: () => findPlaces(gqlClient, { textQuery }),
    select: (places) => places.map(toSuggestion),
    enabled: isLongEnough,
  })
  return {
    ...query,
    data: query.data ?? [],
    isPending: isLongEnough && query.isPending,
    /** Forgets what was found for any text, so that the next search asks anew. */
    removePlaces: () => queryClient.removeQueries({ queryKey: [FIND_PLACES_QUERY_KEY] }),
  }
}
