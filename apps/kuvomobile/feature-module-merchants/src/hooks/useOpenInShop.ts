import type { SearchFilter } from '@kuvo/shared-state'
import { FeatureMarketplaceRoutes as Routes, useKuvoNavigation } from '@kuvo/util-navigation'

interface Merchant {
  slug: string
  name: string
  logoUrl?: string | null
}

/** Where a merchant's page leads within the shop. Each press opens a screen of its own above the page. */
export function useOpenInShop() {
  const navigation = useKuvoNavigation()
  const openResults = (params: object) =>
    navigation.push(Routes.FEATURE_MODULE_MARKETPLACE_SEARCH_AND_RESULTS, { shouldCleanState: true, ...params })
  return {
    openFiltered: (filters: SearchFilter[]) => openResults({ filters }),
    openProducts: ({ slug, name }: Merchant) =>
      openResults({ filters: [{ key: 'store-slug', value: slug }], sellerName: name, isSearch: false }),
    openSearch: ({ slug, name }: Merchant) =>
      openResults({ filters: [{ key: 'store-slug', value: slug }], sellerName: name, isSearch: true }),
    openStores: ({ slug, logoUrl }: Merchant) =>
      navigation.push(Routes.FEATURE_MODULE_MERCHANT_STORES, { merchantSlug: slug, logoUrl: logoUrl ?? undefined }),
  }
}
