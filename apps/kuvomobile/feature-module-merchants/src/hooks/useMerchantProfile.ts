import { useApolloClient } from '@kuvo/data-access-graphql'
import { merchantsCacheKeys } from '@kuvo/shared-query-cache-keys'
import { useAuth } from '@kuvo/shared-state'
import { useQuery } from '@tanstack/react-query'
import { getMerchantProfile, getMerchantProfileData } from '../services/merchants'

const QUARTER_HOUR_MS = 15 * 60_000

/** Whose heart it is belongs to the key. */
export const profileKey = (merchantSlug: string, clientId?: string) =>
  merchantsCacheKeys.merchantProfile.detail(merchantSlug, clientId || 'unauthenticated')

interface Merchant {
  merchantSlug: string
  clientId?: string
  enabled?: boolean
}

/** A merchant with the person's own heart. Whom nobody knows has no `profile`. */
export function useGetMerchantProfile({ merchantSlug, clientId, enabled = true }: Merchant) {
  const gqlClient = useApolloClient()
  return useQuery({
    queryKey: profileKey(merchantSlug, clientId),
    queryFn: () => getMerchantProfile({ gqlClient, input: { merchantSlug } }),
    staleTime: QUARTER_HOUR_MS,
    gcTime: QUARTER_HOUR_MS,
    enabled,
  })
}

/** The same for the page in its older form. */
export function useGetMerchantProfileData({ merchantSlug }: { merchantSlug: string }) {
  const gqlClient = useApolloClient()
  const { id } = useAuth()
  const { data, isLoading, isLoadingError, refetch } = useQuery({
    queryKey: [...profileKey(merchantSlug, id), 'classic'],
    queryFn: () => getMerchantProfileData({ gqlClient, merchantSlug }),
    staleTime: QUARTER_HOUR_MS,
  })
  return { response: data, isError: isLoadingError, isLoading, refetch }
}
