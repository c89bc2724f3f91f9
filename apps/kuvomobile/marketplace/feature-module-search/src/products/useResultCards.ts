import { useShoppingIntent } from '@kuvo/data-access-shopping-intentions'
import { useProductDetailsModalContext } from '@kuvo/feature-module-product'
import { useAddProductFavorite, useRemoveProductFavorite } from '@kuvo/shared-feature-product'
import { openInShop } from '@kuvo/shared-hooks'
import { FeatureMarketplaceRoutes, useKuvoNavigation } from '@kuvo/util-navigation'
import type { QueryKey } from '@tanstack/react-query'
import { useCallback, useEffect, useRef } from 'react'
import { useMarketplaceAmpliEvents } from '../analytics/useMarketplaceAmpliEvents'
import type { SearchCardActions } from '../card/SearchProductCard'
import type { Hit } from '../card/toQuickAddProduct'
import { useContextSearchData } from '../context/useContextSearchData'
import { useSearch } from '../useSearch'
import { sortingOptionLabels, tabComponentNames } from '../vocabulary/search'
import { pickedBy } from './pickedBy'

/** What the cards of the results do. Nothing here makes them draw again. */
export function useResultCards(queryKey: QueryKey) {
  const navigation = useKuvoNavigation()
  const { fromProduct } = useShoppingIntent()
  const { AMPLI_SELECT_PRODUCT } = useMarketplaceAmpliEvents()
  const { selectedContext, useContextSearch } = useContextSearchData()
  const { searchTermToQuery, searchFiltersToQuery, productSort } = useSearch()
  const { setProduct } = useProductDetailsModalContext()
  const { mutate: add } = useAddProductFavorite({ queryKey })
  const { mutate: remove } = useRemoveProductFavorite({ queryKey })

  function open(product: Hit, position: number) {
    const { id: productId, items } = product
    AMPLI_SELECT_PRODUCT({
      product,
      index: position,
      componentName: tabComponentNames.PRODUCTS,
      sortBy: sortingOptionLabels[productSort],
      useContextSearch,
      contextSearchName: selectedContext?.name,
    })
    const sellerIds = items[0]?.seller ? [items[0].seller.id] : []
    fromProduct.data({ productId, sellerIds, component: 'SearchProductCard' }).generate()
    openInShop(navigation, FeatureMarketplaceRoutes.FEATURE_MODULE_MARKETPLACE_PRODUCT_DETAIL, {
      productId,
      termUsed: searchTermToQuery || undefined,
      position,
      picked: pickedBy(searchFiltersToQuery, items),
    })
  }

  const latest = useRef(open)
  const sharedRef = useRef<SearchCardActions>({})
  useEffect(() => {
    latest.current = open
    sharedRef.current = {
      quickAddToCart: (product) =>
        setProduct({ ...product, picked: pickedBy(searchFiltersToQuery, product.items ?? []) }),
      addFavorite: ({ id }) => add(id),
      removeFavorite: ({ id }) => remove(id),
    }
  })
  const onProductPress = useCallback((product: Hit, position: number) => latest.current(product, position), [])
  return { sharedRef, onProductPress }
}
