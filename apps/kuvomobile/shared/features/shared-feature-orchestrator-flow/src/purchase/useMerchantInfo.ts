import { request, useApolloClient } from '@kuvo/data-access-graphql'
import { GetMerchantProfileListDocument } from '@kuvo/shared-bff-util-documents'
import { guestCacheKeys } from '@kuvo/shared-query-cache-keys'
import { useQuery } from '@tanstack/react-query'

/** Name and logo of a store. */
export function useMerchantInfo(slug: string) {
  const gqlClient = useApolloClient()
  const { data, isLoading, isError } = useQuery({
    queryKey: [...guestCacheKeys.merchantList.details([slug]), 'info'],
    queryFn: async () => {
      const variables = { getMerchantProfileListBySlugInput: { merchantSlugList: [slug] } }
      const failure = 'Error fetching the profile of a store'
      const answer = await request(gqlClient, GetMerchantProfileListDocument, { variables, failure })
      return answer.getMerchantProfileList?.profileList?.[0] ?? null
    },
    enabled: slug !== '',
  })
  return { name: data?.name ?? null, logoUrl: data?.logoUrl ?? null, isLoading, isError }
}
