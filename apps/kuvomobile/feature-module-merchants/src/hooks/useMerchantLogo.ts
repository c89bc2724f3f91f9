import { useFetchMerchantList } from '@kuvo/shared-hooks'

/** The address that the opener brought, or the one that the server knows. */
export function useMerchantLogo(merchantSlug: string, known?: string) {
  const { data } = useFetchMerchantList({ merchantSlugList: [merchantSlug] })
  return known || data?.profileList[0]?.logoUrl || undefined
}
