import { createContext } from 'react'

interface MerchantList {
  data?: { profileList?: { slug: string; name: string; logoUrl?: string | null }[] | null } | null
  isError: boolean
  isPending: boolean
}

/** What the journeys hand in, so that the shop needn't know the merchants' feature. */
export interface SuggestionsContext {
  useFetchMerchantList: (slugs: { merchantSlugList: string[] }) => MerchantList
}

const nothing: MerchantList = { isError: false, isPending: false }

export const SuggestionsForYouContext = createContext<SuggestionsContext>({ useFetchMerchantList: () => nothing })
