/*
 * Reads the marketplace offer through a query keyed by person and role, and copies the answer into
 * the auth state of the Redux store. That copy outlives a change of key, so one effect both clears
 * the old offer while the new key has no answer and writes the new one once it arrives. Callers
 * get the query's own data, not the stored copy.
 */
import { request, useApolloClient } from '@kuvo/data-access-graphql'
import { authActions } from '@kuvo/feature-module-auth'
import { GET_MARKETPLACE_OFFER_QUERY } from '@kuvo/feature-module-shop-front'
import { usePersonKey } from '@kuvo/shared-feature-marketplace'
import { marketplaceCacheKeys } from '@kuvo/shared-query-cache-keys'
import { useAuth } from '@kuvo/shared-state'
import { useQuery } from '@tanstack/react-query'
import { useEffect } from 'react'
import { useDispatch } from 'react-redux'

/**
 * The zero-percent promotion and the words for incentives, read once for each person and kept in the store. Until the
 * answer for somebody new is there, nobody sees the one before's.
 */
export function useFetchMarketplaceOffer({ enabled = true } = {}) {
  const gqlClient = useApolloClient()
  const dispatch = useDispatch()
  const { role, marketplaceOffer: stored } = useAuth()
  const { data, isPending, error, refetch } = useQuery({
    queryKey: marketplaceCacheKeys.marketplaceOffer.detail(usePersonKey(), role),
    queryFn: async () => {
      const failure = 'Error fetching the marketplace offer'
      return (await request(gqlClient, GET_MARKETPLACE_OFFER_QUERY, { failure })).marketplaceOffer
    },
    enabled,
    staleTime: Number.POSITIVE_INFINITY,
    gcTime: Number.POSITIVE_INFINITY,
  })

  // A disabled query without data is pending too; without the check of enabled it would wipe the
  // stored offer and never bring another.
  const isSomebodyElses = enabled && isPending && stored !== undefined
  useEffect(() => {
    // The effect depends on the stored value that it changes, so it runs again after each write
    // and stops once both are the same object.
    if (isSomebodyElses) dispatch(authActions.setUserData({ marketplaceOffer: undefined }))
    else if (data && data !== stored) dispatch(authActions.setUserData({ marketplaceOffer: data }))
  }, [isSomebodyElses, data, stored, dispatch])

  return { data, loading: enabled && isPending, error, refetch }
}
