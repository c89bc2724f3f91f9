import { type GqlClient, request, useApolloClient } from '@kuvo/data-access-graphql'
import { type FaqFeatureType, GetFeatureFaqDocument as GET_FEATURE_FAQ } from '@kuvo/shared-bff-util-documents'
import { depositsCacheKeys } from '@kuvo/shared-query-cache-keys'
import { useQuery } from '@tanstack/react-query'

async function getFeatureFaq(gqlClient: GqlClient, feature: FaqFeatureType) {
  const { getDepositsFaq } = await request(gqlClient, GET_FEATURE_FAQ, {
    variables: { input: { feature } },
    failure: 'Failed getting deposits FAQ content',
    mayBeCached: true,
  })
  return getDepositsFaq ?? null
}

export function useGetFeatureFaq(feature: FaqFeatureType) {
  const gqlClient = useApolloClient()
  return useQuery({
    queryKey: depositsCacheKeys.faqs.detail(feature),
    queryFn: () => getFeatureFaq(gqlClient, feature),
  })
}
