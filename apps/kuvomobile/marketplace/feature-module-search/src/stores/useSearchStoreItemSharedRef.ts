/*
 * Prepares what the rows of the store list have in common: one shared object and two callbacks
 * that first report the selection and then navigate. All three keep their identity as far as their
 * dependencies do, which is what lets the memoized rows skip rendering.
 */
import { SI_SOURCE, useShoppingIntent } from '@kuvo/data-access-shopping-intentions'
import { useRecommendationsAmpliEvents } from '@kuvo/shared-hooks'
import { FilterKey, MARKETPLACE_FILTER_SOURCE } from '@kuvo/shared-state'
import { FeatureMarketplaceRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import { useCallback, useState } from 'react'
import type { SearchParams } from '../openedWith'
import { tabComponentNames } from '../vocabulary/search'
import type { StoreSharedRef } from './SearchStoreItem'
import type { SearchStore } from './useFetchSearchStores'

/** What all rows of the list share, and where they lead. */
export function useSearchStoreItemSharedRef({ enableMerchantVerified }: StoreSharedRef) {
  const navigation = useKuvoNavigation()
  const { fromStore } = useShoppingIntent()
  const { AMPLI_SELECT_SELLER } = useRecommendationsAmpliEvents()
  // State is used here for a lasting identity. Only the first value counts: a later change of
  // `enableMerchantVerified` doesn't reach the rows.
  const [storeSharedRef] = useState<StoreSharedRef>({ enableMerchantVerified })

  // Both ways out of a row go through here, so each press gives one selection event and one
  // shopping intent, whichever link was used.
  const report = useCallback(
    (store: SearchStore, index: number) => {
      const componentTemplate = { title: tabComponentNames.STORES, category: '', collectionPosition: 0 }
      AMPLI_SELECT_SELLER({ store, index, componentTemplate })
      fromStore.data({ allySlug: store.slug, component: 'SearchStoreItem', source: SI_SOURCE.STORE }).generate()
    },
    [AMPLI_SELECT_SELLER, fromStore],
  )
  // Opens the merchant's profile, passing `shouldNotFireEvent` along in its analytics parameters.
  const onShowDetails = useCallback(
    (store: SearchStore, index: number) => {
      report(store, index)
      navigation.navigate(FeatureMarketplaceRoutes.FEATURE_MODULE_MERCHANT_PROFILE, {
        merchantSlug: store.slug,
        storeName: store.name,
        ampliParams: { shouldNotFireEvent: true },
      })
    },
    [navigation, report],
  )
  // Opens a product search narrowed to this store by its slug; the store's name goes along as
  // `sellerName`.
  const onShowProducts = useCallback(
    (store: SearchStore, index: number) => {
      // `push` adds a screen even if the same route is already on the stack.
      report(store, index)
      const params: SearchParams = {
        filters: [{ key: FilterKey.STORE_SLUG, value: store.slug }],
        filterSource: MARKETPLACE_FILTER_SOURCE.PRODUCT,
        sellerName: store.name,
      }
      // Above the stores: whoever comes back finds them where they were.
      navigation.push(FeatureMarketplaceRoutes.FEATURE_MODULE_MARKETPLACE_SEARCH_AND_RESULTS, params)
    },
    [navigation, report],
  )
  return { storeSharedRef, navigation, onShowDetails, onShowProducts }
}
