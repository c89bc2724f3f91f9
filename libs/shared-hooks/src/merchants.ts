import { type GqlClient, request, useApolloClient } from '@kuvo/data-access-graphql'
import { Logger } from '@kuvo/data-access-logger'
import { AppSessionMonitor } from '@kuvo/data-access-session-monitor'
import { GetMerchantProfileListDocument as GET_MERCHANT_PROFILE_LIST_DATA_QUERY } from '@kuvo/shared-bff-util-documents'
import { guestCacheKeys } from '@kuvo/shared-query-cache-keys'
import { useQuery } from '@tanstack/react-query'

interface Merchants {
  merchantSlugList: string[]
}

/** Names and logos of merchants, for whoever shows their campaigns. */
export function useFetchMerchantList({ merchantSlugList }: Merchants) {
  const gqlClient = useApolloClient()
  const { data, error, isError, isPending, isSuccess } = useQuery({
    queryKey: guestCacheKeys.merchantList.details(merchantSlugList),
    queryFn: () => getMerchantList({ gqlClient, merchantSlugList }),
  })
  return { data, error, isError, isPending, isSuccess }
}

export async function getMerchantList({ gqlClient, merchantSlugList }: Merchants & { gqlClient: GqlClient }) {
  try {
    const data = await request(gqlClient, GET_MERCHANT_PROFILE_LIST_DATA_QUERY, {
      variables: { getMerchantProfileListBySlugInput: { merchantSlugList } },
      failure: (said) => `GraphQL Error(s): ${said || 'Unknown error'}`,
      partial: true,
    })
    return { profileList: data.getMerchantProfileList?.profileList ?? [] }
  } catch (error) {
    AppSessionMonitor.captureException(error)
    void Logger.loggerRequest({ response: error, description: 'Error in getMerchantList' })
    throw error
  }
}
