import { useApolloClient } from '@kuvo/data-access-graphql'
import { subsetOf } from '@kuvo/shared-feature-marketplace'
import { marketplaceCacheKeys } from '@kuvo/shared-query-cache-keys'
import type { MARKETPLACE_FILTER_SOURCE, SearchFilter } from '@kuvo/shared-state'
import { keepPreviousData, useQuery } from '@tanstack/react-query'
import { getFilters, getMarketplaceFilterSections, getMarketplaceQuickFilter } from './filters'
import { getProductCategories, getProductSuggestions, getSearchTrends, getStoreSuggestions } from './search'

type Search = { term?: string; filters?: SearchFilter[]; sort?: string }
type Options = { input: Search; enabled?: boolean }

/** A list in another order is another key. */
const partsOf = ({ term, filters, sort }: Search) => [term ?? '', JSON.stringify(filters ?? []), sort ?? ''] as const

/** The sections of the filters' sheet; while a changed search loads, those of the one before stay. */
export function useFetchFilterSections({ input, enabled = true }: Options) {
  const gqlClient = useApolloClient()
  return useQuery({
    queryKey: marketplaceCacheKeys.filterSections.detail(...partsOf(input)),
    queryFn: () => getMarketplaceFilterSections({ gqlClient, input }),
    enabled,
    placeholderData: keepPreviousData,
  })
}

/** While their filters change, those of the same term stay under the finger. */
export function useFetchQuickFilters({ input, enabled = true }: Options) {
  const gqlClient = useApolloClient()
  const queryKey = marketplaceCacheKeys.quickFilters.detail(...partsOf(input))
  return useQuery({
    queryKey,
    queryFn: () => getMarketplaceQuickFilter({ gqlClient, input }),
    enabled,
    placeholderData: (before, query) => (query?.queryKey.at(-3) === queryKey.at(-3) ? before : undefined),
  })
}

type Filtered = {
  /** Empty for everything that the shop sells. */
  term: string
  source: MARKETPLACE_FILTER_SOURCE
  filters: SearchFilter[]
  /** Only filters that tell apart what is found. */
  smartMode?: boolean
  enabled?: boolean
}

/** Which filters fit a search. While they change, those of the same term stay under the finger. */
export function useFetchMarketplaceFilters({ term, source, filters, smartMode = false, enabled = true }: Filtered) {
  const gqlClient = useApolloClient()
  const queryKey = marketplaceCacheKeys.shopFilters.detail(term, source, JSON.stringify(filters), smartMode)
  const searchOf = (key: readonly unknown[] = []) => key.slice(0, -2).join()
  const query = useQuery({
    queryKey,
    queryFn: () => getFilters({ gqlClient, term, source, filters, smartMode }),
    enabled,
    placeholderData: (before, query) => (searchOf(query?.queryKey) === searchOf(queryKey) ? before : undefined),
  })
  return subsetOf(query)
}

// What these can't read is no failure for the screen: they then hold nothing.
const orNothing = <Result>(result: Result | undefined) => result ?? null

type Typed = { term: string; size?: number }

export function useFetchProductSuggestions({ term, size = 5 }: Typed) {
  const gqlClient = useApolloClient()
  const query = useQuery({
    queryKey: marketplaceCacheKeys.productSuggestions.detail(term),
    queryFn: async () => orNothing(await getProductSuggestions({ gqlClient, term, size })),
    enabled: term !== '',
    // The list doesn't go and come with each letter.
    placeholderData: keepPreviousData,
  })
  return subsetOf(query)
}

export function useFetchStoreSuggestions({ term, size = 5 }: Typed) {
  const gqlClient = useApolloClient()
  const query = useQuery({
    queryKey: marketplaceCacheKeys.storeSuggestions.detail(term),
    queryFn: async () => orNothing(await getStoreSuggestions({ gqlClient, term, size })),
    placeholderData: keepPreviousData,
  })
  return subsetOf(query)
}

export function useFetchSearchTrends(size: number) {
  const gqlClient = useApolloClient()
  const query = useQuery({
    queryKey: marketplaceCacheKeys.searchTrends.detail(size),
    queryFn: async () => orNothing(await getSearchTrends({ gqlClient, size })),
  })
  return subsetOf(query)
}

type Categories = { untilLevel?: number; context?: string; enabled?: boolean }

export function useFetchProductCategories({ untilLevel, context, enabled = true }: Categories) {
  const gqlClient = useApolloClient()
  const query = useQuery({
    queryKey: marketplaceCacheKeys.productCategories.detail(untilLevel, context),
    queryFn: async () => orNothing(await getProductCategories({ gqlClient, untilLevel, context })),
    enabled,
  })
  return subsetOf(query)
}
